import { answerText } from '../../core/answers/known';
import type { Known, OnboardingPost } from '../../core/answers/records';
import type { OnboardingQuestion } from '../../core/content/records';
import { OnBoardingFlow } from '../../foundation/constants/persons';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';

type Questions = readonly OnboardingQuestion[];

const isSaved = ({ answer_result }: OnboardingQuestion): boolean => Boolean(answer_result);

/** Where a set is taken up: at its first question without an answer, else at its last one. */
function getCurrentStep(questions: Questions): number {
  const open = questions.findIndex((question) => !isSaved(question));
  return open < 0 ? Math.max(questions.length - 1, 0) : open;
}

export const checkAnswered = (questions: Questions): boolean => questions.some(isSaved);

export const isSingleChoice = ({ answer_type }: Pick<OnboardingQuestion, 'answer_type'>): boolean =>
  answer_type === OnBoardingFlow.AN_SINGLE;

/** The choice with which a question is shown again. */
function savedChoice(question: OnboardingQuestion): Id[] {
  const saved = arrayFormat(question.answer_result?.answer_ids);
  return isSingleChoice(question) ? saved.slice(0, 1) : saved;
}

/** What is ticked on pages and not sent, by question. */
type Choices = Readonly<Record<Id, Id[]>>;

/** A set of questions, and the page of it that shows. */
export interface QuestionSet {
  questions: OnboardingQuestion[];
  position: number;
  choices: Choices;
  isOptional: boolean;
}

/** A set opens where it was left, with nothing ticked there. */
export function openSet(questions: OnboardingQuestion[], isOptional: boolean): QuestionSet {
  const position = getCurrentStep(questions);
  const first = questions[position];
  return { questions, position, isOptional, choices: first ? { [first.id]: [] } : {} };
}

/** Shows another page. What is ticked on this one stays until the service has it. */
export function turnTo(set: QuestionSet, position: number): QuestionSet {
  const choices = Object.fromEntries(Object.entries(set.choices).filter(([, chosen]) => chosen.length));
  return { ...set, position, choices };
}

export function pageOf({ questions, position, choices }: QuestionSet) {
  const question = questions[position];
  return { question, chosen: question ? (choices[question.id] ?? savedChoice(question)) : [] };
}

/** A tap on an answer: one of several can be taken back, a single one only replaced. */
export function choose(set: QuestionSet, id: Id): QuestionSet {
  const { question, chosen } = pageOf(set);
  if (!question) return set;
  const others = isSingleChoice(question) ? [] : chosen;
  const next = others.includes(id) ? others.filter((other) => other !== id) : [...others, id];
  return { ...set, choices: { ...set.choices, [question.id]: next } };
}

/** The set once the service has the answer of the page that shows: with the service's own list, if it sent one. */
export function answered(set: QuestionSet, reply: OnboardingQuestion[] | undefined): QuestionSet {
  const { question, chosen } = pageOf(set);
  if (!question) return set;
  const answer_result = { answer_ids: chosen };
  const listed = arrayFormat(reply);
  const held = set.questions.map((each) => (each === question ? { ...question, answer_result } : each));
  return { ...set, questions: listed.length ? listed : held };
}

/** What the service holds when an answer is given. */
export const savedNow = ({ id, answer_result }: OnboardingQuestion): Known => ({
  [id]: [answerText(answer_result?.answer_ids)],
});

const isSameChoice = (one: readonly Id[], other: readonly Id[]): boolean =>
  one.length === other.length && one.every((id) => other.includes(id));

/**
 * What goes out when somebody leaves the set at a question: that one, the last one, and whatever is ticked on other
 * pages. An answer that the service has stays, unless it was changed.
 */
export function skippedAnswers({ questions, position, choices }: QuestionSet): OnboardingPost[] {
  return questions.flatMap((question, index) => {
    const answer_ids = choices[question.id] ?? [];
    const isTold = isSaved(question)
      ? answer_ids.length > 0 && !isSameChoice(answer_ids, savedChoice(question))
      : answer_ids.length > 0 || index === position || index === questions.length - 1;
    const answer = { answer_ids, is_skipped: !isSaved(question) };
    return isTold ? [{ form: 'onboarding', question_id: question.id, answer, known: savedNow(question) }] : [];
  });
}
