import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { ItemPrice } from '../../core/money/itemPrices';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  price: ItemPrice;
  /** The former price stands below the one that counts. */
  isVertical?: boolean;
  /** Of the line that tells of a voucher. */
  voucherColor?: string;
}

/** What an item costs, what it cost before, and whether a voucher is part of it. */
export default function PriceLines({ price, isVertical = false, voucherColor = Colors.japaneseLaurel }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { now, before, hasVoucher } = price;
  return (
    <View>
      <View
        style={isVertical ? undefined : styles.row}
        {...(before && { role: 'img', 'aria-label': t('price_instead_of', { price: now, former: before }) })}
      >
        <Text nOfLines={1} style={[Fonts.text16Semi, before ? styles.reduced : Fonts.textDavyGrey]}>
          {now}
        </Text>
        {before && (
          <Text nOfLines={1} style={[Fonts.text14, styles.former, Fonts.textDecorationLine]}>
            {before}
          </Text>
        )}
      </View>
      {hasVoucher && <Text style={[Fonts.text12, { color: voucherColor }]}>{t('voucher_applied')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: scale(6) },
  reduced: { color: Colors.japaneseLaurel },
  former: { color: Colors.dimGray },
});
