import { StyleSheet, View } from 'react-native';
import LineButtons from '../../cart/personCart/LineButtons';
import LinePrice from '../../cart/personCart/LinePrice';
import Text from '../../components/elements/Text';
import { lineKind, lineName, linePrices } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  line: CartItem;
  currencyCode: string;
  isFirst: boolean;
  onRemove: () => void;
  /** The same for another person. */
  onAdd: () => void;
}

const { CLICK_ICON_ADD_ITEM_CART_PENDING, CLICK_ICON_REMOVE_ITEM_CART_PENDING } = AnalyticTracking.cartPending;

/** A test for one person in a prepared order. */
export default function EditedLine({ line, currencyCode, isFirst, onRemove, onAdd }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const kind = lineKind(line);
  const name = lineName(line);
  const eventParams = { item: line };
  return (
    <View style={[styles.line, !isFirst && styles.parted]} testID={`order-line-${line.id}`}>
      <Text nOfLines={1} style={Fonts.text16Semi}>
        {kind ? `${t(kind)} ${name}` : name}
      </Text>
      <View style={styles.row}>
        <LinePrice {...linePrices(line, currencyCode)} style={styles.price} />
        <LineButtons
          name={name}
          remove={{ onPress: onRemove, eventName: CLICK_ICON_REMOVE_ITEM_CART_PENDING, eventParams }}
          add={
            line.is_unlock ? undefined : { onPress: onAdd, eventName: CLICK_ICON_ADD_ITEM_CART_PENDING, eventParams }
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingTop: scale(16) },
  parted: { marginTop: scale(16), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginTop: scale(4) },
  price: { flex: 1 },
});
