import { Image, StyleSheet, View } from 'react-native';
import CurrencyNote from '../../cart/currencyNote/CurrencyNote';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { Fading, Line } from '../../components/skeletons/blocks';
import { salePrice } from '../../core/money/itemPrices';
import { onPressViewReport } from '../../core/navigation/openers';
import type { Voucher } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import type { ShopService } from '../../core/shop/records';
import { useActivePayment } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { showBottomSheet } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import UnlockNote from '../shopForSheet/UnlockNote';
import VoucherList from './VoucherList';

interface Props {
  item: Partial<ShopService>;
  /** Until they are told a row keeps their place. */
  vouchers: readonly Voucher[] | undefined;
}

const { shopV2 } = AnalyticTracking;

/** What a test costs and why, its vouchers and its sample report. */
export default function ProductHead({ item, vouchers }: Props) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Common, Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isActivePayment = useActivePayment();
  if (!isActivePayment) return null;

  const { sample_report: report, name } = item;
  const price = salePrice({ id: '', ...item }, currency);
  const eventParams = { from: 'ProductDetailScreen', service: name };
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
        {item.display_name || name}
      </Text>
      {typeof item.best_price_buy_new === 'number' && (
        <View style={styles.price}>
          <Text style={[Fonts.text16Semi, styles.now]} testID="price">
            {price.now}
          </Text>
          <CurrencyNote type="DISCLAIMER_TYPE_CHECKOUT" />
        </View>
      )}
      {price.before && (
        <Text
          style={[Fonts.text14, styles.before]}
          role="img"
          aria-label={t('price_instead_of', { price: price.now, former: price.before })}
        >
          {price.before}
        </Text>
      )}
      {price.unlock && (
        <UnlockNote
          price={price.unlock}
          text={t('cart_and_shop.unlock_applicable_when')}
          eventParams={{ from: 'ProductDetailScreen' }}
        />
      )}
      <View style={styles.rows}>
        {!vouchers && (
          <Fading style={styles.row}>
            <Line width={60} style={styles.holder} />
          </Fading>
        )}
        {vouchers && vouchers.length > 0 && (
          <Touchable
            style={styles.row}
            onPress={() => showBottomSheet(<VoucherList vouchers={vouchers} />)}
            eventName={shopV2.CLICK_VIEW_LIST_AVAIABLE_VOUCHER}
            eventParams={eventParams}
            testID="product-vouchers"
          >
            <SvgIcon name="icon_discount" width={scale(22)} />
            <Text style={[Fonts.text16, styles.words]}>
              {pluralizeString(
                vouchers.length,
                'cart_and_shop.n_discount_voucher',
                'cart_and_shop.n_discount_vouchers',
              )}
            </Text>
            <Text style={[Fonts.text14Semi, styles.link]}>{t('view_all')}</Text>
          </Touchable>
        )}
        {report && (
          <Touchable
            style={[styles.row, vouchers?.length !== 0 && styles.line]}
            onPress={() => onPressViewReport({ report, isSample: true })}
            eventName={shopV2.CLICK_VIEW_SAMPLE_REPORT}
            eventParams={eventParams}
            testID="sample-report"
          >
            <SvgIcon name="icon_sample_report" width={scale(22)} />
            <Text style={[Fonts.text16, styles.words, styles.report]}>{t('sample_report')}</Text>
            <Image source={Images.IC_RIGHT_CHEVRON} resizeMode="contain" style={Common.image.icon12} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(20), backgroundColor: Colors.white },
  price: { flexDirection: 'row', alignItems: 'center', marginTop: scale(4) },
  now: { color: Colors.japaneseLaurel, flexShrink: 1 },
  before: { marginTop: scale(2), color: Colors.dimGray, textDecorationLine: 'line-through' },
  rows: { marginTop: scale(8), marginBottom: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(52) },
  holder: { marginBottom: 0 },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  words: { flex: 1 },
  link: { color: Colors.janitor },
  report: { color: Colors.lightBlue },
});
