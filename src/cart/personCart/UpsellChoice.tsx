import { StyleSheet, View } from 'react-native';
import RadioButton from '../../components/choices/RadioButton';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { UpsellProduct } from '../../core/cart/records';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  offers: readonly UpsellProduct[];
  chosen: UpsellProduct | undefined;
  onChoose: (offer: UpsellProduct | undefined) => void;
  currencyCode: string;
}

/** Consultations that go well with the cart, and the way past them. */
export default function UpsellChoice({ offers, chosen, onChoose, currencyCode }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View role="radiogroup" style={styles.list}>
      {[undefined, ...offers].map((offer) => {
        const isChosen = offer?.id === chosen?.id;
        const { price, price_by_currencies: prices } = offer ?? {};
        return (
          <Touchable
            key={offer?.id ?? 'none'}
            style={[styles.row, isChosen && styles.chosen]}
            onPress={() => onChoose(offer)}
            role="radio"
            aria-checked={isChosen}
            testID={`upsell-${offer?.id ?? 'none'}`}
          >
            <RadioButton isSelect={isChosen} />
            <View style={styles.words}>
              <Text style={[Fonts.text16Semi, isChosen && Boolean(offer) && styles.name]}>
                {offer ? offer.name : t('cart_and_shop.dont_buy_consultation')}
              </Text>
              {offer?.is_recommended && <Text style={[Fonts.text12Semi, styles.pill]}>{t('booking.recommended')}</Text>}
            </View>
            {Boolean(price) && (
              <Text style={Fonts.text16Semi}>
                {getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) })}
              </Text>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: scale(12), marginTop: scale(20) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    padding: scale(16),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.brilliantWhite },
  words: { flex: 1, alignItems: 'flex-start', marginRight: scale(12) },
  name: { color: Colors.janitor },
  pill: {
    marginTop: scale(4),
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    overflow: 'hidden',
    color: Colors.darkCerulean,
    backgroundColor: Colors.pattensBlue,
  },
});
