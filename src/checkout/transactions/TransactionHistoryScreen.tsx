import { StyleSheet } from 'react-native';
import PagedList from '../../components/lists/PagedList';
import EmptyState from '../../components/loading/EmptyState';
import Page from '../../components/page/Page';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { usePayments } from '../../core/payments/loads';
import type { PaymentRequest } from '../../core/payments/records';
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
  const list = usePayments();

  const open = (itemTransaction: PaymentRequest) => NavigationHelper.navigate('TransactionDetail', { itemTransaction });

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
