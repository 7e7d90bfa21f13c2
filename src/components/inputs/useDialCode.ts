import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { openFor } from '../../core/navigation/openFor';
import { type CountryEntry, countryOfDialCode } from '../../foundation/countries';
import { Images } from '../../foundation/theme/Images';
import { HOME_DIAL_CODE } from './phoneNumber';
import type { Form } from './useForm';
import { useNamedCountry } from './useNamedCountry';

export interface DialCode {
  /** "+84" */
  dialCode: string;
  flag: ImageSourcePropType;
}

/** A number and the code in front of it: two fields of a form that only make sense together. */
export interface PhoneValues {
  phone: string;
  dialCode: string;
}

/** What `PhoneInput` shows before the number, and how the user changes it. */
export function useDialCode<Values extends PhoneValues>(form: Form<Values>) {
  const [chosen, setChosen] = useState<CountryEntry>();
  const dialCode = form.values.dialCode || HOME_DIAL_CODE;
  // Some countries share a code
  const country = chosen?.dialCode === dialCode ? chosen : countryOfDialCode(dialCode);

  const take = (next: CountryEntry) => {
    setChosen(next);
    form.setFieldValue('dialCode', next.dialCode);
    form.keepField('phone');
  };
  useNamedCountry(form.values.phone, (named, national) => {
    take(named);
    form.setFieldValue('phone', national);
  });

  return {
    dialCode,
    flag: country?.image ?? Images.IC_FLAG_VN,
    chooseCountry: async () => {
      const next = await openFor('SelectCountryStack', {});
      if (next) take(next);
    },
  };
}
