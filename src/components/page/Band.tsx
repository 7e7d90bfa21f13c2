import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

/** Parts the subjects of a white page, from edge to edge of the window. */
export default function Band({ toEdge = false }: { /** As the page or list around it has it. */ toEdge?: boolean }) {
  return <View style={[styles.band, !toEdge && styles.beyond]} />;
}

const styles = StyleSheet.create({
  band: { height: scale(10), marginVertical: scale(20), backgroundColor: Colors.azure },
  beyond: { marginHorizontal: -percentOfWidth(5) },
});
