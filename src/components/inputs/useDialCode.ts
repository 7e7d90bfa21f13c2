import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { type CountryEntry, countryOfDialCode } from '../../foundation/countries';
import { Images } from '../../foundation/theme/Images';

const HOME = '+84';

export interface DialCode {
  /** "+84" */
  dialCode: string;
  flag: ImageSourcePropType;
}

/** The dial code in front of a number: the stored one, until the user chooses a country from the list. */
export function useDialCode(stored?: string | null) {
  const dialCode = stored || HOME;
  const [choice, setChoice] = useState<{ insteadOf: string; country: CountryEntry }>();
  const chosen = choice?.insteadOf === dialCode ? choice.country : undefined;
  const shown: DialCode = {
    dialCode: chosen?.dialCode ?? dialCode,
    flag: (chosen ?? countryOfDialCode(dialCode))?.image ?? Images.IC_FLAG_VN,
  };

  return {
    ...shown,
    isChanged: shown.dialCode !== dialCode,
    chooseCountry: () =>
      NavigationHelper.navigate('SelectCountryStack', {
        onCallBack: (country: CountryEntry) => {
          NavigationHelper.pop();
          setChoice({ insteadOf: dialCode, country });
        },
      }),
    reset: () => setChoice(undefined),
  };
}
