/*
 * Answers the HTTP calls for the onboarding survey, the account's other surveys, the counselling
 * feedback form and the pre-consultation survey. What is answered is kept on the account of the
 * call: handlers look up the form there and change the found objects in place, so nothing has to
 * be written back. Handlers that save answers first find the form, then refuse what may not be
 * changed, and only then write. Forms tied to a customer go through payloadOf or personOf before
 * the form is looked up.
 */
import type {
  FeedbackForm,
  FeedbackPayload,
  OnboardingQuestion,
  OnboardingSurvey,
  PreConsultationSurvey,
  Survey,
  SurveyAnswer,
} from '../../src/core/content/records';
import type { Page } from '../../src/core/request/types';
import { OnBoardingFlow } from '../../src/foundation/constants/persons';
import type { Id } from '../../src/foundation/id';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, withId } from '../http';
import { feedbackPrize } from '../samples/consultationForms';
import { WELCOME_VOUCHER, welcomeGift } from '../samples/notifications';
import { addNotification } from '../state/notifications';
import {
  feedbackOf,
  forgetAnswers,
  openGroups,
  preConsultationOf,
  refuseDone,
  refuseIncomplete,
  saveAnswers,
} from '../state/questions';
import { giveVoucher } from '../state/vouchers';
import { words } from '../words';
import { personOf } from './profiles';

const { MANDATORY, OPTIONAL } = OnBoardingFlow;

/**
 * Reads the body and looks up its customer before any handler sees the payload. If personOf
 * throws, the form is neither looked up nor changed. Fields may be missing, hence the Partial.
 */
async function payloadOf(c: Call): Promise<Partial<FeedbackPayload>> {
  const payload = await bodyOf<FeedbackPayload>(c);
  personOf(c, payload.customer_id);
  return payload;
}

/**
 * An empty list of answers passes, since every() holds for no elements. Without choices, any
 * answer at all is refused. Ids are compared strictly, so "3" doesn't match 3.
 */
function refuseUnknown(answers: Id[], choices: { id: unknown }[] = []): void {
  if (answers.every((answer) => choices.some(({ id }) => id === answer))) return;
  throw new Refusal(400, words('There is no such answer.', 'Không có câu trả lời này.', '没有这个答案。'));
}

/** Surveys and forms. Whatever was answered shows when they are read again. */
export const questions = routes()
  .get('/api/v1/survey/', (c) => {
    // An account may have no onboarding survey. Then both flags are false, the list is empty and
    // the configuration says that the survey is off. A missing or unknown question_type also gives
    // an empty list.
    const { onboarding } = accountOf(c).questions;
    const isFinished = (type: number) => onboarding?.finished.has(type) ?? false;
    return c.json(
      tell<OnboardingSurvey>(c, {
        results: onboarding?.questions[Number(c.req.query('question_type'))] ?? [],
        meta: {
          userprofile: {
            has_finished_survey: isFinished(MANDATORY),
            has_finished_optional_survey: isFinished(OPTIONAL),
          },
          configuration: { is_enable_onboarding_survey: Boolean(onboarding) },
        },
      }),
    );
  })
  .post('/api/v1/survey/answer/', async (c) => {
    const { onboarding } = accountOf(c).questions;
    const { question_id, answer_ids = [] } = await bodyOf<SurveyAnswer & { question_id: Id }>(c);
    // Only the question's id is sent, so its group is searched for. Object.entries turns the type
    // into a string, which is why it goes through Number below. When nothing matches, set is empty
    // and the question is not found.
    const [type, set = []] =
      Object.entries(onboarding?.questions ?? {}).find(([, each]) => each.some(({ id }) => id === question_id)) ?? [];
    const question = set.find(({ id }) => id === question_id);
    if (!question) throw notFound();
    // Runs before the assignment, so a refused answer leaves the earlier one in place.
    refuseUnknown(answer_ids, question.answers);
    question.answer_result = { answer_ids };
    // An empty list of ids still makes an answer_result, so skipped questions count towards
    // finishing the type.
    if (set.every(({ answer_result }) => answer_result)) onboarding?.finished.add(Number(type));
    // Stricter than the line above: each question needs at least one chosen id. With two questions
    // answered by [5] and [], the type is finished but isAnswered is false, so no voucher is
    // given.
    const isAnswered = set.every(({ answer_result }) => answer_result?.answer_ids?.length);
    // giveVoucher stands last so that it runs only once the optional questions are truly answered.
    // The notification follows only if it reports success.
    if (Number(type) === OPTIONAL && isAnswered && giveVoucher(accountOf(c), WELCOME_VOUCHER)) {
      addNotification(accountOf(c), welcomeGift);
    }
    return c.json(tell<OnboardingQuestion[]>(c, set));
  })
  .post('/api/v1/survey/finish/', async (c) => {
    // Ends a type without looking at its answers. A missing type counts as 0.
    const { question_type = 0 } = await bodyOf<{ question_type: number }>(c);
    accountOf(c).questions.onboarding?.finished.add(question_type);
    return c.json({});
  })
  .get('/api/v2/survey/', (c) => c.json(tell<Page<Survey>>(c, page(c, accountOf(c).surveys))))
  .post('/api/v2/survey/:id/question/:question/answer/', async (c) => {
    const survey = withId(accountOf(c).surveys, c.req.param('id'));
    const question = withId(survey.questions ?? [], c.req.param('question'));
    const { answer_ids = [], is_skipped = false } = await bodyOf<SurveyAnswer>(c);
    refuseUnknown(answer_ids, question.available_answers);
    // The ids are stored as answers here, but as answer_ids in the first version of the survey.
    // Readers of the two must not be mixed up.
    question.answer_result = { answers: answer_ids, is_skipped };
    return c.json(tell<Survey>(c, survey));
  })
  .get('/api/v1/counselling-feedback/', (c) => {
    const ids = c.req.query();
    personOf(c, ids.customer_id);
    const { questions: results, hasDone } = feedbackOf(accountOf(c).questions, ids);
    return c.json(tell<FeedbackForm>(c, { results, has_done: hasDone, prize_text: feedbackPrize }));
  })
  /** The items are the whole form: a question that they leave out is open again. */
  .post('/api/v1/counselling-feedback/answer/', async (c) => {
    const payload = await payloadOf(c);
    const form = feedbackOf(accountOf(c).questions, payload);
    // Must come before forgetAnswers, or a form that was already submitted would lose its answers.
    refuseDone(form, 'feedback_form_done');
    forgetAnswers(form.questions);
    saveAnswers(form.questions, payload.items);
    // Checked after saving: if a submit is refused as incomplete, the answers just sent stay and
    // hasDone isn't touched.
    if (payload.is_submit) refuseIncomplete(form.questions);
    form.hasDone = Boolean(payload.is_submit);
    return c.json({});
  })
  .get('/api/v1/list-pre-consultation-survey/get-groups-questions/', (c) => {
    const ids = c.req.query();
    const { name } = personOf(c, ids.customer_id);
    const survey = preConsultationOf(accountOf(c).questions, ids);
    return c.json(
      tell<PreConsultationSurvey>(c, { groups: openGroups(survey), has_done: survey.hasDone, customer: { name } }),
    );
  })
  .post('/api/v1/list-pre-consultation-survey/answer/', async (c) => {
    const payload = await payloadOf(c);
    const survey = preConsultationOf(accountOf(c).questions, payload);
    refuseDone(survey, 'pre_consultation_survey_form_done');
    // Questions of all groups can be answered here, open or not. Unlike the feedback form, earlier
    // answers aren't cleared first.
    saveAnswers(
      survey.groups.flatMap((group) => group.questions),
      payload.items,
    );
    return c.json({});
  })
  .post('/api/v1/list-pre-consultation-survey/submit-initial-question/', async (c) => {
    // Saves nothing from the payload; it serves only to find the survey, whose open groups are
    // sent back.
    const survey = preConsultationOf(accountOf(c).questions, await payloadOf(c));
    refuseDone(survey, 'pre_consultation_survey_form_done');
    return c.json({ result: tell<PreConsultationSurvey>(c, { groups: openGroups(survey) }) });
  })
  .post('/api/v1/list-pre-consultation-survey/submit-groups-questions/', async (c) => {
    const payload = await payloadOf(c);
    const survey = preConsultationOf(accountOf(c).questions, payload);
    refuseDone(survey, 'pre_consultation_survey_form_done');
    // Each item stands for the group that holds its question. Answered and skipped both close the
    // group, and if two items name the same group, the later one wins. Unknown questions are
    // passed over.
    for (const { question_id, is_answer = false, is_skip = false } of payload.items ?? []) {
      const group = survey.groups.find((each) => each.questions.some(({ id }) => id === question_id));
      if (group) group.is_answered = is_answer || is_skip;
    }
    // openGroups is called after the loop so that it sees the marks just set. If this throws, the
    // marks stay but the survey isn't done.
    if (payload.is_submit) refuseIncomplete(openGroups(survey).flatMap((group) => group.questions));
    survey.hasDone = Boolean(payload.is_submit);
    return c.json({});
  });
