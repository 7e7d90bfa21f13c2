/** Stands in front of a number until another country is chosen. */
export const HOME_DIAL_CODE = '+84';

/** With fewer digits it may still be any country's. */
const TELLS_COUNTRY = 7;

/**
 * What a phone field keeps of a typed text: the national number. A text that begins with "+" or "00" names its country
 * itself; the chosen one's code goes, and with another's the number stays "+65..." until its country is found.
 */
export function numberTyped(text: string, dialCode: string): string {
  const digits = text.replace(/\D/g, '');
  const hasPlus = text.trimStart().startsWith('+');
  const abroad = hasPlus ? digits : /^00(.*)/.exec(digits)?.[1];
  if (abroad === undefined) return digits;
  if (abroad.length < TELLS_COUNTRY) return hasPlus ? `+${digits}` : digits;
  return withoutDialCode(`+${abroad}`, dialCode);
}

export const withoutDialCode = (number: string, dialCode: string): string =>
  number.startsWith(dialCode) ? number.slice(dialCode.length) : number;

/** Whether a field waits for the country of its number. */
export const namesCountry = (number: string): boolean => number.startsWith('+') && number.length > TELLS_COUNTRY;
