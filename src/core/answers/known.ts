import type { Id } from '../../foundation/id';
import type { FeedbackAnswerEntry, Known } from './records';

/** An answer as a text that can be compared: the ids of what was chosen, or choices with texts. */
export const answerText = (answer: readonly (Id | FeedbackAnswerEntry['customerAnswers'][number])[] = []): string =>
  JSON.stringify(
    answer
      .map((each) => (typeof each === 'object' ? `${each.answer_id ?? ''} ${each.answer_text ?? ''}` : String(each)))
      .sort(),
  );

export const textsOf = (answers: readonly FeedbackAnswerEntry[]): Known =>
  Object.fromEntries(answers.map(({ question_id, customerAnswers }) => [question_id, [answerText(customerAnswers)]]));

export function joined(...all: readonly (Known | undefined)[]): Known {
  const result: Known = {};
  for (const known of all) {
    for (const [question, texts] of Object.entries(known ?? {})) {
      result[question] = [...new Set([...(result[question] ?? []), ...texts])];
    }
  }
  return result;
}
