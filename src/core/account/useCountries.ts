import { arrayFormat } from '../../foundation/formats/lists';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { getListCountries } from './endpoints';
import type { Country } from './records';

/** Where addresses have provinces and wards. */
export const isHome = (country: Country | null | undefined): boolean => country?.code === 'VNM';
/** Only the service can say that it sends nothing there. */
export const isDeliverable = ({ is_deliverable }: Country): boolean => is_deliverable ?? true;

/** The countries for an address. What has not come is asked for again by `reload`. */
export function useCountries(isWanted = true) {
  const { content, ...load } = useLoaded(['countries'], async () => bodyOf(await getListCountries()), isWanted);
  const countries = arrayFormat(content);
  return { countries, home: countries.find(isHome), ...load };
}
