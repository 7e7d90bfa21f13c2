import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';

interface Props {
  color: string;
  /** From top to bottom, as high as its place. */
  isVertical?: boolean;
  /** Takes what is left of a row, unless told otherwise. */
  style?: StyleProp<ViewStyle>;
}

/** A line of short dashes, from a label to its figure or across a chart. */
export default function DashedLine({ color, isVertical = false, style }: Props) {
  return (
    <View style={[isVertical ? styles.vertical : styles.horizontal, style]} pointerEvents="none">
      <Svg width="100%" height="100%">
        <Line
          x1={isVertical ? 0.5 : 0}
          y1={isVertical ? 0 : 0.5}
          x2={isVertical ? 0.5 : '100%'}
          y2={isVertical ? '100%' : 0.5}
          stroke={color}
          strokeDasharray="3 3"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  horizontal: { flex: 1, height: 1 },
  vertical: { width: 1 },
});
