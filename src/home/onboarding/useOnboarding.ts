import { useEffect, useRef, useState } from 'react';
import { keepAnswer, sendAnswer } from '../../core/answers/sendAnswer';
import { getSurveyQuestionOnBoarding, skipSurveyOptionOnBoarding } from '../../core/content/endpoints';
import type { OnboardingQuestion } from '../../core/content/records';
import { alertError } from '../../core/navigation/openers';
import type { KnownParams } from '../../core/navigation/routes';
import { useClose } from '../../core/navigation/useClose';
import { bodyOf, responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { eventLog } from '../../core/session/endpoints';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { OnBoardingFlow } from '../../foundation/constants/persons';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import {
  answered,
  checkAnswered,
  choose,
  openSet,
  pageOf,
  type QuestionSet,
  savedNow,
  skippedAnswers,
  turnTo,
} from './onboardingRules';

const { MANDATORY, OPTIONAL } = OnBoardingFlow;

/** The invitation has faded in by then, and covers the change of questions. */
const INVITATION_MS = 500;

function logOpening(): void {
  const event_name = AnalyticTracking.onBroading.OPEN_ONBOARDING_FLOW_SCREEN;
  eventLog({ event_name, create_time: new Date().toISOString(), params: {} }).catch(() => undefined);
}

/** Leads a new customer through the questions, each answer being sent at once, and home in the end. */
export function useOnboarding(params: KnownParams['OnBoardingFlowScreen']) {
  const { token, optional = false, responseSurvey, answer } = params;
  const [set, setSet] = useState(() => openSet(arrayFormat(responseSurvey?.results), optional));
  const [following, setFollowing] = useState<QuestionSet>();
  const [isInviting, setInviting] = useState(() => optional && !checkAnswered(set.questions));
  const hasLeft = useRef(false);
  const { isBusy, run } = useOneAtATime();
  const close = useClose();
  const { question, chosen } = pageOf(set);

  useEffect(logOpening, []);

  useEffect(() => {
    if (!following) return;
    const timer = setTimeout(() => {
      setSet(following);
      setFollowing(undefined);
    }, INVITATION_MS);
    return () => clearTimeout(timer);
  }, [following]);

  /** Only this page closes: a link may have opened another one over the tabs. */
  const goHome = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    close();
    answer(true);
  };

  const endBothSets = () => {
    for (const type of [MANDATORY, OPTIONAL]) skipSurveyOptionOnBoarding(token, type).catch(() => undefined);
  };

  const takeToHome = () => {
    if (hasLeft.current) return;
    goHome();
    endBothSets();
  };

  /** When it fails the page stays and says why; Next asks again. */
  const loadOptionalSet = async () => {
    try {
      const survey = bodyOf(await getSurveyQuestionOnBoarding(OPTIONAL, token));
      if (!survey) return;
      const questions = arrayFormat(survey.results);
      if (questions.length) {
        setInviting(true);
        setFollowing(openSet(questions, true));
      } else {
        goHome();
      }
    } catch (error) {
      alertError(error);
    }
  };

  const sendChoice = async (question: OnboardingQuestion) => {
    const answer = { answer_ids: chosen, is_skipped: false };
    try {
      const post = { form: 'onboarding', question_id: question.id, answer, known: savedNow(question) } as const;
      const reply = await sendAnswer(post, token);
      if (!responseSuccess(reply)) return;
      const next = answered(set, reply?.data);
      const isLast = next.position >= next.questions.length - 1;
      setSet(isLast ? next : turnTo(next, next.position + 1));
      if (isLast && next.isOptional) goHome();
      else if (isLast) await loadOptionalSet();
    } catch (error) {
      alertError(error, 'no_internet');
    }
  };

  /** Leaves at once: the answers are kept, and sent again later when they don't arrive. */
  const leaveEarly = async () => {
    if (hasLeft.current) return;
    const posts = skippedAnswers(set);
    posts.forEach(keepAnswer);
    goHome();
    try {
      for (const post of posts) {
        const reply = await sendAnswer(post, token);
        // Signed out meanwhile
        if (!reply) return;
      }
    } catch {
      // The user has gone, and nothing is lost
    }
    endBothSets();
  };

  return {
    question,
    chosen,
    position: set.position,
    isInviting,
    isLoading: isBusy,
    choose: (id: Id) => {
      if (!isBusy) setSet((current) => choose(current, id));
    },
    next: () => {
      if (question && chosen.length) run(() => sendChoice(question));
    },
    back: () => {
      if (!isBusy) setSet(turnTo(set, set.position - 1));
    },
    skip: () => {
      if (!isBusy) void leaveEarly();
    },
    accept: () => {
      setInviting(false);
      if (following) setSet(following);
      setFollowing(undefined);
    },
    takeToHome,
  };
}
