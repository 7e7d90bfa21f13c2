/*
 * Draws a trait with its icon, its name in the app's language and an arrow, and hands the entry
 * over when it is pressed. A comparison of its own decides when the row is drawn again: only the
 * entry, the icon and the language count among the props.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type PhenotypeEntry, phenotypeName } from '../../core/reports/phenotypes';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Picture from '../pictures/Picture';

interface Props {
  /**
   * Compared by identity, so a changed entry must come as a new object to be shown.
   */
  item: PhenotypeEntry;
  /** Empty while none is known. */
  icon: string;
  appLanguage: string;
  index: number;
  /**
   * A new function alone does not draw the row again: a press calls the one from the last drawing.
   */
  onPressItem: (item: PhenotypeEntry) => void;
}

/** One trait in a list of them. */
function PhenotypeRow({ item, icon, appLanguage, index, onPressItem }: Props) {
  const { Fonts } = useTheme();
  // The icon's box stays even without an icon, so the names line up and don't move when one
  // arrives.
  return (
    <Touchable style={styles.row} onPress={() => onPressItem(item)} testID="trait">
      <View style={styles.icon}>
        {Boolean(icon) && <Picture source={icon} style={styles.icon} contentFit="contain" />}
      </View>
      <View style={[styles.text, index === 0 && styles.first]}>
        <Text nOfLines={2} style={[Fonts.text14, styles.name]}>
          {phenotypeName(item, appLanguage)}
        </Text>
        <Image source={Images.IC_ARROW} style={styles.arrow} resizeMode="stretch" />
      </View>
    </Touchable>
  );
}

export default memo(
  PhenotypeRow,
  (before, now) => before.item === now.item && before.icon === now.icon && before.appLanguage === now.appLanguage,
);

/**
 * Each row draws the line below itself, and just the first adds one above, so neighbours share a
 * single line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: scale(32), height: scale(32) },
  text: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: scale(15),
    paddingVertical: scale(15),
    borderBottomWidth: 1,
    borderColor: Colors.borderColor,
  },
  first: { borderTopWidth: 1 },
  name: { flex: 1, marginRight: scale(10) },
  arrow: { width: scale(6), height: scale(10) },
});
