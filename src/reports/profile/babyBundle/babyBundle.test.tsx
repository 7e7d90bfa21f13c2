/*
 * Checks partState case by case on small hand-made reports, then the bundle screen against a
 * simulated service: a failed list of reports, and a sample opened from its part.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import type { TestReport } from '../../../core/reports/records';
import NestlingReportDetail from '../baby/NestlingReportDetail';
import { partState } from './bundleParts';
import NestlingPlusReportDetail from './NestlingPlusReportDetail';

const entry = { service: { score_mapper_id: 69, report_score_mapper_id: 69 } };
/**
 * Code 70 is the bundle's own, by which partState recognises it in a list; 69 is the section that
 * matches the entry.
 */
const bundle = { id: 1, service: { score_mapper_id: 70 }, test_sections: [{ category: { score_mapper_id: 69 } }] };
/**
 * Whatever its code, such a report says that it contains part 69.
 */
const of = (score_mapper_id: number, slug?: string): TestReport => ({
  id: score_mapper_id,
  service: { score_mapper_id, section_score_mapper_ids: [69] },
  state: { slug },
});

// In the first 'locked' case the list holds the bundle and nothing else: it counts as whole, no
// other report has part 69, and the bundle lacks the section. Taking the bundle out of the list
// makes the same part 'unknown'.
test.each([
  ['no list yet', undefined, bundle, 'unknown'],
  ['the bundle itself alone', [of(70, 'REPORT_ISSUANCE')], { ...bundle, test_sections: [] }, 'locked'],
  ['the bundle itself alone, which has the part', [of(70, 'REPORT_ISSUANCE')], bundle, 'open'],
  ['a list that lacks the bundle', [], { ...bundle, test_sections: [] }, 'unknown'],
  ['one under way', [of(69, 'REPORT_PROCESSING')], bundle, 'waiting'],
  ['one without a state', [of(69)], bundle, 'open'],
  ['an issued one after one under way', [of(69, 'REPORT_PROCESSING'), of(5, 'REPORT_CONSULT')], bundle, 'open'],
  ['reports that don’t tell their parts', [{ id: 5, service: { score_mapper_id: 5 } }], bundle, 'open'],
  [
    'reports that don’t tell their parts, and none in the bundle',
    [{ id: 5, service: { score_mapper_id: 5 } }],
    { ...bundle, test_sections: [] },
    'unknown',
  ],
  ['an issued one that the bundle lacks', [of(69, 'REPORT_ISSUANCE')], { ...bundle, test_sections: [] }, 'unknown'],
])('with %s a part is as it is', (_, reports, report, state) => {
  expect(partState(report, entry, reports)).toBe(state);
});

const LITE = '/api/v1/customer/9906/lite-test-reports/';

/**
 * The rules must be in place before the screen opens, as it sends its requests on opening.
 */
async function open(isSample: boolean, rules: object[] = []) {
  const client = await startClient();
  client.signIn('lab');
  client.service.world.rules.push(...(rules as []));
  const others = { NestlingReportDetail };
  const params = { report: { id: 524 }, isSample };
  return openScreen(client, 'NestlingPlusReportDetail', NestlingPlusReportDetail, params, others);
}

test('nothing is called locked because it could not be asked, and a press asks again', async () => {
  // The rule fails one request, so the one sent by the press succeeds.
  await open(false, [{ path: LITE, status: 500, times: 1 }]);
  await screen.findByText('Milk and first foods');
  // The tile is 'unknown' while the list is loading too, but can't be pressed then; the wait lasts
  // until the failure has arrived.
  await waitFor(() => expect(screen.getByTestId('part-69-unknown').props.accessible).toBe(true));
  expect(screen.queryByText(/unlocked/)).toBeNull();
  fireEvent.press(screen.getByTestId('part-69-unknown'));
  await screen.findByTestId('part-69-open');
  screen.getByTestId('part-84-waiting');
});

test("a part of somebody else's sample offers neither a file nor a consultation", async () => {
  await open(true);
  fireEvent.press(await screen.findByTestId('part-69-open'));
  await screen.findByText('Your baby’s result');
  await screen.findByText('Detailed genetic trait analysis');
  // Absence proves something only after the texts above have shown that the detail page is there.
  expect(screen.queryByText('Request PDF report')).toBeNull();
});
