import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { getTestReportDetail } from '../../../core/reports/endpoints';
import type { TestReport } from '../../../core/reports/records';
import { bodyOf } from '../../../core/request/reply';
import TMammoReportDetail from '../breastCancer/TMammoReportDetail';
import GeneDetailScreen from '../variantDetail/GeneDetailScreen';
import VariantDetailScreen from '../variantDetail/VariantDetailScreen';
import CancerReportDetail from './CancerReportDetail';

const pages = { CancerReportDetail, TMammoReportDetail };
const others = { GeneDetailScreen, VariantDetailScreen };

async function open(page: keyof typeof pages, id: number, changes?: Partial<TestReport>) {
  const client = await startClient();
  client.signIn('lab');
  if (changes) {
    const report = bodyOf(await getTestReportDetail(id));
    client.service.world.rules.push({
      path: `/api/v1/test-report/${id}/`,
      status: 200,
      body: { ...report, ...changes },
    });
  }
  return openScreen(client, page, pages[page], { report: { id } }, others);
}

test.each([
  ['CancerReportDetail', 541, 'positive', 'Positive', 'Trần Quốc Bảo'],
  ['CancerReportDetail', 542, 'negative', 'Negative', 'Phạm Mai Chi'],
  ['CancerReportDetail', 543, 'unknown', '?', 'Trịnh Ngọc Ánh'],
  ['TMammoReportDetail', 544, 'positive', 'STK11', 'Lê Hoài An'],
  ['TMammoReportDetail', 545, 'negative', 'RISK OF CANCER', 'Trịnh Thu Vân'],
] as const)('%s of report %i says %s, and about whom', async (page, id, verdict, words, person) => {
  await open(page, id);
  await screen.findByTestId(`verdict-${verdict}`);
  screen.getByText(person);
  expect((await screen.findAllByText(words)).length).toBeGreaterThan(0);
  for (const other of ['positive', 'negative', 'unknown'].filter((name) => name !== verdict)) {
    expect(screen.queryByTestId(`verdict-${other}`)).toBeNull();
  }
});

test('a likely pathogenic variant alone is a positive result, and the list comes back after it', async () => {
  const likely = { gene: { code: 'CHEK2' }, status: -2, variant_value: 'C/T' };
  const page = await open('CancerReportDetail', 541, {
    rsc_pathogenic_variants_count: 0,
    rsc_likely_pathogenic_variants_count: 1,
    rsc_detail_items: [likely],
  });
  await screen.findByTestId('verdict-positive');
  fireEvent.press(await screen.findByTestId('band-pathogenic'));
  await screen.findByText('1 Likely Pathogenic Variant');
  fireEvent.press(screen.getByTestId('variant-0'));
  await waitFor(() => expect(page.route()?.name).toBe('VariantDetailScreen'));
  await waitFor(() => expect(screen.queryByTestId('variant-list')).not.toBeOnTheScreen());
  act(() => NavigationHelper.goBack());
  await screen.findByTestId('variant-list');
});

test('the banner counts and names likely variants, too, and one meaning is enough for the way to all', async () => {
  const variant = (code: string, status: number, variant_interpretation?: string) => ({
    gene: { code },
    status,
    variant_interpretation,
  });
  await open('CancerReportDetail', 541, {
    rsc_pathogenic_variants_count: 2,
    rsc_likely_pathogenic_variants_count: 1,
    rsc_detail_items: [variant('BRCA1', -3), variant('BRCA1', -3, '<p>Known since 2002</p>'), variant('STK11', -2)],
  });
  await screen.findByText(/^3 pathogenic or likely pathogenic variants found in 2 genes:$/);
  screen.getByText('STK11');
  await screen.findByText('Known since 2002');
});

test('variants that are counted but not listed are told without their genes', async () => {
  await open('CancerReportDetail', 541, {
    rsc_pathogenic_variants_count: 2,
    rsc_likely_pathogenic_variants_count: 0,
    rsc_detail_items: [],
  });
  await screen.findByTestId('verdict-positive');
  expect(screen.queryByText(/found in/)).toBeNull();
});

test('a variant of the middle class is called normal, not harmful', async () => {
  await open('CancerReportDetail', 544);
  fireEvent.press(await screen.findByTestId('band-normal'));
  fireEvent.press(await screen.findByTestId('variant-0'));
  await screen.findByText(/^Normal risk/);
  expect(screen.queryByText(/^Harmful\./)).toBeNull();
});

test('a report that never arrived has no verdict', async () => {
  const client = await startClient();
  client.signIn('lab');
  const { rules } = client.service.world;
  rules.push({ path: '/api/v1/test-report/', status: 200, body: [] });
  openScreen(client, 'CancerReportDetail', CancerReportDetail, { report: { id: 541 } });
  fireEvent.press(await screen.findByTestId('try-again'));
  expect(screen.queryByTestId(/^verdict/)).toBeNull();
  rules.length = 0;
  fireEvent.press(await screen.findByTestId('try-again'));
  await screen.findByTestId('verdict-positive');
});
