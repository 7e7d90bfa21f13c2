import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { CartItem } from '../../core/cart/records';
import { openFor } from '../../core/navigation/openFor';
import type { Voucher } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { lineVouchers } from './lineVouchers';

interface Props {
  line: CartItem;
  /** What the line could take, where the cart tells it apart from its lines. */
  listed?: readonly Voucher[] | null;
  /** The cart is busy: nothing can be chosen. */
  isBusy?: boolean;
  /** Called before the vouchers open, and after them. */
  onOpen?: () => void;
  onReturn?: () => void;
}

/** The vouchers of a line of the cart, and the way to choose others. */
export default function VoucherRow({ line, listed, isBusy = false, onOpen, onReturn }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const currencyCode = useMultiCurrency();
  const found = lineVouchers(line, { listed, currencyCode });
  if (!found) return null;

  const { savings, more, isApplied, extras, canChoose, params } = found;
  const isPressed = canChoose && !isBusy;
  const open = async () => {
    onOpen?.();
    if (await openFor('ChooseVoucherScreen', params)) onReturn?.();
  };

  return (
    <Touchable
      style={styles.row}
      onPress={isPressed ? open : undefined}
      disabled={!isPressed}
      testID={`line-vouchers-${line.id}`}
    >
      <Image source={Images.icon_voucher_include} style={styles.ticket} alt="" />
      <View style={styles.words}>
        <Text style={Fonts.text14}>
          {isApplied ? `${t('gift_voucher.voucher')}:` : t('gift_voucher.vouchers_available')}
        </Text>
        {savings.map((saving, index) => (
          <Text key={index} style={[Fonts.text12Semi, styles.chip]}>{`-${saving}`}</Text>
        ))}
        {more > 0 && (
          <Text style={[Fonts.text12Semi, styles.chip]}>{t('cart_and_shop.more_voucher', { value: more })}</Text>
        )}
      </View>
      {isPressed &&
        (extras > 0 ? (
          <Text nOfLines={1} style={[Fonts.text14Semi, styles.link]}>
            {t('gift_voucher.add_n_more', { value: extras })}
          </Text>
        ) : (
          <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} alt="" />
        ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(44),
    marginTop: scale(12),
    paddingHorizontal: scale(12),
    paddingVertical: scale(6),
    borderRadius: scale(8),
    backgroundColor: Colors.azure,
  },
  ticket: { width: scale(20), height: scale(20), resizeMode: 'contain' },
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: scale(6),
    marginHorizontal: scale(8),
  },
  chip: {
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    overflow: 'hidden',
    color: Colors.japaneseLaurel,
    backgroundColor: Colors.taraColor,
  },
  link: { color: Colors.janitor },
  chevron: { width: scale(12), height: scale(12), resizeMode: 'contain' },
});
