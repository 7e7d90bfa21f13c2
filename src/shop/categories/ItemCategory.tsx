import { StyleSheet, View } from 'react-native';
import { Fading, Line, Media } from '../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { TILE_SIDE } from './TileRow';

/** Stands for a category with its first items while they load. */
export default function ItemCategory() {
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

const styles = StyleSheet.create({
  block: { marginTop: scale(28), marginHorizontal: TILE_SIDE },
  tiles: { flexDirection: 'row', gap: percentOfWidth(2.6) },
  tile: { width: percentOfWidth(44.4) },
  picture: { height: percentOfWidth(32.8), marginBottom: scale(12), borderRadius: scale(10) },
});
