import type {
  FeedbackAnswer,
  FeedbackPayload,
  FeedbackQuestion,
  OnboardingQuestion,
} from '../../src/core/content/records';
import { FeedbackAnswerType } from '../../src/foundation/constants/persons';
import type { Id } from '../../src/foundation/id';
import { Refusal } from '../http';
import { feedbackQuestions } from '../samples/consultationForms';
import { content } from '../samples/content';
import { onboardingQuestions } from '../samples/onboarding';
import { type Worded, type Wording, words } from '../words';

type Question = Worded<FeedbackQuestion>;

interface StoredForm {
  hasDone: boolean;
}

interface Group {
  label: Wording;
  questions: Question[];
  /** Asked only of whoever has chosen this option in the first group. */
  after?: number;
  is_answered: boolean;
}

/** What an account has answered, apart from its surveys. */
export interface Questions {
  onboarding?: { questions: Record<number, Worded<OnboardingQuestion>[]>; finished: Set<number> };
  /** By person and appointment. */
  feedback: Map<string, StoredForm & { questions: Question[] }>;
  preConsultation: Map<string, StoredForm & { groups: Group[] }>;
}

export const seedQuestions = (hasOnboarding = false): Questions => ({
  onboarding: hasOnboarding ? { questions: onboardingQuestions(), finished: new Set() } : undefined,
  feedback: new Map(),
  preConsultation: new Map(),
});

interface Ids {
  customer_id?: Id;
  appointment_id?: Id;
}

function formOf<Form>(forms: Map<string, Form>, { customer_id, appointment_id }: Ids, blank: () => Form): Form {
  const name = `${customer_id}/${appointment_id}`;
  const form = forms.get(name) ?? blank();
  forms.set(name, form);
  return form;
}

export const feedbackOf = ({ feedback }: Questions, ids: Ids) =>
  formOf(feedback, ids, () => ({ hasDone: false, questions: feedbackQuestions() }));

export const preConsultationOf = ({ preConsultation }: Questions, ids: Ids) =>
  formOf(preConsultation, ids, () => ({
    hasDone: false,
    groups: (content<Group[]>('advocate/consultation-survey') as Group[]).map((group) => ({
      ...group,
      is_answered: false,
    })),
  }));

const isChosen = (questions: Question[], option: number): boolean =>
  questions.some(({ customer_answers }) => customer_answers?.some(({ answer_id }) => answer_id === option));

/** The first group alone until it has been answered; then also those that its answers ask for. */
export function openGroups({ groups }: ReturnType<typeof preConsultationOf>) {
  const [initial, ...others] = groups;
  if (!initial?.questions.some(({ customer_answers }) => customer_answers?.length)) return groups.slice(0, 1);
  return [initial, ...others.filter(({ after }) => !after || isChosen(initial.questions, after))];
}

const withDepended = (questions: Question[]): Question[] =>
  questions.flatMap((question) => [
    question,
    ...(question.available_answers ?? []).flatMap(({ depended_questions }) => depended_questions ?? []),
  ]);

export function forgetAnswers(questions: Question[]): void {
  for (const question of withDepended(questions)) question.customer_answers = [];
}

/** Each answer takes the place of the former one. */
export function saveAnswers(questions: Question[], items: FeedbackPayload['items'] = []): void {
  for (const question of withDepended(questions)) {
    const item = items.find(({ question_id }) => question_id === question.id);
    if (item?.answers) question.customer_answers = item.answers as Worded<FeedbackAnswer>[];
  }
}

export function refuseDone({ hasDone }: StoredForm, code: string): void {
  if (!hasDone) return;
  const message = words('You have already sent this form.', 'Bạn đã gửi phiếu này rồi.', '您已提交过此表单。');
  throw new Refusal(400, message, { code });
}

/** Whoever sends a form has to have answered it. */
export function refuseIncomplete(questions: Question[]): void {
  const isAnswered = ({ answer_type, customer_answers }: Question) =>
    customer_answers?.some(({ answer_text }) => answer_type !== FeedbackAnswerType.AN_FILL_TEXT || answer_text);
  if (questions.every((question) => !question.is_required || isAnswered(question))) return;
  throw new Refusal(400, words('An answer is missing.', 'Còn thiếu câu trả lời.', '还有问题未回答。'));
}
