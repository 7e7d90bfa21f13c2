/*
 * Draws a triangle from the borders of a box 20 wide and 10 high: the side borders are transparent
 * and meet in the middle, leaving the coloured top or bottom one as a point.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  pointsDown: boolean;
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
}

export default function Triangle({ pointsDown, color, style }: Props) {
  const face = pointsDown
    ? { borderTopWidth: 10, borderTopColor: color }
    : { borderBottomWidth: 10, borderBottomColor: color };
  return <View style={[styles.sides, face, style]} />;
}

const styles = StyleSheet.create({
  sides: {
    width: 20,
    height: 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
