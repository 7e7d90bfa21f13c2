import type { Page } from '@playwright/test';
import type { World } from '../service/world';
import { expectAccessible } from './accessible';
import { expect, test } from './client';
import { enterAccount, untilStored } from './steps';

const FEEDBACK = '/api/v1/counselling-feedback/answer/';
const SURVEY = '/api/v1/list-pre-consultation-survey/';

const busy = { status: 500, body: { message: 'The service is busy.' } };

interface Item {
  question_id: number;
  answers?: { answer_id: number; answer_text: string }[];
}

/** What the service has accepted below a path, in the order in which it came. */
const arrived = <Body>(world: World, path: string): Body[] =>
  world.requests
    .filter((request) => request.method === 'POST' && request.path.startsWith(path) && request.status === 200)
    .map(({ body }) => body as Body);

const lastItems = (world: World, path: string) => arrived<{ items: Item[] }>(world, path).at(-1)?.items;

const answer = (page: Page, id: number) => page.getByTestId(`answer-${id}`);
const next = (page: Page) => page.getByTestId('next');

async function closeAlert(page: Page, text: string): Promise<void> {
  await expect(page.getByRole('alertdialog')).toContainText(text);
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
}

/** A link to one of the two forms around a consultation. */
function formLink({ address, world }: { address: string; world: World }, action_type: number): string {
  const account = world.find('full');
  const ids = `customer_id=${account?.people[0]?.id}&appointment_id=5&main_user_id=${account?.profile.id}`;
  return `${address}/?action_type=${action_type}&${ids}`;
}

test.describe('the first questions to a new customer', () => {
  const ANSWER = '/api/v1/survey/answer/';

  test('arrive one by one from a slow and failing service, and lead home', async ({ page, service }) => {
    const { address, world } = service;
    world.rules.push({ path: ANSWER, ...busy, times: 1 }, { path: ANSWER, delay: 400 });
    await enterAccount(page, address, 'newcomer');
    await expect(next(page)).toBeDisabled();
    await expectAccessible(page);
    await answer(page, 3011).click();
    await next(page).click();
    await closeAlert(page, 'The service is busy.');
    await expect(answer(page, 3011)).toBeChecked();

    await next(page).dblclick();
    await answer(page, 3020).click();
    await answer(page, 3022).click();
    // Not sent yet: it is still there after a look back
    await page.getByTestId('back').click();
    await expect(answer(page, 3011)).toBeChecked();
    await next(page).click();
    await expect(answer(page, 3022)).toBeChecked();
    await next(page).click();
    await answer(page, 3030).click();
    await next(page).click();

    await expectAccessible(page);
    await page.getByTestId('accept').click();
    await answer(page, 3115).click();
    await next(page).click();
    await answer(page, 3121).click();
    await next(page).click();
    await expect(page.getByRole('tablist')).toBeVisible();
    expect(arrived(world, ANSWER)).toEqual(
      [
        [301, 3011],
        [301, 3011],
        [302, 3020, 3022],
        [303, 3030],
        [311, 3115],
        [312, 3121],
      ].map(([question_id, ...answer_ids]) => ({ question_id, answer_ids, is_skipped: false })),
    );
    expect(arrived(world, '/api/v1/survey/finish/')).toEqual([]);
  });

  test('left early, bring what was ticked as soon as the service is there again', async ({ page, service }) => {
    const { address, world } = service;
    await enterAccount(page, address, 'newcomer');
    await answer(page, 3012).click();
    world.rules.push({ path: ANSWER, ...busy });
    await page.getByTestId('skip').click();
    await expect(page.getByRole('tablist')).toBeVisible();
    await expect.poll(() => arrived(world, '/api/v1/survey/finish/')).toHaveLength(2);

    world.rules = [];
    await untilStored(page, /3012/);
    await page.reload();
    await expect
      .poll(() => arrived(world, ANSWER))
      .toContainEqual({ question_id: 301, answer_ids: [3012], is_skipped: true });
  });
});

test('a survey keeps each answer, also one that fails to arrive at first', async ({ page, service }) => {
  const { address, world } = service;
  const path = '/api/v2/survey/41/question/';
  await enterAccount(page, address, 'full');
  await page.getByText('Enter survey').click();
  world.rules.push({ path, ...busy, times: 1 }, { path, delay: 400 });
  await answer(page, 4111).click();
  await closeAlert(page, 'The service is busy.');
  await expect(answer(page, 4111)).toBeChecked();
  await answer(page, 4112).click();

  await answer(page, 4120).click();
  await page.getByTestId('open-picker').click();
  await expectAccessible(page);
  await page.getByTestId('question-3').click();
  await answer(page, 4131).click();
  // The first question without an answer, as it was left
  await expect(answer(page, 4120)).toBeChecked();
  await page.getByTestId('submit').click();
  await page.getByTestId('submit').click();
  await expect(page.getByText('Thank you for completing “Your habits”')).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('edit-answers').click();
  await page.getByTestId('question-2').click();
  await answer(page, 4122).click();
  await page.getByTestId('submit').click();
  await page.getByTestId('survey-finished').getByTestId('back-to-homepage').click();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(world.find('full')?.surveys[0]?.questions?.map(({ answer_result }) => answer_result)).toEqual([
    { answers: [4112], is_skipped: false },
    { answers: [4120, 4122], is_skipped: false },
    { answers: [4131], is_skipped: false },
    { answers: [], is_skipped: true },
  ]);
});

test.describe('feedback on a consultation', () => {
  test('is sent with what was typed a moment before', async ({ page, service }) => {
    const { world } = service;
    await enterAccount(page, formLink(service, 9), 'full');
    await expect(page.getByTestId('submit')).toBeDisabled();
    world.rules.push({ path: FEEDBACK, delay: 300 });
    await answer(page, 71103).click();
    await page.getByTestId('text-761').fill('Time');
    await answer(page, 71203).click();
    await page.getByTestId('text-71203').fill('The tea');
    await page.getByTestId('submit').click();
    await expect(page.getByText('A voucher for your next test is on its way to you.')).toBeVisible();
    await expectAccessible(page);
    expect(lastItems(world, FEEDBACK)).toEqual([
      { question_id: 761, answers: [{ answer_id: 76100, answer_text: 'Time' }] },
      { question_id: 711, answers: [{ answer_id: 71103, answer_text: '' }] },
      { question_id: 712, answers: [{ answer_id: 71203, answer_text: 'The tea' }] },
    ]);
    await page.getByTestId('back-to-homepage').click();
    await expect(page.getByRole('tablist')).toBeVisible();
  });

  test('survives a reload, and a service that is away', async ({ page, service }) => {
    const { world } = service;
    const text = page.getByTestId('text-713');
    const items = (answer_text: string) => [{ question_id: 713, answers: [{ answer_id: 71300, answer_text }] }];
    await enterAccount(page, formLink(service, 9), 'full');
    await text.fill('More pictures');
    await page.reload();
    await expect.poll(() => lastItems(world, FEEDBACK)).toEqual(items('More pictures'));

    world.rules.push({ path: FEEDBACK, ...busy });
    await page.goto(formLink(service, 9));
    await expect(text).toHaveValue('More pictures');
    await text.fill('More pictures, please');
    await closeAlert(page, 'The service is busy.');
    await page.getByTestId('go-home').click();
    await closeAlert(page, 'The service is busy.');

    // Nobody opens the form again
    await page.goto(service.address);
    world.rules = [];
    await page.reload();
    await expect.poll(() => lastItems(world, FEEDBACK)).toEqual(items('More pictures, please'));
  });
});

test.describe('the survey before a consultation', () => {
  const chosen = (question_id: number, ...ids: number[]) => ({
    question_id,
    answers: ids.map((answer_id) => ({ answer_id, answer_text: '' })),
  });

  test('waits for each answer before it goes on', async ({ page, service }) => {
    const { world } = service;
    await enterAccount(page, formLink(service, 20), 'full');
    world.rules.push({ path: `${SURVEY}answer/`, ...busy, times: 1 }, { path: `${SURVEY}answer/`, delay: 400 });
    // The service adds a group for this answer, so it has to be there first
    await answer(page, 72101).click();
    await next(page).click();
    await closeAlert(page, 'The service is busy.');
    await next(page).click();

    await expect(page.getByText('Your everyday life')).toBeVisible();
    await answer(page, 74102).click();
    await answer(page, 74200).click();
    await answer(page, 74201).click();
    await next(page).click();
    await expect(page.getByText('Your progress: 67%')).toBeVisible();
    await expectAccessible(page);

    // Back, while the service tells nothing: what was answered stays
    world.rules.push({ path: `${SURVEY}get-groups-questions/`, ...busy });
    await page.getByTestId('text-751').fill('Coffee?');
    await page.getByTestId('back').click();
    await expect(answer(page, 74201)).toBeChecked();
    await answer(page, 74201).click();
    await next(page).click();
    await expect(page.getByTestId('text-751')).toHaveValue('Coffee?');
    await next(page).click();
    await expect(page.getByTestId('form-finished')).toBeVisible();

    const [survey] = world.find('full')?.questions.preConsultation.values() ?? [];
    const stored = survey?.groups.flatMap(({ questions }) => questions) ?? [];
    expect(survey?.hasDone).toBe(true);
    expect(stored.filter(({ customer_answers }) => customer_answers?.length)).toMatchObject([
      { id: 721, customer_answers: [{ answer_id: 72101 }] },
      { id: 741, customer_answers: [{ answer_id: 74102 }] },
      { id: 742, customer_answers: [{ answer_id: 74200 }] },
      { id: 751, customer_answers: [{ answer_text: 'Coffee?' }] },
    ]);
  });

  test('left with Skip, brings its answers when the service is there again', async ({ page, service }) => {
    const { world } = service;
    await enterAccount(page, formLink(service, 20), 'full');
    world.rules.push({ path: `${SURVEY}answer/`, ...busy });
    const tabs = page.getByRole('tablist');
    // A refusal that comes sooner would stand in the way of "Skip"
    await page.route(`**${SURVEY}answer/`, async (route) => {
      await tabs.waitFor();
      await route.continue();
    });
    await answer(page, 72100).click();
    await page.getByTestId('skip').click();
    await expect(tabs).toBeVisible();
    await closeAlert(page, 'The service is busy.');
    await page.unrouteAll();
    world.rules = [];
    await page.goto(formLink(service, 20));
    await expect(page.getByText('Your family’s health')).toBeVisible();
    await page.getByTestId('back').click();
    await expect(answer(page, 72100)).toBeChecked();
    expect(lastItems(world, `${SURVEY}answer/`)).toEqual([chosen(721, 72100)]);
  });
});
