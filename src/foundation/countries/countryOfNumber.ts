import { type CountryEntry, countryOfDialCode } from '.';

/*
 * A module of its own, so that the sign-in page can load it later: what some screens import at once would come along
 * with every script that asks for it.
 */

/** The country whose dial code a number begins with, "+65..."; of several codes the longest counts. */
export function countryOfNumber(number: string): CountryEntry | undefined {
  const codes = [5, 4, 3, 2].map((length) => number.slice(0, length));
  return codes.map(countryOfDialCode).find(Boolean);
}
