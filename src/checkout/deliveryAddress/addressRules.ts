import type { Faults } from '../../components/inputs/useForm';
import type { Country, GeoDivision } from '../../core/account/records';
import { isDeliverable, isHome } from '../../core/account/useCountries';

/** Where something is sent. A form with other fields, too, has these among its values. */
export interface AddressValues {
  delivery_country: Country | null;
  delivery_province: GeoDivision | null;
  delivery_district: GeoDivision | null;
  delivery_ward: GeoDivision | null;
  delivery_postal_code: string;
  address: string;
}

/** What the address still lacks: a ward at home, a postal code abroad, and somewhere that can be reached. */
export function addressFaults(values: AddressValues): Faults<AddressValues> {
  const { delivery_country: country, delivery_ward, delivery_postal_code, address } = values;
  const canReach = Boolean(country && isDeliverable(country));
  return {
    address: address.trim() ? undefined : 'address_is_required',
    delivery_country: canReach ? undefined : 'shop_for_advocate.please_seclect',
    delivery_ward: isHome(country) && !delivery_ward?.id ? 'shop_for_advocate.please_seclect' : undefined,
    delivery_postal_code:
      canReach && !isHome(country) && !delivery_postal_code.trim() ? 'postal_code_is_required' : undefined,
  };
}
