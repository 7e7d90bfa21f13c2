import { Image, ImageBackground, ScrollView, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import CardLayer from '../../components/layers/CardLayer';
import LayerTitle from '../../components/layers/LayerTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import VoucherItem from '../../components/vouchers/VoucherItem';
import type { GiftBox } from '../../core/account/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { Voucher } from '../../core/payments/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight, percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import GiftList from './GiftList';
import { contentOf } from './giftRules';
import ReportItemCart from './ReportItemCart';

interface Props {
  gift: GiftBox;
  isOpen: boolean;
  close: () => void;
}

/** What somebody has given to the user. Whatever is pressed opens and closes the gift. */
export default function GiftDialog({ gift, isOpen, close }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();

  const { vouchers, reports } = contentOf(gift);
  const count = vouchers.length + reports.length;
  const hasVouchers = vouchers.length > 0;

  const openVoucher = (voucher: Voucher) => {
    NavigationHelper.navigate('VoucherDetailScreen', { item: { ...voucher, count: 1 }, from: 2 });
    close();
  };
  const openAll = () => {
    NavigationHelper.navigate(hasVouchers ? 'VoucherScreen' : 'TabProfiles');
    close();
  };

  return (
    <CardLayer isOpen={isOpen} onClose={close} style={styles.panel}>
      <Image source={Images.BG_GIFT_RECEIVED} style={styles.festive} />
      <LayerTitle style={[Fonts.text22Bold, Fonts.textCenter]}>{t('gift_receive.gift_received')}</LayerTitle>
      {Boolean(gift.thank_you_message) && (
        <ImageBackground source={Images.BG_GIFT_INFO} style={styles.message} imageStyle={GlobalStyles.imageRemote}>
          <ScrollView showsVerticalScrollIndicator={false}>
            <HtmlParagraph
              htmlContent={gift.thank_you_message}
              FontStyle={styles.messageText}
              tagsStyles={paragraphs}
              containerStyle={styles.messageBox}
            />
          </ScrollView>
        </ImageBackground>
      )}
      {count > 0 && (
        <Text style={[Fonts.text14, Fonts.textCenter, styles.note]}>
          {t(count === 1 ? 'gift_receive.item_have_add' : 'gift_receive.items_have_add')}
        </Text>
      )}
      <GiftList
        contentContainerStyle={hasVouchers ? styles.rows : [styles.columns, reports.length === 1 && styles.single]}
      >
        {vouchers.map((voucher, index) => (
          <VoucherItem
            key={`${voucher.id}-${index}`}
            item={{ ...voucher, count: 1 }}
            text={t('view')}
            onClickItem={() => openVoucher(voucher)}
            onTextPress={() => openVoucher(voucher)}
            bgStyles={styles.voucher}
          />
        ))}
        {reports.map((report, index) => (
          <ReportItemCart key={`${report.id}-${index}`} report={report} isCard={!hasVouchers} onOpened={close} />
        ))}
      </GiftList>
      <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={openAll} testID="gift-view-all">
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>
          {t(hasVouchers ? 'gift_receive.view_voucher' : 'gift_receive.open_profile')}
        </Text>
      </Touchable>
    </CardLayer>
  );
}

const WIDTH = percentOfWidth(94.66);
// Two cards and the three gaps beside them fill the panel
const BETWEEN_CARDS = percentOfWidth(2.7);
const paragraphs = { p: { marginTop: scale(3) } };

const styles = StyleSheet.create({
  panel: {
    width: WIDTH,
    maxHeight: percentOfHeight(92),
  },
  festive: { width: WIDTH, height: (WIDTH * 110) / 355 },
  message: { flexShrink: 1, marginTop: 8 },
  messageBox: { paddingVertical: 12, paddingHorizontal: 20 },
  messageText: { lineHeight: scale(20), textAlign: 'center' },
  note: { marginTop: 12, marginHorizontal: 20 },
  rows: { paddingHorizontal: 10, paddingBottom: 12 },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: BETWEEN_CARDS,
    paddingVertical: 12,
    paddingHorizontal: BETWEEN_CARDS,
  },
  single: { justifyContent: 'center' },
  voucher: { marginTop: 10 },
  button: { margin: 16, marginTop: 12 },
});
