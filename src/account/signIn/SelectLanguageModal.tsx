/*
 * Shows the languages in a sheet that its owner opens and closes through a ref. Whether Chinese is
 * among them depends on the public settings, which may arrive while the sheet is already open. A
 * press only reports the code to onChoose; closing the sheet and loading the texts are left to the
 * owner.
 */
import { type Ref, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { grants } from '../../core/session/access';
import type { FeatureAccess } from '../../core/session/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { getLanguage } from '../../foundation/texts/getLanguage';
import { Language } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { scale } from '../../foundation/theme/sizes';

/**
 * The ref goes to the sheet alone, and the remaining props are passed on to the list inside it.
 */
interface Props {
  /**
   * Handed over as an ordinary prop. The owner calls open and close on it.
   */
  refLanguage: Ref<SheetHandle>;
  /** Missing until they are known. */
  PublicSettings: FeatureAccess[] | undefined;
  /**
   * Receives the language code of the pressed row, such as vi for the Vietnamese one.
   */
  onChoose: (code: string) => void;
}

/** The languages that may be chosen before a sign-in. */
export default function SelectLanguageModal({ refLanguage, ...others }: Props) {
  const { t } = useTexts();
  return (
    <Sheet
      ref={refLanguage}
      title={t('select_languge')}
      titleStyle={styles.title}
      closesOnOverlay={false}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <Languages {...others} />
    </Sheet>
  );
}

/**
 * A component of its own, so that its state begins when the rows are mounted rather than with the
 * sheet around them.
 */
function Languages({ PublicSettings, onChoose }: Omit<Props, 'refLanguage'>) {
  // Worked out at each render, so the third row appears as soon as settings that grant it arrive.
  const hasChinese = grants(PublicSettings, USER_PEMISSION.CAN_ACCESS_CHINESE_LANGUAGE);
  const languages = [Language.VN, Language.EN, ...(hasChinese ? [Language.CN] : [])];
  // A third row that comes late finds its place free, and moves nothing away under a finger
  const [mayGrow] = useState(!PublicSettings);

  // The free place is decided once, at mounting. If the settings were known by then, no minimum
  // height is set, and two rows leave no empty strip below them.
  return (
    <View style={mayGrow && styles.threeRows} testID="languages">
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
    </View>
  );
}

/**
 * Sets the size of the icon, its round corners and the margin that balances it beside the name.
 */
const ICON = 24;
/**
 * The height of a row and the gap below it also make up the height reserved for three rows: before
 * scaling, 3 * (56 + 12) = 204. Changing the row style without these constants would let a late
 * third row move the sheet.
 */
const ROW = scale(56);
const GAP = scale(12);

/**
 * The gap is a margin below each row, the last one included, which is why the reserved height
 * counts three gaps and not two.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: themeColors.brilliantWhite },
  content: { paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
  title: { marginVertical: scale(20), textAlign: 'center', fontSize: scale(18) },
  threeRows: { minHeight: 3 * (ROW + GAP) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    marginHorizontal: 20,
    marginBottom: GAP,
    paddingHorizontal: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
  // As much room at the right as the icon takes, so that the name stands in the middle
  name: { flex: 1, marginRight: ICON, textAlign: 'center' },
});
