import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import type { FeedbackAnswerEntry } from '../../core/answers/records';
import { getFeedbackQuestions, getGroupsQuestionsSurvey } from '../../core/content/endpoints';
import type { FeedbackPayload, FeedbackQuestion } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { FeedbackParams } from '../../core/navigation/params/home';
import { actionClearData } from '../../core/store/sharedActions';
import { dismissPopup } from '../../foundation/popup';
import { checkRequireAnswers, getDependedQuestion, rate, toggle, write, writeSubAnswer } from './answerRules';
import FeedbackScreen from './FeedbackScreen';

const FEEDBACK = '/api/v1/counselling-feedback/answer/';
const SURVEY = '/api/v1/list-pre-consultation-survey/';
const APPOINTMENT = 5;

const answered = (question_id: number, ...answers: [number, string?][]): FeedbackAnswerEntry => ({
  question_id,
  customerAnswers: answers.map(([answer_id, answer_text = '']) => ({ answer_id, answer_text })),
});

describe('an answer list', () => {
  const question: FeedbackQuestion = {
    id: 1,
    available_answers: [
      { id: 10, depended_questions: [{ id: 5 }] },
      { id: 11 },
      { id: 12, depended_questions: [{ id: 6 }] },
    ],
  };
  const before = [answered(2, [20]), answered(1, [10, 'Why'], [11])];

  it.each([
    ['a value replaces the one before', rate(question, 12), [answered(2, [20]), answered(1, [12])]],
    ['a tick comes last', toggle(question, 12), [answered(2, [20]), answered(1, [10, 'Why'], [11], [12])]],
    ['a tick taken back takes its text along', toggle(question, 10), [answered(2, [20]), answered(1, [11])]],
    [
      'a text under a tick moves it to the end',
      writeSubAnswer(question, 10, 'So'),
      [answered(2, [20]), answered(1, [11], [10, 'So'])],
    ],
    [
      'a text belongs to the first option',
      write({ id: 3, available_answers: [{ id: 30 }] }, 'Tea'),
      [...before, answered(3, [30, 'Tea'])],
    ],
    ['a text that is too long changes nothing', write(question, 'x'.repeat(501)), before],
  ])('%s', (_, change, after) => {
    expect(change(before)).toEqual(after);
  });

  it('shows the question that follows from the last ticked option', () => {
    expect(getDependedQuestion([answered(1, [12], [10])], question)?.id).toBe(6);
    expect(getDependedQuestion([answered(1, [11])], question)).toBeUndefined();
  });

  it.each([
    ['an option without a text', { answer_type: 2 }, [answered(1, [10])], true],
    ['every tick taken back', { answer_type: 2 }, [answered(1)], false],
    ['an emptied text', { answer_type: 3 }, [answered(1, [10, ''])], false],
    ['nothing where nothing is needed', { answer_type: 3, is_required: false }, [], true],
  ])('%s (%j, %j): complete is %s', (_, kind, answers, isComplete) => {
    expect(checkRequireAnswers(answers, [{ id: 1, is_required: true, ...kind }])).toBe(isComplete);
  });
});

const stores: Awaited<ReturnType<typeof startClient>>['store'][] = [];
afterEach(() =>
  act(() => {
    dismissPopup();
    for (const store of stores.splice(0)) store.dispatch(actionClearData());
  }),
);

async function start() {
  const client = await startClient();
  const customer_id = client.signIn('full').people[0]?.id ?? 0;
  const { world } = client.service;
  stores.push(client.store);
  const open = (params: Partial<FeedbackParams>) =>
    openScreen(client, 'FeedbackScreen', FeedbackScreen, { customer_id, appointment_id: APPOINTMENT, ...params });
  const items = (path: string) =>
    world.requests
      .filter((request) => request.path === path && request.status === 200)
      .map(({ body }) => (body as { items: object[] }).items);
  return { world, customer_id, open, items };
}

async function openFeedback() {
  const client = await start();
  const form = (await getFeedbackQuestions(client.customer_id, APPOINTMENT))?.data;
  return { ...client, ...client.open({ data: form?.results }) };
}

async function openSurvey(change: Partial<FeedbackParams> = {}) {
  const client = await start();
  const ids = { customer_id: client.customer_id, appointment_id: APPOINTMENT };
  const groupsQuest = (await getGroupsQuestionsSurvey(ids))?.data.groups;
  return { ...client, ...client.open({ isPreConsultation: true, groupsQuest, initialIndex: -1, ...change }) };
}

const hasLoaded = () => waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);

describe('feedback', () => {
  it('keeps both of two quick taps', async () => {
    const { items } = await openFeedback();
    const [first, second] = [screen.getByTestId('answer-71200'), screen.getByTestId('answer-71201')];
    act(() => {
      fireEvent.press(first);
      fireEvent.press(second);
    });
    await waitFor(
      () =>
        expect(items(FEEDBACK)).toEqual([
          [{ question_id: 712, answers: answered(712, [71200], [71201]).customerAnswers }],
        ]),
      { timeout: 3000 },
    );
  });

  it('keeps the reason of a low value while a higher one is chosen', async () => {
    await openFeedback();
    press('answer-71102');
    type('text-761', 'Too short');
    press('answer-71109');
    expect(screen.queryByTestId('text-761')).toBeNull();
    press('answer-71103');
    expect(screen.getByTestId('text-761').props.value).toBe('Too short');
  });

  it.each([
    [
      'was sent from elsewhere',
      { status: 400, body: { message: 'Already sent', errors_detail: { code: 'feedback_form_done' } } },
      'Already sent',
    ],
    ['is answered in an unknown way', { status: 302 }, /Your feedback could not be sent/],
  ])('a form that %s stays open after Submit', async (_, reply, text) => {
    const { world } = await openFeedback();
    press('answer-71109');
    press('answer-71200');
    world.rules.push({ path: FEEDBACK, ...reply });
    press('submit');
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(screen.queryByTestId('form-finished')).toBeNull();
    await hasLoaded();
  });

  it('ends with thanks when the answer to "Submit" got lost', async () => {
    const { world } = await openFeedback();
    press('answer-71109');
    press('answer-71200');
    await waitFor(() => expect(world.requests.some(({ path }) => path === FEEDBACK)).toBe(true), { timeout: 3000 });
    await hasLoaded();
    world.rules.push({ path: FEEDBACK, losesAnswer: true });
    press('submit');
    expect(await screen.findByTestId('form-finished')).toBeVisible();
  });

  it('ends by itself when a save learns that the form was sent from elsewhere', async () => {
    const { world } = await openFeedback();
    world.rules.push({ path: FEEDBACK, status: 400, body: { errors_detail: { code: 'feedback_form_done' } } });
    press('answer-71109');
    expect(await screen.findByTestId('form-finished', {}, { timeout: 3000 })).toBeVisible();
  });

  it('on another consultation, asked for meanwhile, mixes no answers', async () => {
    const { world, customer_id } = await openFeedback();
    const data = (await getFeedbackQuestions(customer_id, 6))?.data.results;
    press('answer-71109');
    act(() => NavigationHelper.navigate('FeedbackScreen', { customer_id, appointment_id: 6, data }));
    press('answer-71101');
    const sent = () =>
      world.requests
        .filter(({ path }) => path === FEEDBACK)
        .map(({ body }) => body as FeedbackPayload)
        .map(({ appointment_id, items }) => [appointment_id, items[0]?.answers?.[0]?.answer_id]);
    await waitFor(
      () =>
        expect(sent()).toEqual([
          [APPOINTMENT, 71109],
          [6, 71101],
        ]),
      { timeout: 3000 },
    );
  });

  it('without questions shows the way home', async () => {
    const { open } = await start();
    const { isOpen } = open({ data: [] });
    press('back-to-homepage');
    expect(isOpen()).toBe(false);
  });
});

describe('the survey before a consultation', () => {
  it('ends at the first question when its answer asks for nothing more', async () => {
    const { world, items } = await openSurvey();
    const submit = `${SURVEY}submit-groups-questions/`;
    world.rules.push({ path: `${SURVEY}submit-initial-question/`, status: 200, body: { result: { groups: [{}] } } });
    world.rules.push({ path: submit, status: 200 });
    press('next');
    await hasLoaded();
    expect(items(submit)).toEqual([]);
    press('answer-72102');
    press('next');
    expect(await screen.findByTestId('form-finished')).toBeVisible();
    expect(items(submit)).toEqual([[{ question_id: 721, is_skip: false, is_answer: true }]]);
    await hasLoaded();
  });

  it('turns to the first group that lacks an answer before all is sent', async () => {
    const group = (id: number, isAnswered: boolean) => ({
      label: `Group ${id}`,
      questions: [
        {
          id,
          type: 1,
          answer_type: 2,
          is_required: true,
          content: `Question ${id}`,
          available_answers: [{ id: id * 10, answer: 'Yes' }],
          customer_answers: isAnswered ? [{ answer_id: id * 10 }] : [],
        },
      ],
    });
    const groupsQuest = [group(1, true), group(2, false), group(3, true)];
    const { world } = await openSurvey({ groupsQuest, initialIndex: 2 });
    press('next');
    expect(await screen.findByText('Group 2')).toBeVisible();
    expect(screen.getByText('This field is required.')).toBeVisible();
    expect(screen.getByTestId('next')).toBeDisabled();
    expect(world.requests.filter(({ path }) => path.endsWith('submit-groups-questions/'))).toEqual([]);
    await hasLoaded();
  });

  it.each([
    ['no groups', [], true],
    ['a group with an empty list', [{ questions: [] }], true],
    ['a group without a list', [{ label: 'Later' }], false],
  ])('%s %j: told that there are no questions is %s', async (_, groupsQuest, isTold) => {
    await openSurvey({ groupsQuest });
    expect(screen.queryByTestId('no-questions') !== null).toBe(isTold);
  });
});
