import { useEffect, useEffectEvent } from 'react';
import type { CountryEntry } from '../../foundation/countries';
import { namesCountry, withoutDialCode } from './phoneNumber';

/** Finds the country of a number that was pasted with its dial code, and hands it over with the national number. */
export function useNamedCountry(phone: string, onFound: (country: CountryEntry, national: string) => void): void {
  const tell = useEffectEvent(onFound);
  useEffect(() => {
    if (!namesCountry(phone)) return;
    let isLatest = true;
    import('../../foundation/countries/countryOfNumber').then(
      ({ countryOfNumber }) => {
        const country = isLatest && countryOfNumber(phone);
        if (country) tell(country, withoutDialCode(phone, country.dialCode));
      },
      () => undefined,
    );
    return () => {
      isLatest = false;
    };
  }, [phone]);
}
