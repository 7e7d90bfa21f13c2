import { StyleSheet, View } from 'react-native';
import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import EmptyState from '../../components/loading/EmptyState';
import LoadingComponent from '../../components/loading/LoadingComponent';
import LoadingModal from '../../components/loading/LoadingModal';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { paymentTransactions } from '../../core/payments/endpoints';
import type { PaymentRequest } from '../../core/payments/records';
import { usePagedList } from '../../core/request/usePagedList';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { keyExtractor } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import OrderDetailItem from './OrderDetailItem';
import { useBuyAgain } from './useBuyAgain';

/** All payments of the user, the newest first. */
export default function TransactionHistoryScreen() {
  const { t } = useTexts();
  const { Common } = useTheme();
  const { isBuying, buyAgain } = useBuyAgain();
  const list = usePagedList(() => paymentTransactions());

  const open = (item: PaymentRequest) => {
    const change = ({ status }: Pick<PaymentRequest, 'status'>) =>
      list.changeRows((row) => (row.id === item.id && row.status !== status ? { ...row, status } : row));
    NavigationHelper.navigate('TransactionDetail', {
      itemTransaction: item,
      onCallBack: () => change({ status: PaymentStatus.CANCELLED }),
      onRead: change,
    });
  };

  return (
    <Wrapper paddingHeader>
      <NavBar title={t('transaction_history')} />
      <View style={styles.ground}>
        <List
          data={list.rows}
          keyExtractor={keyExtractor}
          renderItem={({ item }) => (
            <OrderDetailItem item={item} onPressItem={() => open(item)} onBuyAgain={buyAgain} />
          )}
          ListEmptyComponent={
            list.isLoading ? null : list.hasFailed ? (
              <TryAgain onPress={list.reload} />
            ) : (
              <EmptyState drawing={Images.IC_NO_TRANSACTION} text={t('no_transactions')} />
            )
          }
          ListFooterComponent={<ListEnd {...list} />}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          refreshing={list.isRefreshing}
          onRefresh={list.refresh}
          contentContainerStyle={styles.content}
          testID="payments"
        />
        {list.isLoading && <LoadingComponent style={Common.backgroundReset} />}
      </View>
      <LoadingModal showModal={isBuying} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.azure },
  content: { paddingTop: scale(20), paddingHorizontal: percentOfWidth(5) },
});
