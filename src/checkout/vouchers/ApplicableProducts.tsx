import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import SectionTitle from '../../components/titles/SectionTitle';
import { writePrices } from '../../core/money/itemPrices';
import { getPercentSavings } from '../../core/money/savings';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { ApplicableService } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useShopKind } from '../../core/shop/shopKind';
import { arrayFormat } from '../../foundation/formats/lists';
import { MISSING_TEXT } from '../../foundation/formats/missing';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  title: string;
  services?: ApplicableService[];
  /** Advocates don't buy for themselves. */
  isAffiliateMode?: boolean;
}

const SHOWN = 3;

/** Products for which a voucher can be used, with their prices with and without it. */
export default function ApplicableProducts({ title, services, isAffiliateMode = false }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currency = useMultiCurrency();
  const isCurrentShop = useShopKind() === 'current';
  const [isWhole, setWhole] = useState(false);
  const all = arrayFormat(services);
  if (!all.length) return null;

  return (
    <View>
      <SectionTitle title={title} />
      {all.slice(0, isWhole ? undefined : SHOWN).map((service, index) => {
        const { test_category: item, total_value: total, origin_value: full } = service;
        const [now, before] = writePrices(
          [
            { price: total, price_by_currencies: service.total_value_by_currencies },
            { price: full, price_by_currencies: service.origin_value_by_currencies },
          ],
          currency,
        );
        const use = () => {
          if (!item) return;
          if (isCurrentShop) NavigationHelper.navigate('ProductDetail', { serviceItem: item });
          else NavigationHelper.navigate('ShopDetailScreen', { serviceItem: item });
        };
        return (
          <View key={item?.id ?? index} style={styles.row}>
            <Picture source={item?.images?.[0]?.thumbnail} style={styles.picture} />
            <View style={[styles.content, index > 0 && styles.line]}>
              <View style={styles.words}>
                <Text nOfLines={2} style={Fonts.text16Semi}>
                  {item?.name}
                </Text>
                <View style={styles.prices}>
                  <Text style={[Fonts.text16Semi, styles.green]}>{now}</Text>
                  {before !== MISSING_TEXT && <Text style={[Fonts.text14, styles.before]}>{before}</Text>}
                </View>
              </View>
              <View style={styles.end}>
                {!isAffiliateMode && (
                  <Button
                    kind="outline"
                    title={t('use')}
                    accessibilityLabel={`${t('use')}: ${item?.name ?? ''}`}
                    onPress={use}
                    style={styles.button}
                    testID={`use-for-${item?.id}`}
                  />
                )}
                {total !== undefined && full !== undefined && total < full && (
                  <Text style={[Fonts.text12, styles.green]}>
                    {`${t('saved')}${Math.min(getPercentSavings(total, full), 100)}%`}
                  </Text>
                )}
              </View>
            </View>
          </View>
        );
      })}
      {!isWhole && all.length > SHOWN && (
        <Touchable style={styles.all} onPress={() => setWhole(true)} testID="all-products">
          <Text style={[Fonts.text16Semi, styles.link]}>
            {t('view_all_applicable_products', { amount: all.length })}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    minHeight: scale(84),
    paddingVertical: scale(8),
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  picture: { width: scale(50), height: scale(50), borderRadius: scale(5), backgroundColor: Colors.brilliantWhite },
  words: { flex: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: scale(6) },
  green: { color: Colors.japaneseLaurel },
  before: { color: Colors.dimGray, textDecorationLine: 'line-through' },
  end: { alignItems: 'flex-end', gap: scale(4) },
  button: { minWidth: scale(64), minHeight: scale(44), paddingHorizontal: scale(12) },
  all: { minHeight: scale(44), justifyContent: 'center' },
  link: { color: Colors.janitor },
});
