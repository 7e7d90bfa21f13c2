import { StyleSheet, View } from 'react-native';
import { Fading, Line, Media } from '../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

/** Stands for a category with its first items while they load. */
export function ItemCategory() {
  return (
    <Fading style={styles.block}>
      <Line width={50} height={scale(16)} />
      <Line width={30} />
      <View style={styles.tiles}>
        {[0, 1].map((place) => (
          <View key={place} style={styles.tile}>
            <Media style={styles.picture} />
            <Line width={80} />
            <Line width={50} />
          </View>
        ))}
      </View>
    </Fading>
  );
}

export default ItemCategory;

const styles = StyleSheet.create({
  block: { marginHorizontal: percentOfWidth(5), marginBottom: scale(28) },
  tiles: { flexDirection: 'row', gap: percentOfWidth(2.6) },
  tile: { width: percentOfWidth(43.7) },
  picture: { height: percentOfWidth(32.8), marginBottom: scale(12), borderRadius: scale(10) },
});
