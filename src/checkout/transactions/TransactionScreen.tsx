import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import LoadingComponent from '../../components/loading/LoadingComponent';
import LoadingModal from '../../components/loading/LoadingModal';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { goHome } from '../../core/navigation/openers';
import type { TransactionParams } from '../../core/navigation/params/checkout';
import type { RouteParams } from '../../core/navigation/routes';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { PaymentType } from '../../foundation/constants/commerce';
import { minutesAndSeconds } from '../../foundation/formats/countdown';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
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
  const { request, isWaiting, isReading, readAgain, isCancelling, secondsLeft, askToCancel, goBack } =
    useTransaction(params);
  const { isBuying, buyAgain } = useBuyAgain();
  const employer = employerOf(profile);
  const isVoz = request.payment_type === PaymentType.VOZ_BANKING;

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
  const hasKits = request.items?.some(({ is_unlock }) => !is_unlock);
  const isOrder = isSuccess && !isBooking;
  const hurry = secondsLeft > 0 && !(isOrder && hasKits) && (
    <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.hurry]}>
      {t(isOrder ? 'booking.please_transfer_money' : 'booking.to_complete_your_booking')}
      <Text style={[Fonts.text14Semi, styles.time]} testID="time-left">{`${minutesAndSeconds(secondsLeft)}s`}</Text>
    </Text>
  );

  return (
    <Wrapper paddingHeader>
      <NavBar title={t(isWaiting ? 'bank_transfer' : 'payment_method1')} customBackAction={goBack} />
      <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
        {isWaiting ? (
          <>
            {isOrder && Boolean(employer?.transfer_success_message) && (
              <HtmlParagraph htmlContent={employer?.transfer_success_message} containerStyle={styles.employer} />
            )}
            <TransferCard
              request={request}
              message={transferText(request, itemTransaction, profile)}
              onTryAgain={isReading ? undefined : readAgain}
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
            {request.status === undefined && readAgain ? (
              !isReading && <TryAgain onPress={readAgain} />
            ) : (
              <OrderDetailItem item={request} onBuyAgain={buyAgain} />
            )}
            {cancelButton}
          </>
        )}
      </ScrollView>
      {isWaiting && !isAdvocate && (isPayment || isVoz) && (
        <BottomBar>
          {isVoz ? (
            <Button title={t('cart_and_shop.open_voz')} onPress={() => openExternal(operator.vozInternetBanking)} />
          ) : (
            <Button title={t('cart_and_shop.back_to_home')} onPress={goHome} testID="back-home" />
          )}
        </BottomBar>
      )}
      {isReading && <LoadingComponent paddingHeader />}
      <LoadingModal showModal={isCancelling || isBuying} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.azure },
  content: { paddingTop: scale(20), paddingHorizontal: percentOfWidth(5), paddingBottom: scale(28) },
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
