import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { projectJoined } from '../../core/dao/confirmed';
import { checkDaoContributionSuccess, isPaymentChecked } from '../../core/dao/contributionStates';
import { cancelContributions, getMyContributions, verifyPaymentRequest } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoProject } from '../../core/dao/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { openFor } from '../../core/navigation/openFor';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { writeResult } from '../../core/request/writeResult';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { type EventParams, logEvent } from '../../foundation/logEvent';
import { showAlert, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import JoinDAOPopupSuccess from './JoinDAOPopupSuccess';
import { settled } from './paymentOutcome';

const { PAYMENT_CONTRIBUTE_DAO_SUCCESS, PAYMENT_CONTRIBUTE_DAO_FAILED, CLICK_CANCEL_TRANSFER } =
  AnalyticTracking.VelunorDAO;

/** A contribution that is paid on a gateway's page. */
interface OpenContribution {
  id: Id;
  payment_id?: Id;
  payment_url: string;
  currency?: string;
  amount?: number | string;
}

interface Options {
  project: Partial<DaoProject> & Pick<DaoProject, 'id'>;
  /** The screen that opens the page, as events name it. */
  from: string;
  /** A contribution that the service says isn't paid is cancelled. */
  cancelsUnpaid?: boolean;
  /** Told with the outcome. */
  eventParams?: EventParams;
}

/** Takes a contribution through the gateway's page. What has become of it only the service tells, never the page. */
export function usePaymentPage({ project, from, cancelsUnpaid = false, eventParams }: Options) {
  const { t } = useTexts();
  const screen = useContext(NavigationContext);
  const { run, isBusy } = useOneAtATime();

  const cancel = async ({ id, payment_id, currency, amount }: OpenContribution) => {
    try {
      if (!(await cancelContributions(project.id, id))) return;
      logEvent(
        `V1_${CLICK_CANCEL_TRANSFER}`,
        getEvenTrackingParamsDao({ project_id: project.id, contribution_id: id, payment_id, currency, amount }),
      );
    } catch {
      // The project itself tells whether it still stands
    }
    projectJoined(project.id);
  };

  const settle = async (hasPaid: boolean, contribution: OpenContribution) => {
    const answer = await writeResult(verifyPaymentRequest(contribution.payment_id ?? ''));
    // Whatever the gateway says or doesn't, the money may be on its way
    const own = await writeResult(getMyContributions(project.id));
    if (answer.is === 'ended' || own.is === 'ended') return;
    const state = own.body?.state;
    const outcome = settled(hasPaid || isPaymentChecked(state) || checkDaoContributionSuccess(state), answer);
    const isTold = outcome === 'paid' || outcome === 'checked';
    // Whoever has gone on elsewhere is told there
    if (isTold && screen?.isFocused()) NavigationHelper.navigate('DaoDetailScreen');
    if (outcome === 'paid') showFullModal(<JoinDAOPopupSuccess successful daoName={project.title} />);
    else showAlert('', t(outcome === 'checked' ? 'payment_pending' : 'payment_status_failed'));
    logEvent(`V1_${isTold ? PAYMENT_CONTRIBUTE_DAO_SUCCESS : PAYMENT_CONTRIBUTE_DAO_FAILED}`, {
      ...eventParams,
      ...(eventParams && { status: isTold ? 'success' : 'failed' }),
    });
    if (outcome === 'unpaid' && cancelsUnpaid && own.body) await cancel(contribution);
    else projectJoined(project.id);
  };

  return {
    /** The outcome is being asked for: nothing may be paid meanwhile. */
    isBusy,
    open: async (contribution: OpenContribution) => {
      const page = { title: project.title, uri: contribution.payment_url, from, project_id: project.id };
      const end = await openFor('PaymentWebView', page);
      if (end) run(() => (end === 'givenUp' ? cancel(contribution) : settle(end === 'paid', contribution)));
    },
  };
}
