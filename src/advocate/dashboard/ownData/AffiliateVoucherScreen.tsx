/*
 * Shows the advocate's vouchers as a paged list of tickets. The own id goes into `usePagedList`,
 * which loads by it, and each record is then drawn by `Ticket`.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PagedList from '../../../components/lists/PagedList';
import Page from '../../../components/page/Page';
import Picture from '../../../components/pictures/Picture';
import { getVoucherList_AF } from '../../../core/advocate/endpoints';
import { useOwnId } from '../../../core/advocate/loads';
import type { AdvocateVoucher } from '../../../core/advocate/records';
import { usePagedList } from '../../../core/request/usePagedList';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * One voucher on a background image. The image comes first and is placed absolutely, so it lies
 * behind the picture and the words and takes no room in the row.
 */
function Ticket({ voucher }: { voucher: AdvocateVoucher }) {
  const { Fonts } = useTheme();
  const { voucher_title, name, voucher_highlight, preview_image, default_value } = voucher;
  // The fallbacks use `||`, so an empty string is passed over like a missing value: the title
  // gives way to the name and that to the highlight, and a missing preview to a stock picture.
  return (
    <View style={styles.ticket} testID="advocate-voucher">
      <Image source={Images.BG_VOUCHER} style={styles.ground} resizeMode="stretch" alt="" />
      <Picture source={preview_image || Images.new_voucher} style={styles.picture} />
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {voucher_title || name || voucher_highlight}
        </Text>
        <Text nOfLines={2} style={[Fonts.text16, Fonts.textDavyGrey]}>
          {moneyText(default_value)}
        </Text>
      </View>
    </View>
  );
}

/** The vouchers that come with the advocate's code. */
export default function AffiliateVoucherScreen() {
  const { t } = useTexts();
  const id = useOwnId();
  // As long as there is no own id, this gives undefined instead of making a request. The id comes
  // in as the argument `of` rather than from the scope outside, so the request is made with the id
  // the list was called for.
  const list = usePagedList<AdvocateVoucher, typeof id>(
    (of) => (of === undefined ? undefined : getVoucherList_AF(of)),
    id,
  );

  // `toEdge` goes with the tickets' own side margins, set in the styles below.
  return (
    <Page title={t('advocate_vouchers')} ground={Colors.azure} hasList>
      <PagedList
        toEdge
        list={list}
        keyOf={({ id: voucherId }) => voucherId}
        renderRow={(voucher) => <Ticket voucher={voucher} />}
        empty={t('no_voucher')}
        contentStyle={styles.content}
      />
    </Page>
  );
}

/**
 * The side margin is 6 less than the page's usual 5 percent, so that the visible edge of the
 * ticket, inside the image's shadow, lines up: a margin of 20 becomes 14. The picture's radius is
 * half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  content: { paddingTop: scale(12) },
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(112),
    marginBottom: scale(8),
    // The picture holds its shadow
    marginHorizontal: percentOfWidth(5) - 6,
    paddingHorizontal: scale(24),
  },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  picture: { width: scale(50), height: scale(50), borderRadius: scale(25) },
  words: { flex: 1, marginLeft: scale(16) },
});
