export interface Answer {
  SCORE?: number;
}

/** Which of the template's results the answers lead to: 1 stands for a risk, 2 for something between. */
export function quizResult(answers: readonly Answer[]): 'SELF_TEST_RED' | 'SELF_TEST_BLUE' | 'SELF_TEST_GREEN' {
  const countOf = (score: number) => answers.filter(({ SCORE }) => SCORE === score).length;
  if (countOf(1) >= 3) return 'SELF_TEST_RED';
  return countOf(2) >= 4 ? 'SELF_TEST_BLUE' : 'SELF_TEST_GREEN';
}
