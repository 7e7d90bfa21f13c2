import { settle, watchClient } from '../../../testing/watchClient';
import type { OnboardingSurvey } from '../../core/content/records';
import type { OpeningOffers } from '../../core/session/records';
import { readOpeningOffer } from './openingOffer';

const SURVEY = '/api/v1/survey/';
const question = { id: 1 };

interface SetState {
  isAsked?: boolean;
  isFinished?: boolean;
}

/** The two replies about the onboarding questions. */
function surveys(mandatory: SetState, optional: SetState, is_enable_onboarding_survey = true): OnboardingSurvey[] {
  const meta = {
    userprofile: {
      has_finished_survey: Boolean(mandatory.isFinished),
      has_finished_optional_survey: Boolean(optional.isFinished),
    },
    configuration: { is_enable_onboarding_survey },
  };
  return [mandatory, optional].map(({ isAsked }) => ({ results: isAsked ? [question] : [], meta }));
}

async function openClient(offers: OpeningOffers | 'refused', sets: OnboardingSurvey[] = []) {
  const { service, signIn, opened } = await watchClient();
  signIn('fresh');
  service.world.rules.push(
    offers === 'refused'
      ? { path: '/api/v1/event-log/', status: 500 }
      : { path: '/api/v1/event-log/', status: 201, body: offers },
    ...sets.map((body) => ({ path: SURVEY, status: 200, body, times: 1 })),
    { path: SURVEY, status: 500 },
  );
  const announced: boolean[] = [];
  const setAsking = jest.fn();
  const show = await readOpeningOffer({
    isWanted: () => true,
    announce: (isShown) => announced.push(isShown),
    setAsking,
  });
  show?.();
  return { opened, announced, setAsking };
}

const all: OpeningOffers = { can_open_voucher_birthday: 7, can_open_survey: true, can_open_q_and_a: true };
const questions: OpeningOffers = { ...all, can_open_voucher_birthday: false };
const asked = { isAsked: true };
const finished = { isFinished: true };

it.each([
  ['nothing when the service refuses', 'refused', [], []],
  ['the announcement alone', { can_open_q_and_a: true }, [], [true]],
  ['no announcement without an offer', {}, [], [false]],
  ['the announcement when both sets are finished', questions, surveys({ ...asked, ...finished }, finished), [true]],
  ['the announcement when the questions are switched off', questions, surveys(asked, asked, false), [true]],
  ['the announcement when no set holds a question', questions, surveys({}, {}), [true]],
  ['the announcement when the first set cannot be read', questions, [], [true]],
  ['the announcement when the second set cannot be read', questions, surveys(asked, {}).slice(0, 1), [true]],
] as const)('opens no screen: %s', async (_, offers, sets, expected) => {
  const { opened, announced } = await openClient(offers, [...sets]);
  expect(opened).toEqual([]);
  expect(announced).toEqual(expected);
});

it('shows a birthday voucher and nothing else', async () => {
  const { opened, announced } = await openClient(all, surveys(asked, asked));
  expect(opened).toEqual([['BirthdayBannerScreen', { can_open_voucher_birthday: 7 }]]);
  expect(announced).toEqual([]);
});

it.each([
  ['mandatory', surveys(asked, asked), {}],
  ['optional, once the others are answered', surveys({ ...asked, ...finished }, asked), { optional: true }],
  ['optional, when there are no others', surveys({}, asked), { optional: true }],
] as const)('asks the questions that are open: %s', async (_, sets, params) => {
  const { opened, announced, setAsking } = await openClient(questions, [...sets]);
  const responseSurvey = sets['optional' in params ? 1 : 0];
  expect(opened).toEqual([['OnBoardingFlowScreen', { responseSurvey, ...params, answer: expect.any(Function) }]]);

  // The announcement waits until the user has answered
  expect(announced).toEqual([]);
  const [[, { answer }]] = opened as [[string, { answer: (isHome: true) => void }]];
  answer(true);
  await settle();
  expect(announced).toEqual([true]);
  expect(setAsking.mock.calls).toEqual([[true], [false]]);
});
