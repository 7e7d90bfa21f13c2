import { phoneFault } from '../../components/inputs/phoneFault';
import { HOME_DIAL_CODE } from '../../components/inputs/phoneNumber';
import type { Faults } from '../../components/inputs/useForm';
import type { UserProfile } from '../../core/account/records';
import { normalizePhone } from '../../foundation/formats/phone';

export interface ProfileValues {
  fullname: string;
  /** "DD/MM/YYYY" */
  birthday: string;
  gender: number;
  address: string;
  phone: string;
  dialCode: string;
}

export const valuesOf = (profile: UserProfile): ProfileValues => ({
  fullname: profile.name ?? '',
  birthday: profile.dob ?? '',
  gender: profile.gender,
  address: profile.address ?? '',
  phone: profile.contact_phone_national_number ?? '',
  dialCode: profile.contact_phone_country_code || HOME_DIAL_CODE,
});

export const faultsOf = ({ fullname, phone }: ProfileValues): Faults<ProfileValues> => ({
  fullname: fullname.trim() ? undefined : 'full_name_is_required',
  phone: phoneFault(phone),
});

/** The service takes no empty value: an emptied field gets back what is stored, so that the form shows what stays. */
export function withoutEmptied(values: ProfileValues, stored: ProfileValues): ProfileValues {
  const { phone, dialCode } = values.phone ? values : stored;
  return {
    ...values,
    birthday: values.birthday || stored.birthday,
    address: values.address || stored.address,
    phone,
    dialCode,
  };
}

/** What is sent. The service keeps what it has of every field that was left empty. */
export function changesOf(values: ProfileValues): Partial<UserProfile> {
  const { fullname, gender, birthday, address, phone, dialCode } = values;
  return {
    ...(fullname && { name: fullname }),
    ...(gender && { gender }),
    ...(birthday && { dob: birthday }),
    ...(address && { address }),
    ...(phone && { contact_phone: dialCode + normalizePhone(phone) }),
  };
}

/** What the user signs in with. */
export const signInName = ({ phone, phone_country_code, phone_national_number, email }: UserProfile) =>
  phone
    ? ({ title: 'phone_number', value: `(${phone_country_code}) ${phone_national_number}` } as const)
    : ({ title: 'email', value: email ?? '' } as const);
