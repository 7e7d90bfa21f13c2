import { OnBoardingFlow } from '../../foundation/constants/persons';
import { arrayFormat } from '../../foundation/formats/lists';
import { type Id, sameId } from '../../foundation/id';
import {
  getFeedbackQuestions,
  getGroupsQuestionsSurvey,
  getSurveyQuestionOnBoarding,
  getSurveyQuestions,
} from '../content/endpoints';
import { bodyOf } from '../request/reply';
import { entryOf, mapAnswerToState, withEntries } from './answerLists';
import { answerText } from './known';
import type { AnswerPost, FeedbackAnswerEntry, FormPost, Known, OnboardingPost, SurveyPost } from './records';

const isNewer = (held: string, known: Known, question: Id, kept: string): boolean =>
  held !== kept && !known[question]?.includes(held);

/** What the service holds for a question of a survey; nothing if it no longer has the question. */
async function readChoice(post: SurveyPost | OnboardingPost): Promise<string | undefined> {
  if (post.form === 'survey') {
    const surveys = arrayFormat(bodyOf(await getSurveyQuestions())?.results);
    const { questions } = surveys.find(({ id }) => sameId(id, post.survey_id)) ?? {};
    const question = questions?.find(({ id }) => sameId(id, post.question_id));
    return question && answerText(question.answer_result?.answers);
  }
  const sets = [OnBoardingFlow.MANDATORY, OnBoardingFlow.OPTIONAL].map((type) => getSurveyQuestionOnBoarding(type));
  const questions = (await Promise.all(sets)).flatMap((reply) => arrayFormat(bodyOf(reply)?.results));
  const question = questions.find(({ id }) => sameId(id, post.question_id));
  return question && answerText(question.answer_result?.answer_ids);
}

async function readForm({ form, customer_id, appointment_id }: FormPost): Promise<FeedbackAnswerEntry[]> {
  if (form === 'feedback') {
    return mapAnswerToState(arrayFormat(bodyOf(await getFeedbackQuestions(customer_id, appointment_id))?.results));
  }
  const survey = bodyOf(await getGroupsQuestionsSurvey({ customer_id, appointment_id }));
  return mapAnswerToState(arrayFormat(survey?.groups).flatMap(({ questions }) => arrayFormat(questions)));
}

/**
 * What of a kept answer may still go out: where the service holds something else by now that this device knows nothing
 * of, that stands. Rejects while nobody knows.
 */
export async function withoutOutdated(post: AnswerPost): Promise<AnswerPost | undefined> {
  if (!('known' in post) || !post.known) return post;
  const { known } = post;
  if ('answer' in post) {
    const held = await readChoice(post);
    const isOutdated = held !== undefined && isNewer(held, known, post.question_id, answerText(post.answer.answer_ids));
    return isOutdated ? undefined : post;
  }
  const held = await readForm(post);
  const current = post.answers.filter(
    ({ question_id, customerAnswers }) =>
      !isNewer(
        answerText(entryOf(held, question_id)?.customerAnswers),
        known,
        question_id,
        answerText(customerAnswers),
      ),
  );
  if (current.length === post.answers.length) return post;
  // The feedback is sent whole: what it leaves out would be open again
  return current.length ? { ...post, answers: withEntries(held, current) } : undefined;
}
