import { useState } from 'react';
import { exchangeConversion } from '../../core/dao/endpoints';
import type { DaoCurrency, DaoProject, DaoProjectRole } from '../../core/dao/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { decimalInput, withoutLastPoint } from '../../foundation/formats/decimalInput';
import { logEvent } from '../../foundation/logEvent';
import { brokenBound, DOLLAR, decimalsOf, leftOf } from './contributionRules';

/** An amount in any currency. Whether it may be pledged is decided by what it is worth in US dollars. */
export function useContributionAmount(project: DaoProject, role: DaoProjectRole) {
  const [typed, setTyped] = useState('');
  const [currency, setCurrency] = useState<DaoCurrency>({ code: DOLLAR });
  const code = currency.code ?? '';
  const amount = withoutLastPoint(typed);
  const left = leftOf(project);

  const inDollars = async () => {
    if (code === DOLLAR) return amount;
    const body = bodyOf(await exchangeConversion({ from_asset: code, to_asset: DOLLAR, amount }));
    logEvent('conversionExchange', { ...body });
    return body?.to_amount;
  };
  const conversion = useLoaded([code, amount], inDollars, code !== DOLLAR && amount !== '');
  const dollars = code === DOLLAR ? amount : amount && conversion.content;
  const broken = amount ? brokenBound(dollars, role, left) : undefined;

  return {
    typed,
    /** As it is sent. */
    amount,
    code,
    currency,
    dollars,
    left,
    broken,
    isPayable: Number(amount) > 0 && !broken,
    setAmount: (text: string) => setTyped(decimalInput(text, decimalsOf(currency))),
    setCurrency: (next: DaoCurrency) => {
      setCurrency(next);
      // What stands in the field is what is sent
      setTyped(decimalInput(typed, decimalsOf(next)));
    },
    /** Rates move: whether this very amount may be pledged now. Without an answer nobody knows. */
    isStillPayable: async (): Promise<boolean | undefined> => {
      const worth = await inDollars();
      if (worth === undefined) return undefined;
      if (!brokenBound(worth, role, left)) return true;
      conversion.reload();
      return false;
    },
  };
}
