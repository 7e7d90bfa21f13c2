import type { CountryEntry } from '../../../foundation/countries';
import type { DeepLinkPayload } from '../../push/records';

interface SelectCountryParams {
  answer: (country: CountryEntry) => void;
}

export interface AccountParams {
  /** `askedAt`: when the code was sent. `link`: one that waits for the sign-in, and outlasts the process with this page. */
  OTPScreen: {
    username: string;
    otp_method?: 'zalo';
    flow_id?: string;
    askedAt: number;
    link?: DeepLinkPayload | null;
  };
  SelectCountryScreen: SelectCountryParams;
  SelectCountryStack: SelectCountryParams;
  EditPhoneScreen: undefined;
  EditProfileScreen: undefined;
  EditAddress: undefined;
  /** The number of the person who has just been registered. */
  UpdateContactInfo: { codePhone?: string; phoneProfile?: string } | undefined;
  ChangeCurrency: undefined;
  ChangeLanguage: undefined;
  SecuritySettingScreen: undefined;
  SettingScreen: undefined;
}
