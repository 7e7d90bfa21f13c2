import { dialCodeOf } from '../../foundation/formats/phone';
import { generateString } from '../../foundation/formats/words';
import type { UserProfile } from '../account/records';

type Numbers = Partial<
  Pick<
    UserProfile,
    | 'phone'
    | 'phone_national_number'
    | 'contact_phone_national_number'
    | 'phone_country_code'
    | 'contact_phone_country_code'
  >
>;

/**
 * The text by which the service tells whose money has arrived and for what. Each call makes another one: it is made once
 * for a payment, and goes with it wherever the payment goes.
 */
export function transferMessage(profile: Numbers): string {
  const phone = String(profile.phone || profile.phone_national_number || profile.contact_phone_national_number || '');
  const code = dialCodeOf(profile.phone_country_code || profile.contact_phone_country_code);
  const national = code && phone.startsWith(code) ? phone.slice(code.length) : phone;
  return `${national.startsWith('0') ? '' : '0'}${national} ${generateString(3)}`;
}
