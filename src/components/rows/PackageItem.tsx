/*
 * Draws a package as a checkbox row whose look follows the record: when it is selected, the
 * border, mark and name take the package's own colour. It holds no selection itself; a press only
 * asks the caller to change it, and the new state comes back through the props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

export interface PackageRecord {
  name?: string;
  /** Takes the name's place. */
  display_name?: string;
  /**
   * Missing counts as not selected.
   */
  isSelected?: boolean;
  /** Can't be deselected. */
  isRequired?: boolean;
  /** Six hex digits without "#". */
  representative_color_code?: string;
}

interface Props {
  item: PackageRecord;
  /**
   * Gets no record, so the caller must bind it. A new function draws the row again, and a press
   * then reaches the latest one.
   */
  onClickItem: () => void;
}

function PackageItem({ item, onClickItem }: Props) {
  const { Common, Fonts, Layout } = useTheme();
  const { isSelected, isRequired, representative_color_code: code } = item;
  // Code "ff0000" gives "#ff0000" on a selected package. Unselected, or with a missing or empty
  // code, there is no accent: the mark falls back to black and the name keeps its normal colour.
  const accent = isSelected && code ? `#${code}` : undefined;
  // Stands last in both style lists, so that its colour wins over the borders set before it.
  const accentBorder = accent && { borderColor: accent };

  return (
    <Touchable
      style={[
        Common.shadowAround,
        Common.marginContent,
        styles.row,
        isSelected && [Common.bigBorder, styles.selected],
        accentBorder,
      ]}
      onPress={() => {
        // A required package ignores the press whatever its state, so the caller need not check
        // for it.
        if (!isRequired) onClickItem();
      }}
      accessibilityRole="checkbox"
      aria-checked={Boolean(isSelected)}
    >
      <View style={[styles.box, accentBorder]}>
        {isSelected && <View style={[styles.mark, { backgroundColor: accent ?? Colors.black }]} />}
      </View>
      <Text nOfLines={2} style={[Fonts.text18Semi, Layout.fill, accent && { color: readable(accent) }]}>
        {item.display_name || item.name}
      </Text>
    </Touchable>
  );
}

/** A test that can be chosen for a new profile. */
export default memo(PackageItem);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: scale(16),
    marginBottom: scale(15),
    backgroundColor: Colors.white,
  },
  // Makes room for the border, so that nothing moves
  selected: { padding: scale(16) - 2 },
  box: {
    width: scale(20),
    height: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: scale(10),
    borderWidth: 1,
    borderColor: Colors.disable,
  },
  mark: { width: scale(10), height: scale(10) },
});
