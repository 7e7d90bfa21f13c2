/*
 * Shows a gateway's page and turns what happens on it into one ending. When the gateway returns,
 * the query of its address is read and goes to `usePaymentEnd`, which decides when to answer and
 * close. A press on cancel asks the service first: a contribution that is paid or being checked
 * leads to an alert and out of the page, and anything else to a question whose "yes" gives the
 * payment up. The back button leaves without giving up.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import Button from '../../components/elements/Button';
import LoadingComponent from '../../components/loading/LoadingComponent';
import Page from '../../components/page/Page';
import GatewayPage from '../../components/payment/GatewayPage';
import { checkDaoContributionSuccess, isPaymentChecked } from '../../core/dao/contributionStates';
import { getMyContributions } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoContribution } from '../../core/dao/records';
import type { RouteParams } from '../../core/navigation/routes';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { parse_query_string } from '../../foundation/formats/addresses';
import { logEvent } from '../../foundation/logEvent';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import { saysPaid } from './paymentOutcome';
import { usePaymentEnd } from './usePaymentEnd';

const { TAPPED_CANCEL_BUTTON, TAPPED_POPUP_ACTION_BUTTON } = AnalyticTracking.VelunorDAO;

/** How long a page is covered that doesn't tell that it has loaded. */
const LOADING_TIME = 1000;

/** The page of a gateway on which a contribution is paid. Whoever has opened it hears once how it ended. */
export default function PaymentPageScreen(props: NativeStackScreenProps<RouteParams, 'PaymentWebView'>) {
  // The defaults keep the page drawable when the route was opened without these values; `from` and
  // `project_id` may stay undefined.
  const { uri = '', title = '', from, project_id } = props.route.params;
  const { t } = useTexts();
  const page = usePaymentEnd(props);
  const { run, isBusy } = useOneAtATime();
  const isTyping = useKeyboardHeight() > 0;
  // Covered from the start. The cover goes with whichever comes first: the gateway page reporting
  // that it no longer loads, or the timer below. Nothing sets it again, so later loads within the
  // gateway stay uncovered.
  const [isLoading, setLoading] = useState(true);
  // An object around the contribution, because the question must also be asked when none is known:
  // `{}` shows the dialog, undefined hides it.
  const [question, setQuestion] = useState<{ about?: DaoContribution }>();
  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), LOADING_TIME);
    return () => clearTimeout(timer);
  }, []);

  // Without a contribution only `more` is sent, and even `project_id` is left out.
  const paramsOf = (contribution: DaoContribution | undefined, more?: object) =>
    getEvenTrackingParamsDao({
      ...(contribution && {
        project_id,
        currency: contribution.currency,
        amount: contribution.amount,
        payment_id: contribution.payment_info?.payment_id,
        contribution_id: contribution.id,
      }),
      ...more,
    });

  // The page is left when the alert is answered, not when it appears, so the customer has read the
  // text before the screen changes.
  const tell = (text: string, own: DaoContribution | undefined) =>
    showAlert('', text, () => {
      // `leave`, not `giveUp`: the money has come or may be coming, so the contribution mustn't be
      // answered as given up.
      page.leave();
      logEvent(`V1_${TAPPED_POPUP_ACTION_BUTTON}`, paramsOf(own, { action: 'ok', name: 'payment_success_warning' }));
    });

  /** The payment may have come in while the page still stands. */
  const cancel = async () => {
    // A failed request becomes undefined instead of an error. Neither check below should then find
    // a state, and the customer is still asked whether to cancel rather than being stuck on the
    // page.
    const own = await Promise.resolve(getMyContributions(project_id ?? '')).then(bodyOf, () => undefined);
    if (checkDaoContributionSuccess(own?.state)) tell(t('velunor_dao.payment_is_successful'), own);
    else if (isPaymentChecked(own?.state)) tell(t('payment_pending'), own);
    else setQuestion({ about: own });
    if (own) logEvent(`V1_${TAPPED_CANCEL_BUTTON}`, paramsOf(own));
  };

  // The event fields for one button of the question, spread into its definition. They are built
  // while the dialog is drawn, so they describe the contribution that `cancel` found.
  const answer = (action: 'yes' | 'no') => ({
    eventName: TAPPED_POPUP_ACTION_BUTTON,
    eventParams: paramsOf(question?.about, { action, name: 'payment_cancel_confirmation' }),
  });

  return (
    <>
      <Page
        title={title}
        bar={{
          customBackAction: page.leave,
          eventParams: getEvenTrackingParamsDao({ from: 'Crypto Payment Screen', to: from, project_id }),
        }}
        busy={page.isHeld || isBusy}
        hasList
        // It would rise with the keyboard and take the room for the field that is typed into
        footer={
          !isTyping && (
            <Button
              title={t('velunor_dao.cancel_payment')}
              kind="danger"
              onPress={() => run(cancel)}
              testID="cancel-payment"
            />
          )
        }
      >
        <GatewayPage
          address={uri}
          label={title}
          onLoading={(loads) => !loads && setLoading(false)}
          onReturn={(to) => {
            // The question goes first: the outcome may be held for a moment before the page
            // closes, and an open "yes" could meanwhile give up a payment that has just gone
            // through.
            setQuestion(undefined);
            page.returned(saysPaid(parse_query_string(to)));
          }}
        />
        {isLoading && <LoadingComponent />}
      </Page>
      {question && (
        <Dialog
          title={t('velunor_dao.sure_cancel_payment')}
          onClose={() => setQuestion(undefined)}
          buttons={[
            {
              title: t('velunor_dao.cancel_payment'),
              kind: 'danger',
              onPress: page.giveUp,
              style: styles.button,
              ...answer('yes'),
              testID: 'confirm-cancel',
            },
            {
              title: t('velunor_dao.continue_payment'),
              onPress: () => setQuestion(undefined),
              style: styles.button,
              ...answer('no'),
            },
          ]}
          testID="cancel-question"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: '100%' },
});
