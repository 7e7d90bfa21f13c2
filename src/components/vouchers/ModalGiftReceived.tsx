/*
 * Shows the redeemed code and, below it, a ticket for each voucher it brought. Whether the popup
 * is open is the parent's affair: the close button and the opening of a voucher both just call
 * `hideModalReceived`. The title, the code and the button keep their places, and only the list
 * between them scrolls.
 */
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { GiftReceived } from '../../core/payments/giftReceived';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight, percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import LayerTitle from '../layers/LayerTitle';
import Festive from './Festive';
import VoucherItem from './VoucherItem';

interface Props extends GiftReceived {
  hideModalReceived: () => void;
}

/** The vouchers of a code that has just been redeemed: the content of a popup. */
export default function ModalGiftReceived({ rfCode, vouchers, hideModalReceived }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();

  // Serves a press on the ticket as well as one on its text, so both do the same. The whole
  // voucher goes along as `item`.
  const open = (item: GiftReceived['vouchers'][number]) => {
    // Comes before the navigation, so that the popup isn't left standing over the page that opens.
    hideModalReceived();
    NavigationHelper.navigate('VoucherDetailScreen', { item, from: 2 });
  };

  // The sentence is chosen by the number of vouchers: exactly one takes the singular, and any
  // other number, an empty list too, the plural.
  return (
    <View style={styles.card}>
      <ImageBackground source={Images.gift_received_background} style={styles.festive}>
        <LayerTitle style={[Fonts.text18Bold, Fonts.textCenter]}>{t('gift_voucher.gift_received')}</LayerTitle>
      </ImageBackground>
      <Festive>
        <Text style={[Fonts.text14Semi, styles.code]}>{rfCode}</Text>
      </Festive>
      <Text style={[Fonts.text14, Fonts.textCenter, styles.note]}>
        {t(vouchers.length === 1 ? 'gift_voucher.following_voucher_add' : 'gift_voucher.following_vouchers_add')}
      </Text>
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        {vouchers.map((voucher) => (
          <VoucherItem
            key={voucher.id}
            item={voucher}
            text={t('view')}
            onClickItem={() => open(voucher)}
            onTextPress={() => open(voucher)}
            bgStyles={styles.voucher}
          />
        ))}
      </ScrollView>
      <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={hideModalReceived}>
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('close')}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Shared by the card and its banner. The banner's height follows from it at 345 to 100, so a width
 * of 345 gives a height of 100 and the drawing keeps its shape on every screen.
 */
const WIDTH = percentOfWidth(92);

/**
 * The card has only a greatest height. As the list may shrink but not grow, a few vouchers leave
 * the card low, while many press the list together until it scrolls and the button stays in view.
 * `flexShrink: 0` keeps the code from being squeezed along with it. `overflow: 'hidden'` cuts the
 * banner and the code's background to their round corners.
 */
const styles = StyleSheet.create({
  card: { width: WIDTH, maxHeight: percentOfHeight(68.47), borderRadius: 10, overflow: 'hidden' },
  festive: { width: WIDTH, height: (WIDTH * 100) / 345, justifyContent: 'flex-end', paddingBottom: 20 },
  code: {
    flexShrink: 0,
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: 12,
    paddingTop: 4,
    paddingBottom: 4,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: themeColors.greenApple20,
  },
  note: { marginTop: 12, marginHorizontal: 20 },
  list: { flexGrow: 0, flexShrink: 1, marginTop: 4, paddingHorizontal: 10 },
  voucher: { marginTop: 10 },
  button: { margin: 16 },
});
