import type { ImageSourcePropType } from 'react-native';
import { Images } from '../theme/Images';
import { Language, t } from './i18n';

interface LanguageOption {
  /** In the language itself. */
  name: string;
  /** For rows of a list. */
  flag: ImageSourcePropType;
  /** For a round frame. */
  icon: ImageSourcePropType;
  /** The code as it was given. */
  language: string;
  /** Names the member that holds this language in records of the service. */
  title_content: 'VN' | 'EN' | 'CN';
}

/** How a language is shown where one is chosen; one that was never chosen shows as English. */
export function getLanguage(language: string): LanguageOption {
  if (language === Language.VN) {
    const flag = Images.IC_FLAG_VN;
    return { name: t('languge_vi'), flag, icon: flag, language, title_content: 'VN' };
  }
  if (language === Language.CN) {
    const { IC_FLAG_CN: flag, IC_FLAG_CN_ROUNDED: icon } = Images;
    return { name: t('languge_cn'), flag, icon, language, title_content: 'CN' };
  }
  const flag = Images.IC_FLAG_EN;
  return { name: t('languge_en'), flag, icon: flag, language, title_content: 'EN' };
}
