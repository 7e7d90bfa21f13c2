import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Text from '../../components/elements/Text';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  /** A text, or what is drawn in its place. */
  label: ReactNode;
  amount: string;
  amountStyle?: StyleProp<TextStyle>;
  /** Words or a long code, which may take further lines; figures never do. */
  isText?: boolean;
  testID?: string;
}

/** A line of a bill. All amounts end at the same edge, and none is ever cut. */
export default function AmountRow({ label, amount, amountStyle, isText = false, testID }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <View style={isText ? styles.name : styles.label}>
        {typeof label === 'string' ? <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{label}</Text> : label}
      </View>
      <Text
        nOfLines={isText ? undefined : 1}
        style={[Fonts.text16, isText ? styles.text : styles.amount, amountStyle]}
        testID={testID}
      >
        {amount}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(36) },
  label: { flex: 1, marginRight: scale(12) },
  name: { marginRight: scale(12) },
  amount: { flexShrink: 0 },
  text: { flex: 1, textAlign: 'right' },
});
