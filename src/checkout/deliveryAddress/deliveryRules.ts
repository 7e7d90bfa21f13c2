import { dialledFault } from '../../components/inputs/phoneFault';
import { HOME_DIAL_CODE } from '../../components/inputs/phoneNumber';
import type { Faults } from '../../components/inputs/useForm';
import type { Corporation, Country, UserProfile } from '../../core/account/records';
import type { CartPayment, DeliveryInfo } from '../../core/payments/records';
import { dialCodeOf, normalizePhone } from '../../foundation/formats/phone';
import { type AddressValues, addressFaults } from './addressRules';

export interface DeliveryValues extends AddressValues {
  fullname: string;
  phone: string;
  dialCode: string;
}

/**
 * Where the kits go: nowhere when there are none, to an office of the employer, or to an address of the user's own. An
 * employer without offices has words of its own only.
 */
export type DeliveryMode = 'none' | 'office' | 'address';

/** The employer whose checkout this is. */
export const employerOf = ({ corporate_ref_code }: UserProfile): Corporation | undefined =>
  corporate_ref_code?.corporation?.enable_corp_checkout_flow ? corporate_ref_code.corporation : undefined;

export const deliveryMode = (hasKits: boolean, employer: Corporation | undefined): DeliveryMode =>
  hasKits ? (employer?.addresses?.length ? 'office' : 'address') : 'none';

const numberOf = (profile: UserProfile) =>
  profile.phone_national_number
    ? {
        phone: String(profile.phone_national_number),
        dialCode: dialCodeOf(profile.phone_country_code) || HOME_DIAL_CODE,
      }
    : {
        phone: String(profile.contact_phone_national_number || ''),
        dialCode: dialCodeOf(profile.contact_phone_country_code || profile.phone_country_code) || HOME_DIAL_CODE,
      };

/** What the form begins with; the last delivery and the countries may come later. */
export const knownDelivery = (
  profile: UserProfile,
  last: DeliveryInfo | undefined,
  home: Country | undefined,
): DeliveryValues => ({
  fullname: profile.name ?? '',
  ...numberOf(profile),
  address: String(last?.delivery_address || profile.address || ''),
  delivery_country: last?.delivery_country?.id ? last.delivery_country : (home ?? null),
  delivery_province: last?.delivery_province ?? null,
  delivery_district: last?.delivery_district ?? null,
  delivery_ward: last?.delivery_ward ?? null,
  delivery_postal_code: String(last?.delivery_postal_code ?? ''),
});

export function deliveryFaults(values: DeliveryValues, mode: DeliveryMode): Faults<DeliveryValues> {
  const { address, ...place } = addressFaults(values);
  return {
    fullname: values.fullname.trim() ? undefined : 'full_name_is_required',
    phone: dialledFault(values.phone),
    ...(mode !== 'none' && { address }),
    ...(mode === 'address' && place),
  };
}

const numberSent = ({ phone, dialCode }: DeliveryValues): string => phone && dialCode + normalizePhone(phone);

/** The part of a payment that says whom it is for and where the kits go. */
export const deliveryOf = (values: DeliveryValues, mode: DeliveryMode): Partial<CartPayment> => ({
  delivery_name: values.fullname.trim(),
  delivery_contact_phone: numberSent(values),
  delivery_address: values.address.trim(),
  // The next order begins with them, also after one without kits
  ...(mode !== 'office' && {
    delivery_postal_code: values.delivery_postal_code.trim(),
    delivery_country: values.delivery_country?.id,
    delivery_province: values.delivery_province?.id,
    delivery_district: values.delivery_district?.id,
    delivery_ward: values.delivery_ward?.id,
  }),
});

/**
 * What a profile without a name or a number still lacks and the form has. Somebody who orders for a relative keeps the
 * own name, and an office is nobody's address.
 */
export function missingInProfile(
  values: DeliveryValues,
  mode: DeliveryMode,
  profile: UserProfile,
): Partial<UserProfile> | undefined {
  const { phone } = numberOf(profile);
  if (profile.name && phone) return undefined;
  return {
    ...(!profile.name && { name: values.fullname.trim() }),
    ...(!phone && { contact_phone: numberSent(values) }),
    ...(!profile.address && mode === 'address' && !employerOf(profile) && { address: values.address.trim() }),
  };
}
