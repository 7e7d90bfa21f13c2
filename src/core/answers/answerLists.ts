import { type Id, sameId } from '../../foundation/id';
import type { FeedbackPayload, FeedbackQuestion } from '../content/records';
import type { FeedbackAnswerEntry } from './records';

/* The lists of answers that forms hold: at most one entry for each question. None of these changes a list. */

type Answers = readonly FeedbackAnswerEntry[];

export const entryOf = (answers: Answers, questionId: Id | undefined): FeedbackAnswerEntry | undefined =>
  answers.find(({ question_id }) => sameId(question_id, questionId));

/** Replaces a question's entry in its place; a new one comes last. */
export function withEntry(answers: Answers, entry: FeedbackAnswerEntry): FeedbackAnswerEntry[] {
  return entryOf(answers, entry.question_id)
    ? answers.map((other) => (sameId(other.question_id, entry.question_id) ? entry : other))
    : [...answers, entry];
}

export const withEntries = (answers: Answers, newer: Answers): FeedbackAnswerEntry[] =>
  newer.reduce<FeedbackAnswerEntry[]>(withEntry, [...answers]);

/** The list that the service has saved with the questions. */
export function mapAnswerToState(questions: readonly FeedbackQuestion[]): FeedbackAnswerEntry[] {
  const answers: FeedbackAnswerEntry[] = [];
  for (const { id, available_answers, customer_answers } of questions) {
    for (const { depended_questions } of available_answers ?? []) {
      const depended = depended_questions?.[0];
      if (!depended?.customer_answers || entryOf(answers, depended.id)) continue;
      answers.push({ question_id: depended.id, customerAnswers: depended.customer_answers });
    }
    if (customer_answers?.length) answers.push({ question_id: id, customerAnswers: customer_answers });
  }
  return answers;
}

const idsOf = (questions: readonly FeedbackQuestion[]): Id[] =>
  questions.flatMap(({ id, available_answers }) => [
    id,
    ...(available_answers ?? []).flatMap(({ depended_questions }) => depended_questions?.[0]?.id ?? []),
  ]);

/** The answers to some questions: what the service has saved, and over it what the person has given since. */
export function answersTo(questions: readonly FeedbackQuestion[], given: Answers): FeedbackAnswerEntry[] {
  const ids = idsOf(questions);
  return withEntries(
    mapAnswerToState(questions),
    given.filter(({ question_id }) => ids.includes(question_id)),
  );
}

const itemsOf = (answers: Answers) =>
  answers.map(({ question_id, customerAnswers }) => ({ question_id, answers: customerAnswers }));

/** What the feedback sends: a question without answers is left out. */
export function getPayload(customer_id: Id, appointment_id: Id, answers: Answers, is_submit = false): FeedbackPayload {
  const answered = answers.filter(({ customerAnswers }) => customerAnswers.length);
  return { is_submit, customer_id, appointment_id, items: itemsOf(answered) };
}

/** What the survey before a consultation sends: also the questions whose choices were all taken back. */
export function getPayloadPreSurvey(
  customer_id: Id,
  appointment_id: Id,
  answers: Answers,
  is_submit = false,
): FeedbackPayload {
  return { is_submit, customer_id, appointment_id, items: itemsOf(answers) };
}
