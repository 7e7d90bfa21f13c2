import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';

/** The axes of the smallest curve, which has no room for figures. */
export default function CardAxes({ width, height }: { width: number; height: number }) {
  return (
    <View style={[styles.axes, { width, height }]}>
      <Image source={Images.chart_graph_axis} style={styles.up} />
      <Image source={Images.chart_graph_axisx} style={styles.right} />
    </View>
  );
}

const styles = StyleSheet.create({
  axes: {
    position: 'absolute',
    left: -scale(2),
    top: scale(2),
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#d1d1d1',
  },
  up: { position: 'absolute', top: -scale(6), left: -3, width: 5, height: 3 },
  right: { position: 'absolute', right: -scale(5), bottom: -3, width: 3, height: 5 },
});
