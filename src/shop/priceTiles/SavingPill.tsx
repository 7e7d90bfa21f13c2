import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  saving: number;
  /** Of the organisation that pays it. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** How much is taken off, in per cent. */
export default function SavingPill({ saving, color, style }: Props) {
  const { Fonts } = useTheme();
  const look = color ? { backgroundColor: color, color: readable(Colors.white, color) } : styles.usual;
  return <Text style={[Fonts.text12Semi, styles.pill, look, style]}>{`${saving}%`}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    height: scale(20),
    lineHeight: scale(20),
    paddingTop: 0,
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    overflow: 'hidden',
  },
  usual: { color: Colors.japaneseLaurel, backgroundColor: Colors.taraColor },
});
