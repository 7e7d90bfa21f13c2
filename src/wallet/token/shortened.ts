/** The beginning and the end of an address that is longer than `longest`. */
export const shortened = (text: string, longest: number, first: number, last: number): string =>
  text.length > longest ? `${text.slice(0, first)}...${text.slice(-last)}` : text;

/** What stands in the place of a date or an address that the service doesn't have. */
export const MISSING = '---';
