/*
 * Draws a pressable row with an optional icon, a title and a chevron. It knows nothing of where it
 * leads: the caller passes the title and does the navigating in `onPress`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /**
   * Takes the width left between icon and chevron, so a long title wraps and the chevron stays at
   * the right edge.
   */
  title: string;
  /** Stands before the title. */
  icon?: ReactNode;
  /** Begins a subject rather than a page to read. */
  isStrong?: boolean;
  /**
   * Draws the line above the row. Lists pass `index > 0`, which separates rows without a line over
   * the first.
   */
  hasLine?: boolean;
  onPress: () => void;
}

/** Leads to a page about what the row names. */
export default function LinkRow({ title, icon, isStrong, hasLine, onPress }: Props) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={[styles.row, isStrong && styles.strong, hasLine && styles.line]} onPress={onPress}>
      {icon && <View style={styles.icon}>{icon}</View>}
      <Text style={[isStrong ? Fonts.text18Semi : Fonts.text16, styles.title]}>{title}</Text>
      <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
    </Touchable>
  );
}

/**
 * Heights are minimums, so rows grow with wrapped titles. `strong` is applied after `row`, and its
 * 68 replaces the 52.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(10) },
  strong: { minHeight: scale(68) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  icon: { marginRight: scale(14) },
  title: { flex: 1 },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(12) },
});
