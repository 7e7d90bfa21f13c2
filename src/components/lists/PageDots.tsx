/*
 * Draws a centred row of round dots from a count and the index of the active page, and keeps no
 * state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';

interface Props {
  count: number;
  active: number;
  size?: number;
  activeColor?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One dot a page; the active one is marked. */
export default function PageDots(props: Props) {
  // Pages count from 0: with a count of 3 an active 2 marks the last dot, and 3 marks none. Half
  // the size as radius makes the circle.
  const { count, active, size = 6, activeColor = Colors.gray20, color = Colors.lightGray, style } = props;
  return (
    <View style={[styles.row, style]} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: index === active ? activeColor : color,
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 8 } });
