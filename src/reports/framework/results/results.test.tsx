/*
 * Checks what a part of a report draws for its findings and scored results, and which presses are
 * logged. Two tests draw `SectionResults` in an opened screen by way of `show`; the last draws
 * `ReportDetailItem` alone, with mocks for opening and logging.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import type { HealthTestItem, TestItem, TestSection } from '../../../core/reports/records';
import { provideLogEvent } from '../../../foundation/logEvent';
import { Colors } from '../../../foundation/theme/Colors';
import ReportDetailItem from './ReportDetailItem';
import SectionResults from './SectionResults';

const customer = { gender: 1 };
const anchor = () => () => undefined;

/**
 * `openScreen` takes a component and not an element, so `Page` reads its props from here. `show`
 * must fill it before the screen opens, or there would be no section to draw.
 */
let shown: Pick<Parameters<typeof SectionResults>[0], 'report' | 'section' | 'reportClass'>;
const Page = () => <SectionResults {...shown} anchor={anchor} />;

async function show(section: TestSection, reportClass: number, product: number) {
  shown = { report: { id: 9, customer, service: { score_mapper_id: product } }, section, reportClass };
  return openScreen(await startClient(), 'ReportDetailScreen', Page, { id: 9 });
}

/**
 * Without `has_mutation` the finding has no verdict. The code doubles as name, so that a card can
 * be found by it, and the risk is the male one to suit the customer above.
 */
const finding = (score_mapper_id: string, has_mutation?: boolean): HealthTestItem => ({
  id: score_mapper_id,
  has_mutation,
  category: { name: score_mapper_id, score_mapper_id, cancer_average_person_risk_male: 0.1 },
});

it('tells each finding as what is known of it', async () => {
  const items = [
    finding('BREAST', true),
    finding('CERVICAL', true),
    finding('COLORECTAL'),
    finding('AsianFlush', false),
    finding('PPC', true),
  ];
  // BREAST, CERVICAL and COLORECTAL count one each and PPC two, which makes 5. The differing 7
  // shows that this product's title isn't taken from `no_of_test_items`.
  const { route } = await show({ id: 5, health_test_items: items, no_of_test_items: 7 }, 2, 4);
  // PPC stands for two, and flushing is none
  expect(screen.getByText('5 common cancers')).toBeTruthy();
  // BREAST, CERVICAL and PPC.
  expect(screen.getAllByText('Pathogenic mutation')).toHaveLength(3);
  // Nobody has looked: no verdict, good or bad
  expect(screen.getByText('?')).toBeTruthy();
  expect(screen.queryByText('No mutation')).toBeNull();
  expect(screen.getByText('No harmful variant')).toBeTruthy();
  // Flush shows no risk, and neither does CERVICAL once found. That leaves BREAST and COLORECTAL
  // with 0.1% and PPC with another figure, hence three captions below but only two of these.
  expect(screen.getAllByText('0.1%')).toHaveLength(2);
  // Nobody takes it for the own risk
  expect(screen.getAllByText('average lifetime risk')).toHaveLength(3);

  fireEvent.press(screen.getByText('BREAST'));
  expect(route()).toMatchObject({ name: 'CancerHealthCareDetail', params: { id: 9, section_id: 5, testReportsID: 4 } });
});

/**
 * Without a `DATA_POINT` the curve is still there, but the person has no place on it.
 */
const result = (name: string, DATA_POINT?: number): TestItem => ({
  id: name,
  category: { name, score_mapper_id: name },
  higher_is_better: 1,
  harmful_variants_count: 0,
  bell_curve_data: {
    DATA_SERIES: [
      [0, 0],
      [5, 10],
      [10, 0],
    ],
    DATA_POINT,
  },
  result_recommendations: [{ id: 1 }],
});

it('shows a score of 0 as one, and a missing one as missing', async () => {
  // The third item has no curve data, so only its empty anchor is drawn. That is why three items
  // give two links.
  await show({ id: 5, category: { name: 'Vitamins' }, test_items: [result('A', 0), result('B'), { id: 3 }] }, 1, 81);
  expect(screen.getByRole('heading', { name: 'Vitamins' })).toBeTruthy();
  expect(screen.getAllByText('1 other result and recommendation')).toHaveLength(2);
  // Styles can be nested lists, so they are searched as text for the colour.
  const colourOf = (text: string) => screen.getAllByText(text).map(({ props }) => JSON.stringify(props.style));
  expect(colourOf('–').join()).toContain(Colors.darkGray);
  // Only A has a mark on its curve: 0 is a score, while B has none to mark.
  expect(screen.getAllByTestId('score')).toHaveLength(1);
  // Where nothing could be read, no count soothes
  expect(screen.getAllByText(/^harmful\s/)).toHaveLength(1);
});

it('counts a press on the card, and none on its curve or link', async () => {
  const [open, log] = [jest.fn(), jest.fn()];
  provideLogEvent(log);
  render(<ReportDetailItem item={result('A', 4)} onClickItem={open} />);
  // Each press is taken by the nearest parent that handles it, here the link and the frame of the
  // curve. Both open the result, and neither has an event name.
  for (const name of ['result-A', 'score']) await act(async () => fireEvent.press(screen.getByTestId(name)));
  expect(open).toHaveBeenCalledTimes(2);
  expect(log).not.toHaveBeenCalled();
  // The name handles no press itself, so this one climbs to the card, which logs it.
  await act(async () => fireEvent.press(screen.getByText('A')));
  expect(log).toHaveBeenCalledWith('V1_CLICK_BELL_CURVE', undefined);
});
