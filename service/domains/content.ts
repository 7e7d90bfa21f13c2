import type { CorporateCard, NotificationRecord, Suggestion } from '../../src/core/account/records';
import type { FindingTopic } from '../../src/core/content/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, type Call, notFound, page, routes, tell } from '../http';
import { icon } from '../pictures';
import { findings, findingTopics, questions, type SampleFinding } from '../samples/findings';
import { productOf } from '../samples/products';
import type { StoredNotification } from '../state/notifications';
import { type Person, reportsOf } from '../state/people';
import type { Worded } from '../words';

const FINDINGS_ON_A_PAGE = 4;

function findingRecord(finding: SampleFinding, index: number, person?: Person): Worded<Suggestion> {
  const product = productOf(finding.product);
  const [report] = person ? reportsOf(person) : [];
  const source = productOf(report?.product)?.report;
  return {
    id: 800 + index,
    statement: finding.statement,
    description: finding.description,
    topic: { topic_id: finding.topic },
    details: finding.details.map(({ value, name, motif }) => ({
      value,
      master: { name, illustration: motif && icon(motif, 'FA9939') },
    })),
    test_category: product && { id: product.id, name: product.name },
    ...(person &&
      report && {
        customer: { name: person.name },
        test_report_id: report.id,
        test_service: { score_mapper_id: source?.code, type: source?.type },
      }),
  };
}

function findingsPage(c: Call, records: Worded<Suggestion>[]) {
  const topic = c.req.query('topic_id');
  const wanted = records.filter((record) => !topic || String(record.topic?.topic_id) === topic);
  return c.json(tell<Page<Suggestion>>(c, page(c, wanted, FINDINGS_ON_A_PAGE)));
}

const change =
  (wanted: (notification: StoredNotification, c: Call) => boolean, changes: Partial<NotificationRecord>) =>
  (c: Call) => {
    for (const notification of accountOf(c).notifications) {
      if (wanted(notification, c)) Object.assign(notification, changes);
    }
    return c.json({});
  };

/** Notifications and suggestions. */
export const content = routes()
  .get('/api/v1/mobile-notification/', (c) =>
    c.json(tell<Page<NotificationRecord>>(c, page(c, accountOf(c).notifications, 50))),
  )
  .post(
    '/api/v1/mobile-notification/mark-all-read/',
    change(() => true, { state: 1, is_pending: false }),
  )
  .post(
    '/api/v1/mobile-notification/mark-not-pending/',
    change(() => true, { is_pending: false }),
  )
  .post(
    '/api/v1/mobile-notification/:id/read/',
    change(({ id }, c) => String(id) === c.req.param('id'), { state: 1, is_pending: false }),
  )
  .get('/api/v1/suggestion-for-you/', (c) =>
    findingsPage(
      c,
      questions.map((question, index) => findingRecord(question, index)),
    ),
  )
  .get('/api/v1/personalized-finding/', (c) => {
    const reported = accountOf(c).people.filter((person) => reportsOf(person).length);
    return findingsPage(
      c,
      reported.length
        ? findings.map((finding, index) => findingRecord(finding, index, reported[index % reported.length]))
        : [],
    );
  })
  .get('/api/v1/personalized-finding-topic/', (c) => c.json(tell<FindingTopic[]>(c, findingTopics)))
  .get('/api/v1/corporate/:id/promotion-card/', (c) => {
    const { corporation } = accountOf(c).profile.corporate_ref_code ?? {};
    if (String(corporation?.id) !== c.req.param('id')) throw notFound();
    return c.json({ id: corporation?.id } satisfies CorporateCard);
  });
