import type { Faq } from '../../core/content/records';

/** The questions that hold the text, whatever its letters' case; answers aren't searched. */
export const matching = (questions: readonly Faq[], text: string): Faq[] =>
  questions.filter(({ question }) => question?.toUpperCase().includes(text.toUpperCase()) ?? !text);
