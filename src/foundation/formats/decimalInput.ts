/**
 * What a field for a decimal number makes of what was typed: digits and one point, no more decimals than told. The
 * field shows what is sent, so nothing is rounded into another amount. A comma is a point to most who type here.
 */
export function decimalInput(text: string, decimals = 2): string {
  const [whole = '', ...rest] = text
    .replaceAll(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const digits = whole.replace(/^0+(?=\d)/, '');
  if (!rest.length || !decimals) return digits;
  return `${digits || '0'}.${rest.join('').slice(0, decimals)}`;
}

/** The number as it is sent: a point at the end says nothing. */
export const withoutLastPoint = (text: string): string => text.replace(/\.$/, '');
