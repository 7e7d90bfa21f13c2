/*
 * Builds the list of languages open to the signed-in user and lets a ChoicePage mark the current
 * one. A choice goes straight to chooseLanguage, and the chosen code is also the parameter of the
 * analytics event.
 */
import { chooseLanguage } from '../../core/session/chooseLanguage';
import { useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { getLanguage } from '../../foundation/texts/getLanguage';
import { Language, type LanguageCode } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import ChoicePage from '../ChoicePage';

/**
 * Renames the flag to picture, the key under which a choice carries its image.
 */
const choiceOf = (code: LanguageCode) => {
  const { name, flag } = getLanguage(code);
  return { code, name, picture: flag };
};

export default function ChangeLanguageScreen() {
  const { t } = useTexts();
  const current = useAppSelector(({ app }) => app.language);
  const hasChinese = useCanAccessFeature(USER_PEMISSION.CAN_ACCESS_CHINESE_LANGUAGE);
  // Two entries without the permission, three with it; Chinese comes last, so the first two keep
  // their places.
  const languages = [Language.VN, Language.EN, ...(hasChinese ? [Language.CN] : [])];

  return (
    <ChoicePage
      heading={t('select_languge')}
      choices={languages.map(choiceOf)}
      current={current}
      onChoose={chooseLanguage}
      eventName={AnalyticTracking.CLICK_LANGUAGE}
      eventParams={(language) => ({ language })}
    />
  );
}
