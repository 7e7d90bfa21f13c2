import { StyleSheet, View } from 'react-native';
import Text, { type TextProps } from '../../../components/elements/Text';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  label: string;
  /** Without it there is no row. */
  value?: string | null;
  style?: TextProps['style'];
}

export default function AmountRow({ label, value, style }: Props) {
  const { Fonts } = useTheme();
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{label}</Text>
      <Text style={[Fonts.text16, styles.value, style]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(36) },
  label: { maxWidth: '50%' },
  value: { flex: 1, textAlign: 'right' },
});
