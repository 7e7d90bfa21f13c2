import { useEffect, useEffectEvent, useState } from 'react';
import { answerText } from '../../core/answers/known';
import { sendAnswer, sendUnsentAnswers, unsentChoices } from '../../core/answers/sendAnswer';
import { surveyAnswered } from '../../core/content/confirmed';
import { fetchSurveys, useSurveys } from '../../core/content/loads';
import type { Survey, SurveyQuestion } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertError, alertText } from '../../core/navigation/openers';
import { responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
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
  /** Chosen when the page opens: its last answer doesn't make way for the next survey. */
  const [surveyId, setSurveyId] = useState<Id>();
  const [isOpening, setOpening] = useState(true);
  // Until then the list may lack what an earlier visit could not send
  const { content: surveys } = useSurveys(!isOpening);
  const survey = surveys?.find(({ id }) => id === surveyId);
  const questions = arrayFormat(survey?.questions);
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

  const open = useEffectEvent((list: readonly Survey[]) => {
    const shown = getSurveyToShow(list);
    setOpening(false);
    if (shown?.questions?.length) {
      setSurveyId(shown.id);
      setChoices(unsentChoices(shown.id));
      showOpenQuestion(shown.questions);
    } else {
      NavigationHelper.navigate('TabHome');
      alertText('have_error');
    }
  });

  useEffect(() => {
    let isMounted = true;
    sendUnsentAnswers()
      .then(() => fetchSurveys())
      .then((list = []) => isMounted && open(list));
    return () => {
      isMounted = false;
    };
  }, []);

  const send = async (isSkip: boolean, ids: Id[]) => {
    if (!survey || !question) return;
    const answer = getBodyRequest(isSkip, ids);
    try {
      const known = { [question.id]: [answerText(savedAnswers(question))] };
      const post = { form: 'survey', survey_id: survey.id, question_id: question.id, answer, known } as const;
      const reply = await sendAnswer(post);
      if (!responseSuccess(reply)) return;
      const updated = reply?.data?.questions ? reply.data : withAnswer(survey, question.id, answer);
      surveyAnswered(updated);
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
