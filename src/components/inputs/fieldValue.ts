import { formatNumberToMoney } from '../../foundation/formats/money';

interface Rules {
  onlyNumber?: boolean;
  formatMoney?: boolean;
  autoUpperCase?: boolean;
}

/** What a form keeps of a typed text. */
export function fieldValue(text: string, { onlyNumber, formatMoney, autoUpperCase }: Rules): string {
  if (autoUpperCase) return text.toUpperCase();
  if (!onlyNumber && !formatMoney) return text;
  // An amount shows with dots between its thousands, and they come back with the next key
  const digits = text.replace(/\D/g, '');
  return formatMoney ? formatNumberToMoney(digits) : digits;
}
