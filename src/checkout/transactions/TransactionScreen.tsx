import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { bookingRoute } from '../../core/booking/bookingRoute';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { goHome } from '../../core/navigation/openers';
import type { TransactionParams } from '../../core/navigation/params/checkout';
import type { RouteParams } from '../../core/navigation/routes';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { PaymentType } from '../../foundation/constants/commerce';
import { minutesAndSeconds } from '../../foundation/formats/countdown';
import { arrayFormat } from '../../foundation/formats/lists';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import { employerOf } from '../deliveryAddress/deliveryRules';
import TermsAndPolicy from '../orderSummary/TermsAndPolicy';
import OrderDetailItem from './OrderDetailItem';
import TransferCard from './TransferCard';
import { transferText } from './transferText';
import { useBuyAgain } from './useBuyAgain';
import { useTransaction } from './useTransaction';

type Props = NativeStackScreenProps<RouteParams, 'TransactionDetail'>;

/** Another payment that is opened in the same place, by a message perhaps, begins anew. */
export default function TransactionScreen({ route: { params } }: Props) {
  const { payment_request_id, id, uuid } = params.itemTransaction;
  return <Transaction key={payment_request_id ?? id ?? uuid} params={params} />;
}

/** A payment: how to make the transfer that it waits for, else what was ordered and how it stands. */
function Transaction({ params }: { params: TransactionParams }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { itemTransaction, isPayment, isSuccess, isBooking, isAdvocate } = params;
  const profile = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const { payment, isWaiting, isCancelling, secondsLeft, isTimeOver, askToCancel, goBack } = useTransaction(params);
  const { isBuying, buyAgain } = useBuyAgain();
  const employer = employerOf(profile);
  const isVoz = payment.content?.payment_type === PaymentType.VOZ_BANKING;

  const cancelButton = askToCancel && (
    <Button
      kind="danger"
      title={t('cancel_transaction')}
      onPress={askToCancel}
      eventName={AnalyticTracking.payment.CLICK_CANCEL_TRANSACTION}
      testID="cancel-transaction"
    />
  );
  // Whoever has just ordered unlocks alone is asked for the money; a kit needs no words
  const hasKits = arrayFormat(payment.content?.items).some(({ is_unlock }) => !is_unlock);
  const isOrder = isSuccess && !isBooking;
  const hurry = secondsLeft > 0 && !(isOrder && hasKits) && (
    <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.hurry]}>
      {t(isOrder ? 'booking.please_transfer_money' : 'booking.to_complete_your_booking')}
      <Text style={[Fonts.text14Semi, styles.time]} testID="time-left">{`${minutesAndSeconds(secondsLeft)}s`}</Text>
    </Text>
  );
  const nextStep = isVoz ? (
    <Button title={t('cart_and_shop.open_voz')} onPress={() => openExternal(operator.vozInternetBanking)} />
  ) : (
    isPayment && <Button title={t('cart_and_shop.back_to_home')} onPress={goHome} testID="back-home" />
  );

  return (
    <Page
      title={t(isWaiting ? 'bank_transfer' : 'payment_method1')}
      bar={{ customBackAction: goBack }}
      busy={isCancelling || isBuying}
      ground={Colors.azure}
      footer={isWaiting && !isAdvocate && nextStep}
      contentStyle={styles.content}
    >
      <Loaded page={payment}>
        {(request) =>
          isWaiting && isTimeOver ? (
            <>
              <EmptyState
                text={t('booking.held_no_more')}
                button={{
                  title: t('booking.book_a_consultation_session'),
                  onPress: () => NavigationHelper.navigate(bookingRoute()),
                }}
              />
              {cancelButton}
            </>
          ) : isWaiting ? (
            <>
              {isOrder && Boolean(employer?.transfer_success_message) && (
                <HtmlParagraph htmlContent={employer?.transfer_success_message} containerStyle={styles.employer} />
              )}
              <TransferCard
                request={request}
                message={transferText(request, itemTransaction, profile)}
                onTryAgain={isAdvocate || payment.hasReloadFailed ? undefined : payment.reload}
              >
                {hurry}
              </TransferCard>
              <Text style={[Fonts.text14, styles.notice]}>{t('cart_and_shop.after_transfer')}</Text>
              {Boolean(employer?.finish_transfer_message) && (
                <HtmlParagraph htmlContent={employer?.finish_transfer_message} containerStyle={styles.employer} />
              )}
              {!isPayment && cancelButton}
              {isSuccess && <TermsAndPolicy />}
            </>
          ) : (
            <>
              <OrderDetailItem item={request} onBuyAgain={buyAgain} />
              {cancelButton}
            </>
          )
        }
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(20) },
  hurry: { marginBottom: scale(12), lineHeight: scale(20) },
  time: { fontVariant: ['tabular-nums'] },
  employer: { marginBottom: scale(16) },
  notice: {
    marginBottom: scale(16),
    padding: scale(12),
    // The text's own is 0
    paddingTop: scale(12),
    borderRadius: scale(8),
    overflow: 'hidden',
    lineHeight: scale(20),
    backgroundColor: Colors.zumthor,
  },
});
