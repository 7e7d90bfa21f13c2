/*
 * Shows one ordered thing as a row that only informs: its picture, its name and the count behind
 * an "x", as in "x2". Nothing in it reacts to a press.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderLine } from '../../core/payments/orderLines';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Picture from '../pictures/Picture';

/** One line of an order: what was ordered, and how often. */
export default function OrderedItem({ name, picture, count, isUnlock }: OrderLine) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // An unlock puts the translated word before the name; other lines show the name alone.
  return (
    <View style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <Text nOfLines={2} style={[Fonts.text16Semi, styles.name]}>
        {isUnlock ? `${t('unlock')} ${name}` : name}
      </Text>
      <Text style={[Fonts.text14, Fonts.textDardGray]}>{`x${count}`}</Text>
    </View>
  );
}

/**
 * The name fills what the picture and the count leave over, which keeps the count at the right
 * edge whatever the name's length.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: scale(6) },
  picture: { width: 50, height: 50, borderRadius: 5, backgroundColor: Colors.whiteSmoke },
  name: { flex: 1, marginHorizontal: scale(12) },
});
