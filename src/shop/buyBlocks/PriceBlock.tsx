import { Image, StyleSheet, View } from 'react-native';
import CurrencyNote from '../../cart/currencyNote/CurrencyNote';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { type BuyPrices, type PriceLine, priceLines } from '../../core/money/buyPrices';
import { classicPrice, profilePrice, writePrices } from '../../core/money/itemPrices';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { buyState } from '../../core/shop/buyState';
import type { Price, ShopService } from '../../core/shop/records';
import { useActivePayment, useAffiliateMode } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  item: ShopService;
  /** It is sold to one person: the price is that of this person. */
  isForPerson: boolean;
  prices: BuyPrices;
  /** With a voucher that the user has chosen for this person. */
  applied?: Price;
  onExplainUnlock: () => void;
}

interface ColumnProps {
  label?: string;
  now: string;
  before?: string;
  /** Explains the currency; once is enough. */
  hasNote?: boolean;
  onExplain?: () => void;
}

/** One price with what it is for. */
function Column({ label, now, before, hasNote = false, onExplain }: ColumnProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.column}>
      {label && (
        <View style={styles.label}>
          <Text style={[Fonts.text14, styles.grey]}>{label}</Text>
          {onExplain && (
            <Touchable
              hitSlop={14}
              onPress={onExplain}
              accessibilityLabel={t('cart_and_shop.what_is_unlock')}
              testID="what-is-unlock"
            >
              <Image source={Images.IC_INFO} style={styles.info} />
            </Touchable>
          )}
        </View>
      )}
      <View style={styles.row}>
        <View {...(before && { role: 'img', 'aria-label': t('price_instead_of', { price: now, former: before }) })}>
          <Text nOfLines={1} style={[Fonts.text18Semi, before ? styles.reduced : Fonts.textDavyGrey]} testID="price">
            {now}
          </Text>
          {before && (
            <Text nOfLines={1} style={[Fonts.text14, styles.grey, Fonts.textDecorationLine]}>
              {before}
            </Text>
          )}
        </View>
        {hasNote && (
          <View style={styles.note}>
            <CurrencyNote type="DISCLAIMER_TYPE_CHECKOUT" />
          </View>
        )}
      </View>
    </View>
  );
}

/** What the item costs on its own page. */
export default function PriceBlock({ item, isForPerson, prices, applied, onExplainUnlock }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isActivePayment = useActivePayment();
  const isAffiliateMode = useAffiliateMode();
  if (!isActivePayment) return null;

  if (isForPerson) {
    const state = buyState(item);
    if (state) return <Text style={[Fonts.text16, styles.grey, styles.block]}>{t(...state)}</Text>;
    if (!item.can_buy) return null;
    const price = profilePrice({ best_price: { ...item.best_price, ...applied } }, currency);
    return (
      <View style={styles.block}>
        <Column
          hasNote
          {...price}
          label={item.best_price?.is_unlock ? t('unlock') : undefined}
          onExplain={onExplainUnlock}
        />
      </View>
    );
  }
  if (!item.for_sale) return null;
  if (isAffiliateMode) {
    return (
      <View style={styles.block}>
        <Column hasNote {...classicPrice(item, currency, { showOriginalPrice: true, isAffiliateMode })} />
      </View>
    );
  }

  const { purchase, unlock } = priceLines(item, prices);
  const write = ({ now, before }: PriceLine) => {
    const [text = '', former] = writePrices(before ? [now, before] : [now], currency);
    return { now: text, before: former };
  };
  return (
    <View style={[styles.row, styles.block]}>
      <Column hasNote {...write(purchase)} label={unlock && t('cart_and_shop.new_purchase')} />
      {unlock && (
        <>
          <View style={styles.line} />
          <Column {...write(unlock)} label={t('unlock')} onExplain={onExplainUnlock} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: scale(8) },
  row: { flexDirection: 'row' },
  label: { flexDirection: 'row', alignItems: 'center' },
  note: { marginTop: scale(5) },
  column: { flexShrink: 1, flexGrow: 1 },
  line: { alignSelf: 'stretch', width: 1, marginHorizontal: scale(16), backgroundColor: Colors.whisperGrey },
  info: { width: scale(14), height: scale(14), marginLeft: scale(6) },
  grey: { color: Colors.dimGray },
  reduced: { color: Colors.japaneseLaurel },
});
