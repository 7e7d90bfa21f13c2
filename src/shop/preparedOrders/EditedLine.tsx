import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { lineKind, lineName, linePrices } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import PriceLines from '../priceTiles/PriceLines';

interface Props {
  line: CartItem;
  currencyCode: string;
  isFirst: boolean;
  onRemove: () => void;
  /** The same for another person. */
  onAdd: () => void;
}

const { cartPending } = AnalyticTracking;

/** A test for one person in a prepared order. There is always one of it. */
export default function EditedLine({ line, currencyCode, isFirst, onRemove, onAdd }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const kind = lineKind(line);
  const name = lineName(line);
  const eventParams = { item: line };
  return (
    <View style={[styles.line, !isFirst && styles.parted]} testID={`order-line-${line.id}`}>
      <Text nOfLines={1} style={Fonts.text16Semi}>
        {kind ? `${t(kind)} ${name}` : name}
      </Text>
      <View style={styles.row}>
        <View style={styles.price}>
          <PriceLines price={{ ...linePrices(line, currencyCode), hasVoucher: false }} />
        </View>
        <View style={styles.box}>
          <Touchable
            style={styles.button}
            onPress={onRemove}
            accessibilityLabel={`${t('remove')}, ${name}`}
            eventName={cartPending.CLICK_ICON_REMOVE_ITEM_CART_PENDING}
            eventParams={eventParams}
            testID="remove-line"
          >
            <Image source={Images.ICON_TRASH} resizeMode="contain" style={Common.image.icon20} />
          </Touchable>
          {!line.is_unlock && (
            <>
              <Text style={Fonts.text16Semi}>{'1'}</Text>
              <Touchable
                style={styles.button}
                onPress={onAdd}
                accessibilityLabel={`${t('add_to_cart')}, ${name}`}
                eventName={cartPending.CLICK_ICON_ADD_ITEM_CART_PENDING}
                eventParams={eventParams}
                testID="add-line"
              >
                <Image source={Images.IC_PLUS} tintColor={Colors.lightBlue} style={Common.image.icon16} />
              </Touchable>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingTop: scale(16) },
  parted: { marginTop: scale(16), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginTop: scale(4) },
  price: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(38),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  button: { width: scale(44), height: scale(44), alignItems: 'center', justifyContent: 'center' },
});
