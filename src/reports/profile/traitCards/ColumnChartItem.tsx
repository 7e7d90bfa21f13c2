import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';

interface Props {
  /** 0 to 100. */
  percent?: number;
  chartColor?: string;
  /** Of the empty part. */
  bgColor?: string;
  /** Grows to the right, and not upwards. */
  horizontal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A thin bar that is filled in part, as long as its parent. */
export default function ColumnChartItem(props: Props) {
  const {
    percent = 0,
    chartColor = Colors.lightBlue,
    bgColor = Colors.whisperGrey,
    horizontal,
    containerStyle,
  } = props;
  const length = `${Math.min(Math.max(percent, 0), 100)}%` as const;
  return (
    <View style={[horizontal ? styles.strip : styles.column, { backgroundColor: bgColor }, containerStyle]} aria-hidden>
      <View
        style={[styles.value, { backgroundColor: chartColor }, horizontal ? { width: length } : { height: length }]}
      />
    </View>
  );
}

const THICK = scale(3);
const line = { borderRadius: THICK / 2, overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  column: { ...line, width: THICK, height: '100%', justifyContent: 'flex-end' },
  strip: { ...line, width: '100%', height: THICK, flexDirection: 'row' },
  value: { width: '100%', height: '100%', borderRadius: THICK / 2 },
});
