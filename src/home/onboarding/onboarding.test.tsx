import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { getSurveyQuestionOnBoarding } from '../../core/content/endpoints';
import type { OnboardingQuestion } from '../../core/content/records';
import { actionClearData } from '../../core/store/sharedActions';
import { dismissPopup } from '../../foundation/popup';
import { pressBack } from '../../platform/back/listeners';
import OnBoardingFlowScreen from './OnBoardingFlowScreen';
import { skippedAnswers } from './onboardingRules';

const ANSWER = '/api/v1/survey/answer/';
const FINISH = '/api/v1/survey/finish/';

describe('whoever leaves early', () => {
  const [open, saved] = [null, { answer_ids: [1] }];
  const post = (question_id: number, answer_ids: number[], is_skipped = true) => ({
    form: 'onboarding',
    question_id,
    answer: { answer_ids, is_skipped },
  });

  it.each([
    ['on the first of three pages', [open, open, open], 0, { 1: [7] }, [post(1, [7]), post(3, [])]],
    ['on the last page', [saved, open], 1, {}, [post(2, [])]],
    ['after a look back at an answer', [saved, open, open], 0, {}, [post(3, [])]],
    ['after a change of an answer', [saved, saved], 0, { 1: [7] }, [post(1, [7], false)]],
    ['with the same answer ticked again', [saved, saved], 1, { 2: [1] }, []],
    ['with something ticked on a later page', [saved, open, open], 0, { 2: [7] }, [post(2, [7]), post(3, [])]],
  ])('%s', (_, results, position, choices, posts) => {
    const questions = results.map((answer_result, index) => ({ id: index + 1, answer_type: 2, answer_result }));
    expect(skippedAnswers({ questions, position, choices, isOptional: false })).toMatchObject(posts);
  });
});

async function open(type: number, change: (questions: OnboardingQuestion[]) => void = () => undefined) {
  const client = await startClient();
  client.signIn('newcomer');
  const { world } = client.service;
  const responseSurvey = (await getSurveyQuestionOnBoarding(type))?.data;
  change(responseSurvey?.results ?? []);
  const answer = jest.fn();
  const { isOpen } = openScreen(client, 'OnBoardingFlowScreen', OnBoardingFlowScreen, {
    responseSurvey,
    optional: type === 2,
    answer,
  });
  const sent = (path: string) => world.requests.filter((request) => request.path === path).map(({ body }) => body);
  stores.push(client.store);
  return { world, answer, isOpen, sent };
}

const stores: Awaited<ReturnType<typeof startClient>>['store'][] = [];
afterEach(() =>
  act(() => {
    dismissPopup();
    for (const store of stores.splice(0)) store.dispatch(actionClearData());
  }),
);

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const skipTo = (count: number) => (questions: OnboardingQuestion[]) => {
  for (const question of questions.slice(0, count)) question.answer_result = { answer_ids: [] };
};

it('opens where it was left, with nothing ticked', async () => {
  await open(1, skipTo(3));
  expect(screen.getByText('Have you had a genetic test before?')).toBeVisible();
  expect(screen.getByTestId('next')).toBeDisabled();
});

it('invites to the questions that not everybody is asked, and stays when Back is pressed', async () => {
  const { isOpen, answer, sent } = await open(2);
  act(() => void pressBack());
  expect(screen.getByTestId('invitation')).toBeOnTheScreen();
  press('accept');
  act(() => void pressBack());
  expect(isOpen()).toBe(true);
  expect(answer).not.toHaveBeenCalled();
  expect(sent(FINISH)).toEqual([]);
});

it('"Take me home" ends both sets, once', async () => {
  const { isOpen, answer, sent } = await open(2);
  const button = screen.getByTestId('take-homepage');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(isOpen()).toBe(false);
  await waitFor(() => expect(sent(FINISH)).toEqual([{ question_type: 1 }, { question_type: 2 }]));
  expect(answer).toHaveBeenCalledTimes(1);
});

it('the last answer leads home when no further questions exist; without a reply it can be given again', async () => {
  const { world, isOpen, answer, sent } = await open(1, skipTo(2));
  const QUESTIONS = '/api/v1/survey/';
  // The answer's own path begins in the same way
  world.rules.push({ path: ANSWER, method: 'POST', status: 200, body: {} });
  world.rules.push({ path: QUESTIONS, status: 500, times: 1 }, { path: QUESTIONS, status: 200, body: { results: [] } });
  press('answer-3030');
  press('next');
  await waitFor(() => expect(sent(QUESTIONS)).toHaveLength(2));
  await waitFor(() => expect(screen.queryByTestId('loading-component')).not.toBeOnTheScreen());
  expect(screen.getByText('An error occurred')).toBeOnTheScreen();
  expect(isOpen()).toBe(true);
  act(dismissPopup);
  press('next');
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(answer).toHaveBeenCalledTimes(1);
  expect(sent(FINISH)).toEqual([]);
});

it('a reply without questions turns the page all the same', async () => {
  const { world } = await open(1);
  world.rules.push({ path: ANSWER, status: 200, body: {} });
  press('answer-3010');
  press('next');
  expect(await screen.findByText('Whom would you like to have tested?')).toBeVisible();
  press('back');
  expect(screen.getByTestId('answer-3010')).toBeChecked();
});

it('without any question there is a way home', async () => {
  const { isOpen } = await open(1, (questions) => questions.splice(0));
  press('back-to-homepage');
  expect(isOpen()).toBe(false);
});
