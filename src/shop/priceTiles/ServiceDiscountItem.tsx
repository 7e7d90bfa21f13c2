import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { getPercentSavings } from '../../core/money/savings';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { MISSING_TEXT, readNumber } from '../../foundation/formats/missing';
import { Currency, getFormattedPriceByCurrency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openInOwnShop } from './openItem';

interface Props {
  item: ShopService;
  isActivePayment: boolean;
}

/** A discounted test in a row of them. */
function ServiceDiscountItem({ item, isActivePayment }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const currency = useMultiCurrency();
  const { lowest_price_by_currencies: now, price_by_currencies: before } = item;
  const currencyCode = now?.[currency] && before?.[currency] ? currency : Currency.VND;
  const prices = {
    price: getFormattedPriceByCurrency({ prices: now, currencyCode }) || MISSING_TEXT,
    former: getFormattedPriceByCurrency({ prices: before, currencyCode }),
  };
  // In đồng: other amounts are rounded, and would tell another share than the item's page
  const [lowest, full] = [now, before].map((known) => readNumber(known?.[Currency.VND]?.value));
  const saving = lowest === undefined || full === undefined ? undefined : getPercentSavings(lowest, full);

  return (
    <Touchable
      style={[Common.shadowReport, styles.card]}
      onPress={() => openInOwnShop(item)}
      eventName={`V2_${AnalyticTracking.home.CLICK_ON_DISCOUNT_ITEM}`}
      eventParams={AnalyticTrackingParams.ShopScreen.onClickProductDetail(item)}
      testID={`discount-${item.id}`}
    >
      <Picture source={item.images?.[0]?.medium || item.preview_images?.[0]?.origin} style={styles.picture} />
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {item.display_name || item.name}
        </Text>
        {Boolean(item.hint_text) && (
          <Text nOfLines={1} style={[Fonts.text12, Fonts.textDardGray]}>
            {item.hint_text}
          </Text>
        )}
        {item.for_sale && isActivePayment && (
          <>
            <View
              style={styles.prices}
              {...(prices.former && { role: 'img', 'aria-label': t('price_instead_of', prices) })}
            >
              <Text style={[Fonts.text16Semi, styles.price]}>{prices.price}</Text>
              <Text style={[Fonts.text12, Fonts.textDardGray, Fonts.textDecorationLine]}>{prices.former}</Text>
            </View>
            {lowest !== undefined && full !== undefined && lowest <= full && (
              <Text style={[Fonts.text12, styles.price]}>{t('voucher_applied')}</Text>
            )}
          </>
        )}
      </View>
      {saving !== undefined && (
        <View style={styles.badge}>
          <Text style={[Fonts.text12Semi, Fonts.textWhite]}>{`${saving}%`}</Text>
        </View>
      )}
    </Touchable>
  );
}

export default memo(ServiceDiscountItem);

const WIDTH = percentOfWidth(53.3);

const styles = StyleSheet.create({
  card: { width: WIDTH, borderRadius: 10, backgroundColor: Colors.white },
  picture: {
    width: '100%',
    height: percentOfWidth(32.8),
    backgroundColor: Colors.brilliantWhite,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  words: { padding: scale(12), gap: scale(2) },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: scale(4), marginTop: scale(4) },
  price: { color: readable(Colors.eucalyptus) },
  badge: {
    position: 'absolute',
    top: scale(10),
    right: scale(10),
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    // So that the white figure can be read
    backgroundColor: readable(Colors.eucalyptus),
  },
});
