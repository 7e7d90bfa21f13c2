import { sendUnsentAnswers } from '../../core/answers/sendAnswer';
import { getSurveyQuestionOnBoarding } from '../../core/content/endpoints';
import type { OnboardingSurvey } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { openFor } from '../../core/navigation/openFor';
import { bodyOf } from '../../core/request/reply';
import { eventLog } from '../../core/session/endpoints';
import { OnBoardingFlow } from '../../foundation/constants/persons';

interface Onboarding {
  responseSurvey: OnboardingSurvey;
  optional?: true;
}

/** Which of the two sets of questions is asked, if any. */
function chooseOnboarding(mandatory: OnboardingSurvey, optional: OnboardingSurvey): Onboarding | undefined {
  const { userprofile, configuration } = mandatory.meta ?? {};
  if (userprofile?.has_finished_survey && userprofile.has_finished_optional_survey) return undefined;
  if (!configuration?.is_enable_onboarding_survey) return undefined;
  if (mandatory.results?.length && !userprofile?.has_finished_survey) return { responseSurvey: mandatory };
  if (optional.results?.length && !optional.meta?.userprofile?.has_finished_optional_survey) {
    return { responseSurvey: optional, optional: true };
  }
  return undefined;
}

async function readOnboarding(): Promise<Onboarding | undefined> {
  // Nobody is asked again what an earlier visit could not send
  await sendUnsentAnswers();
  const mandatory = bodyOf(await getSurveyQuestionOnBoarding(OnBoardingFlow.MANDATORY));
  const optional = mandatory && bodyOf(await getSurveyQuestionOnBoarding(OnBoardingFlow.OPTIONAL));
  return optional && chooseOnboarding(mandatory, optional);
}

interface Listeners {
  isWanted: () => boolean;
  /** Whether the free sessions for questions are announced. */
  announce: (isShown: boolean) => void;
  /** The questions have been opened, or answered. */
  setAsking: (isAsking: boolean) => void;
}

/**
 * Tells the service that the client was opened. The reply says what the user is shown by itself: a birthday voucher,
 * else the open questions of the onboarding, and after these or without them the free sessions for questions. Gives the
 * function that shows it.
 */
export async function readOpeningOffer(listeners: Listeners): Promise<(() => void) | undefined> {
  const { isWanted, announce, setAsking } = listeners;
  const event = { event_name: 'OPEN_APP', create_time: new Date().toISOString(), params: {} };
  const offers = bodyOf(await eventLog(event).catch(() => undefined));
  if (!offers || !isWanted()) return undefined;

  const { can_open_voucher_birthday, can_open_survey, can_open_q_and_a } = offers;
  if (can_open_voucher_birthday) {
    return () => NavigationHelper.navigate('BirthdayBannerScreen', { can_open_voucher_birthday });
  }
  const end = () => announce(Boolean(can_open_q_and_a));
  const onboarding = can_open_survey && (await readOnboarding().catch(() => undefined));
  if (!onboarding) return end;
  return async () => {
    setAsking(true);
    if (!(await openFor('OnBoardingFlowScreen', onboarding))) return;
    setAsking(false);
    end();
  };
}
