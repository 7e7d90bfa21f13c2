import type { Ref } from 'react';
import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { FeatureAccess } from '../../core/session/records';
import { grants } from '../../foundation/access';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { getLanguage } from '../../foundation/texts/getLanguage';
import { Language } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  refLanguage: Ref<SheetHandle>;
  PublicSettings: FeatureAccess[];
  onChoose: (code: string) => void;
}

/** The languages that may be chosen before a sign-in. */
export default function SelectLanguageModal({ refLanguage, PublicSettings, onChoose }: Props) {
  const { t } = useTexts();
  const hasChinese = grants(PublicSettings, USER_PEMISSION.CAN_ACCESS_CHINESE_LANGUAGE);
  const languages = [Language.VN, Language.EN, ...(hasChinese ? [Language.CN] : [])];

  return (
    <Sheet
      ref={refLanguage}
      title={t('select_languge')}
      titleStyle={styles.title}
      closesOnOverlay={false}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      {languages.map((code) => {
        const { name, icon } = getLanguage(code);
        return (
          <Touchable
            key={code}
            style={[styles.row, GlobalStyles.shadow]}
            onPress={() => onChoose(code)}
            eventName={AnalyticTracking.CLICK_LANGUAGE}
            testID={`language-${code}`}
          >
            <Image source={icon} style={styles.icon} />
            <Text style={styles.name}>{name}</Text>
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const ICON = 24;

const styles = StyleSheet.create({
  sheet: { backgroundColor: themeColors.brilliantWhite },
  content: { paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
  title: { marginVertical: scale(20), textAlign: 'center', fontSize: scale(18) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(56),
    marginHorizontal: 20,
    marginBottom: scale(12),
    paddingHorizontal: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
  // As much room at the right as the icon takes, so that the name stands in the middle
  name: { flex: 1, marginRight: ICON, textAlign: 'center' },
});
