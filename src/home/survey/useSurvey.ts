import { useEffect, useEffectEvent, useState } from 'react';
import { sendAnswer, sendUnsentAnswers, unsentChoices } from '../../core/answers/sendAnswer';
import { actionGetSurveyList, actionUpdateSurveyList } from '../../core/content/globalSlice';
import type { SurveyQuestion } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError, alertText } from '../../core/navigation/openers';
import { responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useAppDispatch, useAppSelector, useCanAccessFeature } from '../../core/store/hooks';
import { getState } from '../../core/store/storeAccess';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import {
  checkSkipAnswer,
  getBodyRequest,
  getFirstQuestionDisplay,
  getSurveyToShow,
  isSingleChoice,
  savedAnswers,
  withAnswer,
} from './surveyRules';

/** Walks through one of the surveys that the service lists; each answer is sent at once. */
export function useSurvey() {
  const dispatch = useAppDispatch();
  const mayLoad = useCanAccessFeature(USER_PEMISSION.ACCESS_SURVEY);
  /** Chosen when the page opens: its last answer doesn't make way for the next survey. */
  const [surveyId, setSurveyId] = useState<Id>();
  const surveys = useAppSelector(({ global }) => global.surveyList);
  const survey = surveys.find(({ id }) => id === surveyId);
  const questions = arrayFormat(survey?.questions);
  const [isOpening, setOpening] = useState(true);
  const [indexQuestion, setIndexQuestion] = useState(0);
  const [showModalFinish, setShowModalFinish] = useState(false);
  /** What is ticked and not sent, by question. */
  const [choices, setChoices] = useState<Readonly<Record<Id, Id[]>>>({});
  const { isBusy, run } = useOneAtATime();
  const question = isOpening ? undefined : questions[indexQuestion];
  const chosen = question ? (choices[question.id] ?? savedAnswers(question)) : [];

  const showOpenQuestion = (list: readonly SurveyQuestion[]) => {
    const first = getFirstQuestionDisplay(list);
    setIndexQuestion(first);
    setShowModalFinish(first < 0);
  };

  /** A list that could not be loaded leaves the stored one. */
  const open = useEffectEvent(() => {
    const stored = getSurveyToShow(getState().global.surveyList);
    setOpening(false);
    if (stored?.questions?.length) {
      setSurveyId(stored.id);
      setChoices(unsentChoices(stored.id));
      showOpenQuestion(stored.questions);
    } else {
      NavigationHelper.navigate('TabHome');
      alertText('have_error');
    }
  });

  const load = useEffectEvent(async (onLoaded: () => void) => {
    // The service's list has to hold what an earlier visit could not send
    await sendUnsentAnswers();
    if (mayLoad) dispatch(actionGetSurveyList(onLoaded));
    else onLoaded();
  });

  useEffect(() => {
    let isMounted = true;
    load(() => {
      if (isMounted) open();
    });
    return () => {
      isMounted = false;
    };
  }, []);

  const send = async (isSkip: boolean, ids: Id[]) => {
    if (!survey || !question) return;
    const answer = getBodyRequest(isSkip, ids);
    try {
      const post = { form: 'survey', survey_id: survey.id, question_id: question.id, answer } as const;
      const reply = await sendAnswer(post);
      if (!responseSuccess(reply)) return;
      const updated = reply?.data?.questions ? reply.data : withAnswer(survey, question.id, answer);
      const { surveyList } = getState().global;
      dispatch(actionUpdateSurveyList(surveyList.map((each) => (each.id === survey.id ? updated : each))));
      const { [question.id]: _, ...others } = choices;
      setChoices(others);
      showOpenQuestion(arrayFormat(updated.questions));
    } catch (error) {
      alertError(error);
    }
  };

  const isSkip = checkSkipAnswer(question, chosen);

  return {
    survey,
    questions,
    question,
    indexQuestion,
    chosen,
    isSkip,
    isLoading: isOpening || isBusy,
    showModalFinish,
    /** A single choice is an answer by itself. */
    onPressItem: (id: Id) => {
      if (!question || isBusy) return;
      if (isSingleChoice(question)) {
        run(() => {
          setChoices({ ...choices, [question.id]: [id] });
          return send(false, [id]);
        });
        return;
      }
      setChoices((current) => {
        const ticked = current[question.id] ?? savedAnswers(question);
        const next = ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id];
        return { ...current, [question.id]: next };
      });
    },
    onPressNextOrSkip: () => run(() => send(isSkip, chosen)),
    onPressPrevious: () => setIndexQuestion(indexQuestion - 1),
    showQuestion: (index: number) => {
      setIndexQuestion(index);
      setShowModalFinish(false);
    },
  };
}
