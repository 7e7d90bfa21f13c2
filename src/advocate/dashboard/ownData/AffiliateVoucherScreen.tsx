import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import List from '../../../components/lists/List';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import NavBar from '../../../components/navBar/NavBar';
import Picture from '../../../components/pictures/Picture';
import { getVoucherList_AF } from '../../../core/advocate/endpoints';
import type { AdvocateVoucher } from '../../../core/advocate/records';
import { usePagedList } from '../../../core/request/usePagedList';
import { useAppSelector } from '../../../core/store/hooks';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

function Ticket({ voucher }: { voucher: AdvocateVoucher }) {
  const { Fonts } = useTheme();
  const { voucher_title, name, voucher_highlight, preview_image, default_value } = voucher;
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
  const { Common } = useTheme();
  const id = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.id);
  const list = usePagedList<AdvocateVoucher, typeof id>(
    (of) => (of === undefined ? undefined : getVoucherList_AF(of)),
    id,
  );

  return (
    <View style={styles.page}>
      <NavBar title={t('advocate_vouchers')} barTintColor={Colors.white} />
      <View style={[styles.fill, Common.backgroundAzure]}>
        {list.hasFailed && list.rows.length === 0 ? (
          <TryAgain onPress={list.reload} />
        ) : (
          <List
            data={list.rows}
            renderItem={({ item }) => <Ticket voucher={item} />}
            keyExtractor={(_, index) => String(index)}
            refreshing={list.isRefreshing}
            onRefresh={list.refresh}
            ListEmptyComponent={list.isLoading ? null : <EmptyState text={t('no_voucher')} />}
            ListFooterComponent={<View style={styles.end} />}
            contentContainerStyle={styles.content}
          />
        )}
      </View>
      {list.isLoading && <LoadingComponent paddingHeader style={Common.backgroundReset} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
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
  end: { height: percentOfHeight(9.8) },
});
