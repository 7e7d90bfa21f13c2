import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** What is counted, and how many there are. */
export default function FigureRow({ title, value }: { title: string; value: string | number }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <Text style={[Fonts.text16Semi, styles.title]}>{title}</Text>
      <Text style={Fonts.text16}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(36) },
  title: { flex: 1 },
});
