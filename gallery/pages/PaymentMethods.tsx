/*
 * Lists the payment methods for totals just below and exactly at 3,000,000 VND, the point from
 * which installments are offered. Both lists share one choice.
 */
import { useState } from 'react';
import PaymentMethodList from '../../src/components/payment/PaymentMethodList';
import { paymentMethods, validMethod } from '../../src/core/payments/paymentMethods';
import { State, States } from '../States';

export default function PaymentMethodsPage() {
  const [chosen, setChosen] = useState<string>('BANK');
  return (
    <States>
      {Object.entries({ 'below the minimum': 2_999_999, 'with installments': 3_000_000 }).map(([name, total]) => {
        // Worked out per total, so validMethod checks the shared choice against the methods of
        // this very list.
        const methods = paymentMethods('VND', total);
        return (
          <State key={name} name={name}>
            <PaymentMethodList methods={methods} chosen={validMethod(methods, chosen)} onChoose={setChosen} />
          </State>
        );
      })}
    </States>
  );
}
