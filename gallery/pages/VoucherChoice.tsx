import { useState } from 'react';
import VoucherChoice from '../../src/components/vouchers/VoucherChoice';
import type { Voucher } from '../../src/core/payments/records';
import { State, States } from '../States';

const voucher_amount_by_currencies = { VND: { value: 250_000, formatted: '250.000đ' } };
const LONG = 'Ưu đãi 500.000đ cho gói xét nghiệm tầm soát nguy cơ ung thư di truyền của cả gia đình';

const vouchers: Record<string, Voucher> = {
  alone: {
    id: 1,
    expired_at: '31/12/2050',
    voucher_amount_by_currencies,
    campaign: { apply_voucher_type: 1, voucher_highlight: '250.000đ off the Heart Panel' },
  },
  'with others': {
    id: 2,
    expired_at: '31/12/2050',
    voucher_amount_by_currencies,
    campaign: { apply_voucher_type: 2, voucher_highlight: LONG },
  },
  'as little as possible': { id: 3 },
};

export default function VoucherChoicePage() {
  const [chosen, setChosen] = useState<unknown>(1);
  return (
    <States>
      {Object.entries(vouchers).map(([name, voucher]) => (
        <State key={name} name={name}>
          <VoucherChoice voucher={voucher} isChosen={chosen === voucher.id} onPress={() => setChosen(voucher.id)} />
        </State>
      ))}
    </States>
  );
}
