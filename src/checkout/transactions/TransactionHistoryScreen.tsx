import { StyleSheet } from 'react-native';
import PagedList from '../../components/lists/PagedList';
import EmptyState from '../../components/loading/EmptyState';
import Page from '../../components/page/Page';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { paymentTransactions } from '../../core/payments/endpoints';
import type { PaymentRequest } from '../../core/payments/records';
import { usePagedList } from '../../core/request/usePagedList';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import OrderDetailItem from './OrderDetailItem';
import { useBuyAgain } from './useBuyAgain';

/** All payments of the user, the newest first. */
export default function TransactionHistoryScreen() {
  const { t } = useTexts();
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
    <Page title={t('transaction_history')} busy={isBuying} ground={Colors.azure} hasList>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(item) => <OrderDetailItem item={item} onPressItem={() => open(item)} onBuyAgain={buyAgain} />}
        empty={<EmptyState drawing={Images.IC_NO_TRANSACTION} text={t('no_transactions')} />}
        contentStyle={styles.content}
        testID="payments"
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(20) },
});
