import { dayFaults, type TypedDay } from '../../components/birthDate/typedDay';
import { phoneFault } from '../../components/inputs/phoneFault';
import type { Faults } from '../../components/inputs/useForm';
import type { UserProfile } from '../../core/account/records';
import { emailValidation } from '../../foundation/validators';

export interface PersonValues extends TypedDay {
  fullname: string;
  /** 0 as long as none is chosen. */
  gender: number;
  email: string;
  phone: string;
  dialCode: string;
}

/** Reports and questions go to the user unless told otherwise. */
export const firstValues = (user: UserProfile): PersonValues => ({
  fullname: '',
  day: '',
  month: '',
  year: '',
  gender: 0,
  email: user.email ?? '',
  phone: user.phone_national_number ?? '',
  dialCode: user.phone_country_code || '+84',
});

export const personFaults = (values: PersonValues): Faults<PersonValues> => ({
  ...dayFaults(values),
  fullname: values.fullname.trim() ? undefined : 'full_name_is_required',
  gender: values.gender ? undefined : 'please_select_gender',
  email: !values.email || emailValidation(values.email) ? undefined : 'invalid_email',
  phone: values.phone.trim() ? phoneFault(values.phone) : 'please_enter_phone',
});

/** As it was typed, without further zeros. */
export const typedBirthday = ({ day, month, year }: TypedDay): string => `${day.trim()}/${month.trim()}/${year}`;
