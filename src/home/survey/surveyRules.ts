import type { Survey, SurveyAnswer, SurveyQuestion } from '../../core/content/records';
import { SurveyType } from '../../foundation/constants/persons';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { TextKey } from '../../foundation/texts/keys';

type Questions = readonly SurveyQuestion[];

/** A question that was skipped has its answer as well. */
export const checkIsEditAnswer = (question: SurveyQuestion | undefined): boolean => Boolean(question?.answer_result);

/** -1 when every question has an answer. */
export const getFirstQuestionDisplay = (questions: Questions): number =>
  questions.findIndex((question) => !checkIsEditAnswer(question));

/** The first survey that still asks something; when none does, the first one, whose answers can be changed. */
export const getSurveyToShow = (surveys: readonly Survey[]): Survey | undefined =>
  surveys.find(({ questions }) => getFirstQuestionDisplay(arrayFormat(questions)) >= 0) ?? surveys[0];

export const checkLastQuestion = (questions: Questions): boolean =>
  questions.filter((question) => !checkIsEditAnswer(question)).length <= 1;

export const isSingleChoice = (question: SurveyQuestion | undefined): boolean =>
  question?.answer_type === SurveyType.SINGLE_CHOICE;

export const savedAnswers = (question: SurveyQuestion | undefined): Id[] =>
  arrayFormat(question?.answer_result?.answers);

/** Whether the button skips the question: nothing is chosen, or more or less than the question takes. */
export function checkSkipAnswer(question: SurveyQuestion | undefined, chosen: readonly Id[]): boolean {
  if (!chosen.length) return true;
  if (!question || isSingleChoice(question)) return false;
  const { min_required_answers: least, max_required_answers: most } = question;
  return Boolean((most && chosen.length > most) || (least && chosen.length < least));
}

export function getTxtButtonSubmit(isSkip: boolean, isLast: boolean, isEdit: boolean): TextKey {
  if (isSkip) return 'skip';
  if (isEdit) return 'save';
  return isLast ? 'submit' : 'next';
}

export const getBodyRequest = (isSkip: boolean, chosen: Id[]): SurveyAnswer => ({
  answer_ids: isSkip ? [] : chosen,
  is_skipped: isSkip,
});

/** The survey with an answer in it, for a reply that holds none. */
export const withAnswer = (survey: Survey, id: Id, { answer_ids, is_skipped }: SurveyAnswer): Survey => ({
  ...survey,
  questions:
    survey.questions &&
    arrayFormat(survey.questions).map((question) =>
      question.id === id ? { ...question, answer_result: { answers: answer_ids, is_skipped } } : question,
    ),
});

export const questionStatus = { PENDING: 1, SKIP: 2, ANSWERED: 3 } as const;

export function statusOf({ answer_result }: SurveyQuestion): number {
  if (answer_result?.is_skipped) return questionStatus.SKIP;
  return arrayFormat(answer_result?.answers).length ? questionStatus.ANSWERED : questionStatus.PENDING;
}
