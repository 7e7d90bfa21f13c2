import { phoneFault } from '../../components/inputs/phoneFault';
import { HOME_DIAL_CODE } from '../../components/inputs/phoneNumber';
import type { Faults } from '../../components/inputs/useForm';
import type { UserProfile } from '../../core/account/records';
import { normalizePhone } from '../../foundation/formats/phone';

export interface ContactValues {
  phone: string;
  dialCode: string;
  address: string;
}

/** The number of the person who has just been registered. */
interface ContactInfoParams {
  codePhone?: string;
  phoneProfile?: string;
}

type Contact = Pick<UserProfile, 'contact_phone_country_code' | 'contact_phone_national_number'>;

/** The user's own number, else that of the registered person: each with the dial code that belongs to it. */
export const knownNumber = (profile: Contact, { codePhone, phoneProfile }: ContactInfoParams = {}) =>
  profile.contact_phone_national_number
    ? { dialCode: profile.contact_phone_country_code, phone: profile.contact_phone_national_number }
    : { dialCode: codePhone || HOME_DIAL_CODE, phone: phoneProfile ?? '' };

export const faultsOf = ({ phone, address }: ContactValues): Faults<ContactValues> => ({
  phone: phone ? phoneFault(phone) : 'please_enter_phone',
  address: address.trim() ? undefined : 'address_is_required',
});

export const changesOf = ({ phone, dialCode, address }: ContactValues): Partial<UserProfile> => ({
  address,
  contact_phone: dialCode + normalizePhone(phone),
});
