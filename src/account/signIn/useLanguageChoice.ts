import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { bodyOf } from '../../core/request/reply';
import { changeLanguageAction } from '../../core/session/appSlice';
import { getPublicSettings } from '../../core/session/endpoints';
import type { FeatureAccess } from '../../core/session/records';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { tellMissingCode } from '../../foundation/tellMissingCode';
import { changeLanguage, Language } from '../../foundation/texts/i18n';

/** What may be known before a sign-in, once it is known; without a reply nothing is granted. */
function usePublicSettings(): FeatureAccess[] | undefined {
  const [features, setFeatures] = useState<FeatureAccess[]>();
  useEffect(() => {
    getPublicSettings().then(
      (reply) => setFeatures(bodyOf(reply)?.features_access ?? []),
      () => setFeatures([]),
    );
  }, []);
  return features;
}

/** The language sheet opens by itself until a language has been chosen. */
export function useLanguageChoice() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.app.language);
  const sheet = useRef<SheetHandle>(null);
  const publicSettings = usePublicSettings();

  useEffect(() => {
    if (language === Language.UN) sheet.current?.open();
  }, [language]);

  const chooseLanguage = (code: string) => {
    sheet.current?.close();
    changeLanguage(code, (error) => {
      // The texts of a language are fetched when it is first chosen
      if (error) tellMissingCode();
      else dispatch(changeLanguageAction(code));
    });
  };

  return { language, sheet, publicSettings, chooseLanguage };
}
