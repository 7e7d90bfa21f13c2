import { entryOf, withEntry } from '../../core/answers/answerLists';
import type { ChangeAnswers } from '../../core/answers/FormAnswers';
import type { FeedbackAnswerEntry } from '../../core/answers/records';
import type { FeedbackAnswer, FeedbackPayload, FeedbackQuestion } from '../../core/content/records';
import { FeedbackAnswerType } from '../../foundation/constants/persons';
import type { Id } from '../../foundation/id';

type Answers = readonly FeedbackAnswerEntry[];

export const LONGEST_TEXT = 500;

const answersOf = (answers: Answers, questionId: Id): FeedbackAnswer[] =>
  entryOf(answers, questionId)?.customerAnswers ?? [];

export const checkRequireAnswer = (answers: Answers, { id }: FeedbackQuestion): boolean =>
  answersOf(answers, id).length > 0;

export const checkIsSelected = (answers: Answers, questionId: Id, optionId: Id): boolean =>
  answersOf(answers, questionId).some(({ answer_id }) => answer_id === optionId);

/** The text of one option's answer, or of the only one. */
export function getAnswerText(answers: Answers, questionId: Id, optionId?: Id): string {
  const given = answersOf(answers, questionId);
  const answer = optionId === undefined ? given[0] : given.find(({ answer_id }) => answer_id === optionId);
  return answer?.answer_text ?? '';
}

/** The question that follows from the chosen option: of several ticked ones the last that has one. */
export const getDependedQuestion = (answers: Answers, question: FeedbackQuestion): FeedbackQuestion | undefined =>
  question.available_answers
    ?.filter(({ id, depended_questions }) => depended_questions?.length && checkIsSelected(answers, question.id, id))
    .at(-1)?.depended_questions?.[0];

/** Whether each question that needs an answer has one; a text that was emptied is none. */
export function checkRequireAnswers(answers: Answers, questions: readonly FeedbackQuestion[] = []): boolean {
  return questions.every((question) => {
    if (!question.is_required) return true;
    if (question.answer_type === FeedbackAnswerType.AN_FILL_TEXT) return getAnswerText(answers, question.id) !== '';
    return checkRequireAnswer(answers, question);
  });
}

/* What a tap or a typed letter makes of the answers. */

export const rate =
  ({ id }: FeedbackQuestion, answer_id: Id): ChangeAnswers =>
  (answers) =>
    checkIsSelected(answers, id, answer_id)
      ? answers
      : withEntry(answers, { question_id: id, customerAnswers: [{ answer_id, answer_text: '' }] });

export const toggle =
  ({ id }: FeedbackQuestion, answer_id: Id): ChangeAnswers =>
  (answers) => {
    const given = answersOf(answers, id);
    const others = given.filter((answer) => answer.answer_id !== answer_id);
    const isTicked = others.length < given.length;
    return withEntry(answers, {
      question_id: id,
      customerAnswers: isTicked ? others : [...given, { answer_id, answer_text: '' }],
    });
  };

export const write =
  ({ id, available_answers }: FeedbackQuestion, answer_text: string): ChangeAnswers =>
  (answers) =>
    answer_text.length > LONGEST_TEXT
      ? answers
      : withEntry(answers, {
          question_id: id,
          customerAnswers: [{ answer_text, answer_id: available_answers?.[0]?.id }],
        });

/** What an option asks for once it is ticked; the answer written last stands last. */
export const writeSubAnswer =
  ({ id }: FeedbackQuestion, answer_id: Id, answer_text: string): ChangeAnswers =>
  (answers) => {
    if (answer_text.length > LONGEST_TEXT) return answers;
    const others = answersOf(answers, id).filter((answer) => answer.answer_id !== answer_id);
    return withEntry(answers, { question_id: id, customerAnswers: [...others, { answer_id, answer_text }] });
  };

/** What tells the service how a whole group was left. */
export const getListItemGroup = (
  questions: readonly FeedbackQuestion[],
  is_skip: boolean,
  is_answer: boolean,
): FeedbackPayload['items'] => questions.map(({ id }) => ({ question_id: id, is_skip, is_answer }));
