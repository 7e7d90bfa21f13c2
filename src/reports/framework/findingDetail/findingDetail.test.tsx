/*
 * Opens the whole screen against a simulated service and checks what a reader would see. The
 * function open signs in, adds the rules with which a test overrides answers, and then shows the
 * screen for a woman and product 4. What differs between tests is the list item, above all whether
 * it carries has_mutation, and the answers for detail and template. Several tests look for a text
 * that must be absent, after waiting for one that proves the page is loaded.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import type { HealthTestItem } from '../../../core/reports/records';
import CancerHealthCareDetail from './CancerHealthCareDetail';

/**
 * It has no has_mutation: tests that need a known result add it, and the others make the screen
 * ask for it.
 */
const breast = { id: 50211, category: { name: 'Breast cancer', score_mapper_id: 'BREAST' } };
const GOOD = /DID NOT DETECT/;

/**
 * The rules have to be in place before the screen opens, as it starts asking at once. The world is
 * handed back so that a test can look at the requests made.
 */
async function open(item: HealthTestItem, ...rules: object[]) {
  const client = await startClient();
  client.signIn('lab');
  client.service.world.rules.push(...(rules as []));
  // Sex 2 with product 4 makes BREAST a womansBreast, the kind with fixed risks and texts from the
  // template.
  const customer = { id: 9901, gender: 2, ethnicity_type: 1 };
  openScreen(client, 'CancerHealthCareDetail', CancerHealthCareDetail, {
    item,
    customer,
    id: 502,
    section_id: 5021,
    testReportsID: 4,
  });
  return client.service.world;
}

// The bar of 53.7 is drawn just for a found BRCA1, so this also shows that the served detail marks
// that gene as mutated.
it('tells what was found, how the risk compares, and the next steps', async () => {
  await open({ ...breast, has_mutation: true });
  expect(await screen.findByText('STK11')).toBeTruthy();
  expect(screen.getByText('53.7%')).toBeTruthy();
  expect(screen.getByText('YOUR NEXT STEPS')).toBeTruthy();
  expect(screen.queryByText(GOOD)).toBeNull();
});

it('asks before it says anything of a finding that the list doesn’t know', async () => {
  await open(breast);
  expect(await screen.findByText('STK11')).toBeTruthy();
  expect(screen.queryByText(GOOD)).toBeNull();
});

// The item lacks a result and the detail given here has no genes, so ALDH2 can come from the
// template alone.
it('asks for the result of flushing, which the texts don’t know', async () => {
  const flush = { id: 7, category: { name: 'Flushing', score_mapper_id: 'AsianFlush' } };
  const path = '/api/v1/test-report/502/';
  await open(flush, { path, status: 200, body: { id: 7, has_mutation: true } });
  expect(await screen.findByText('ALDH2')).toBeTruthy();
  expect(screen.queryByText('Result not available')).toBeNull();
});

/**
 * Joined by a comma and a space, exactly as GeneNames receives the names; the last test of the
 * table below looks for this string as a whole.
 */
const OTHERS = 'BRCA2, PALB2, TP53, PTEN, CDH1, ATM, CHEK2';
/**
 * Without a second argument has_mutation is undefined, which stands for a gene whose result isn't
 * known.
 */
const gene = (code: string, has_mutation?: boolean) => ({ gene: { code }, has_mutation });
const clear = OTHERS.split(', ').map((code) => gene(code, false));
const brca1 = gene('BRCA1', true);

// Just the first case has a result for each gene the template names, STK11 among them. With STK11
// left out, the seven clear genes are still known, yet none may be named. The heading awaited in
// each case shows that the rest of the page is drawn regardless.
it.each([
  ['whole', [brca1, gene('STK11', true), ...clear], true],
  ['without the result of one', [brca1, gene('STK11'), ...clear], false],
  ['without one gene', [brca1, ...clear], false],
  ['with the first alone', [brca1], false],
  ['without names', [{ has_mutation: true }, ...clear], false],
  ['without genes', undefined, false],
])('names other genes as harmless only where the detail tells of all: %s', async (_, gene_items, isNamed) => {
  const body = { id: breast.id, has_mutation: true, gene_items };
  await open({ ...breast, has_mutation: true }, { path: '/api/v1/test-report/502/', status: 200, body });
  expect(await screen.findByText('WHAT CAN I DO?')).toBeTruthy();
  expect(screen.queryAllByText(/showed no harmful variant/)).toHaveLength(isNamed ? 1 : 0);
  expect(screen.queryAllByText(OTHERS)).toHaveLength(isNamed ? 1 : 0);
});

// PALB2 is the one mutated gene, so the average of 12.9 gets its bar and the bar for carriers of
// BRCA1 does not.
it('takes a detail that doesn’t repeat its id, and shows the risk with BRCA1 to its carriers alone', async () => {
  const gene_items = [{ has_mutation: true, gene: { code: 'PALB2', result: 'Found' } }];
  const path = '/api/v1/test-report/502/';
  await open({ ...breast, has_mutation: true }, { path, status: 200, body: { gene_items } });
  expect(await screen.findByText('PALB2')).toBeTruthy();
  expect(screen.getByText('12.9%')).toBeTruthy();
  expect(screen.queryByText('53.7%')).toBeNull();
});

// A 404 for the texts counts as having none, not as a failure, which is why no offer to try again
// may appear.
it('shows what is known where the service has no texts, without headings over nothing', async () => {
  const path = '/api/v1/report-overview-templates/';
  await open({ ...breast, has_mutation: false }, { path, status: 404 });
  expect(await screen.findByText(GOOD)).toBeTruthy();
  expect(screen.queryByTestId('try-again')).toBeNull();
  expect(screen.queryByText('GENES ANALYZED')).toBeNull();
});

// The title of the factors is in English but its one entry is in Vietnamese, so the part has no
// paragraphs and its title must go too. BRCA2 is mutated in the template alone; the table must
// show STK11 from the detail.
it('shows neither headings over texts of another language nor the genes of a template as the person’s own', async () => {
  const content = {
    GENES_MUTATION: { LIST_GENE: [{ has_mutation: true, gene: { code: 'BRCA2', result: 'Found' } }] },
    FACTORS_INCREASE_TITLE_EN: 'WHAT ELSE PLAYS A PART',
    LIST_FACTOR_INCREASE_MUTATION: [{ TITLE_VN: 'Tuổi', CONTENT_VN: '<p>Trên 45</p>' }],
    SIGNS_SYMPTOMS_EN: '<p>A lump</p>',
  };
  await open(
    { ...breast, has_mutation: true },
    { path: '/api/v1/report-overview-templates/', status: 200, body: { content } },
  );
  expect(await screen.findByText('STK11')).toBeTruthy();
  expect(screen.getByText('A lump')).toBeTruthy();
  expect(screen.queryByText('BRCA2')).toBeNull();
  expect(screen.queryByText('WHAT ELSE PLAYS A PART')).toBeNull();
});

// The rule fails once, so the second request gets the usual answer. Hidden elements are included
// in the search to catch a wrong statement behind the message as well. The message is closed
// before trying again.
it('asks again after a failure, and never says that nothing was found', async () => {
  await open(breast, { path: '/api/v1/test-report/502/', status: 500, times: 1, body: { message: 'Busy' } });
  expect(await screen.findByText('Busy')).toBeTruthy();
  expect(screen.queryByText('Result not available', { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByText(GOOD, { includeHiddenElements: true })).toBeNull();
  fireEvent.press(screen.getByText('OK'));
  fireEvent.press(await screen.findByTestId('try-again'));
  expect(await screen.findByText('STK11')).toBeTruthy();
});

// Without a limit on its times the rule keeps failing, so the heading must come from the template.
// Hidden elements are included because a message may cover the page.
it('has the texts for a finding whose detail can’t be had', async () => {
  await open({ ...breast, has_mutation: true }, { path: '/api/v1/test-report/502/', status: 500 });
  expect(await screen.findByText('WHAT CAN I DO?', { includeHiddenElements: true })).toBeTruthy();
});

// The false in the list item settles the finding, so the recorded requests must hold none for the
// item's detail.
it('needs no detail where nothing was found', async () => {
  const world = await open({ ...breast, has_mutation: false });
  expect(await screen.findByText(GOOD)).toBeTruthy();
  expect(world.requests.some(({ path }) => path.includes('health-test-item'))).toBe(false);
});
