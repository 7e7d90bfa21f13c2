import { StyleSheet, View } from 'react-native';
import { Media } from '../../../components/skeletons/blocks';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';

/** Widths of the bars at the left and right end of a row, in per cent of the window. */
const ROWS = [
  [8, 7],
  [5, 2],
  [9, 2],
  [7, 2],
] as const;

/** Stands in the place of a card of figures while they load. */
export default function FiguresLoading() {
  return (
    <View style={styles.card} testID="figures-loading">
      {ROWS.map(([left, right], index) => (
        <View key={index} style={[styles.row, index > 0 && styles.next]}>
          <Media style={{ width: percentOfWidth(left), height: scale(15) }} />
          <Media style={{ width: percentOfWidth(right), height: scale(13) }} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginVertical: 30,
    paddingHorizontal: 20,
    paddingVertical: 30,
    borderRadius: 10,
    backgroundColor: Colors.white,
    shadowColor: 'rgba(43, 115, 179, 0.4)',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.37,
    shadowRadius: 7.49,
    elevation: 4,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  next: { marginTop: scale(10) },
});
