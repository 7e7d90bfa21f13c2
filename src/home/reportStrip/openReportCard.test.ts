import { watchClient } from '../../../testing/watchClient';
import { configKept } from '../../core/content/globalSlice';
import type { TestReport } from '../../core/reports/records';
import { openReportCard } from './openReportCard';

const card = (type: number, product: number, has_issued = true): TestReport => ({
  id: 5,
  has_issued,
  service: { type, score_mapper_id: product, name: 'Fitness' },
});
const ids = { id: 5, name: 'Fitness' };

it.each([
  ['a sample on its way', card(3, 1, false), 'TrackingProfileScreen', { geneTest: card(3, 1, false) }],
  ['a risk score', card(3, 46), 'NewReportDetailScreen', { ...ids, testReportsID: 46 }],
  ['a cancer report', card(5, 65), 'CancerReportDetail', { report: card(5, 65) }],
  ['a wellness report', card(1, 2), 'GenericReportDetail', { ...ids, testReportsID: 2, report_class: 1 }],
])('opens %s', async (_, report, route, params) => {
  const { store, opened } = await watchClient();
  store.dispatch(configKept({ features_access: [{ type: 4, can_you_access_feature: true }] }));
  openReportCard(report);
  expect(opened).toEqual([[route, params]]);
});
