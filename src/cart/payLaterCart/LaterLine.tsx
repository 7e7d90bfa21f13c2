import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import { linePicture } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { priceOf } from '../../core/money/cartTotals';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { moneyText } from '../../foundation/formats/missing';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import LinePrice from '../personCart/LinePrice';

interface Props {
  line: CartItem;
  /** Until the price ends. */
  days: number | undefined;
  isSaved: boolean;
  hasLine: boolean;
  isBusy: boolean;
  onMove: () => void;
}

/** Further results at a price that ends soon. */
export default function LaterLine({ line, days, isSaved, hasLine, isBusy, onMove }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  const amount = priceOf(line);
  const { original_amount: before } = line;
  const saving = amount === undefined || before === undefined ? 0 : before - amount;
  return (
    <View style={[styles.line, hasLine && styles.parted]} testID={`later-${line.id}`}>
      <View style={styles.row}>
        <Picture source={linePicture(line)} style={styles.picture} />
        <View style={styles.words}>
          <Text nOfLines={2} style={Fonts.text16Semi}>{`${t('unlock')} ${line.test_category?.name ?? ''}`}</Text>
          {Boolean(line.unlock_customer?.name) && (
            <Text nOfLines={1} style={[Fonts.text14, Fonts.textDavyGrey]}>
              {`${t('for')} ${line.unlock_customer?.name}`}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.words}>
          <LinePrice
            now={moneyText(amount)}
            before={saving > 0 ? moneyText(before) : undefined}
            textStyle={styles.price}
          />
          {saving > 0 && (
            <Text style={Fonts.text14}>
              {`${t('cart_and_shop.you_save_2')} `}
              <Text style={[Fonts.text14Semi, styles.price]}>{moneyText(saving)}</Text>
            </Text>
          )}
        </View>
        <Button
          kind={isSaved ? 'main' : 'outline'}
          title={t(isSaved ? 'cart_and_shop.move_to_cart' : 'cart_and_shop.save_for_later')}
          loading={isBusy}
          onPress={onMove}
          eventName={
            isSaved
              ? AnalyticTracking.shop.CLICK_MOVE_TO_CART_PAYLATER
              : AnalyticTracking.shop.CLICK_SAVE_FOR_LATER_CART
          }
          style={styles.button}
          testID={isSaved ? 'move-to-cart' : 'save-for-later'}
        />
      </View>
      {days !== undefined && (
        <Text style={[Fonts.text14, styles.end]}>
          {pluralizeString(days, 'cart_and_shop.promotion_expires_in_day', 'cart_and_shop.promotion_expires_in_days')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: scale(12) },
  parted: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginTop: scale(4) },
  picture: { width: scale(50), height: scale(50), borderRadius: scale(5), backgroundColor: Colors.brilliantWhite },
  words: { flex: 1 },
  price: { color: Colors.japaneseLaurel },
  button: { minHeight: scale(44) },
  end: { marginTop: scale(8), color: readable(Colors.riskColor) },
});
