import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import SectionTitle from '../../../components/titles/SectionTitle';
import { lineName, linePicture } from '../../../core/cart/lineLook';
import type { CartItem } from '../../../core/cart/records';
import { arrangeServiceInCart } from '../../../core/money/cartArithmetic';
import { cartTotals } from '../../../core/money/cartTotals';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** What is ordered: each test with its number and its amount. */
export default function OrderProduct({ lines }: { lines: readonly CartItem[] }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const groups = [...arrangeServiceInCart(lines), ...arrangeServiceInCart(lines, true)];
  return (
    <View>
      <SectionTitle title={t('your_order')} style={styles.title} />
      {groups.map((group, index) => {
        const [first = {} as CartItem] = group;
        const { payable, textOf } = cartTotals(group);
        return (
          <View key={first.id} style={[styles.row, index > 0 && styles.line]} testID="ordered-product">
            <Picture source={linePicture(first) ?? ''} style={styles.picture} />
            <View style={styles.words}>
              <Text nOfLines={3} style={Fonts.text16Semi}>
                {lineName(first)}
              </Text>
              <View style={styles.amount}>
                <Text style={[Fonts.text14, Fonts.textDimGray]}>{`x ${group.length}`}</Text>
                <Text style={Fonts.text16Semi}>{textOf(payable)}</Text>
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: scale(10) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  picture: { width: 50, height: 50, borderRadius: scale(8), backgroundColor: themeColors.brilliantWhite },
  words: { flex: 1, marginLeft: scale(12) },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
