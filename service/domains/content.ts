import type { CorporateCard, NotificationRecord, Suggestion } from '../../src/core/account/records';
import type { FindingTopic } from '../../src/core/content/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, type Call, notFound, page, routes, tell } from '../http';
import { icon } from '../pictures';
import { findings, findingTopics, plate, questions, type SampleFinding } from '../samples/findings';
import { productOf } from '../samples/products';
import type { StoredNotification } from '../state/notifications';
import { type Person, reportsOf } from '../state/people';
import { wholeReport } from '../state/results';
import type { Worded } from '../words';

const FINDINGS_ON_A_PAGE = 4;

type Details = SampleFinding['details'];

const suggestion = (finding: SampleFinding, details: Details): Worded<Suggestion> => {
  const product = productOf(finding.product);
  return {
    statement: finding.statement,
    description: finding.description,
    topic: { topic_id: finding.topic },
    details: details.map(({ value, name, motif }) => ({
      value,
      master: { name, illustration: motif && icon(motif, 'FA9939') },
    })),
    test_category: product && { id: product.id, name: product.name },
  };
};

/** What a report tells its person, if it tells this. */
function findingOf(finding: SampleFinding, person: Person): Worded<Suggestion>[] {
  const test = reportsOf(person).find(({ product }) => product === finding.product);
  if (!test) return [];
  const { id, service, nutrition_recommendation: advice } = wholeReport(person, test);
  const [fat = 0, starch = 0, protein = 0] = (advice?.data ?? []).map((percent) => percent / 100);
  return [
    {
      ...suggestion(finding, finding.details.length ? finding.details : plate(fat, starch, protein)),
      customer: { name: person.name },
      test_report_id: id,
      test_service: { score_mapper_id: service?.score_mapper_id, type: service?.type },
    },
  ];
}

function findingsPage(c: Call, records: Worded<Suggestion>[]) {
  const topic = c.req.query('topic_id');
  const wanted = records
    .map((record, index) => ({ id: 800 + index, ...record }))
    .filter((record) => !topic || String(record.topic?.topic_id) === topic);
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
      questions.map((question) => suggestion(question, question.details)),
    ),
  )
  .get('/api/v1/personalized-finding/', (c) => {
    const { people } = accountOf(c);
    return findingsPage(
      c,
      findings.flatMap((finding) => people.flatMap((person) => findingOf(finding, person))),
    );
  })
  .get('/api/v1/personalized-finding-topic/', (c) => c.json(tell<FindingTopic[]>(c, findingTopics)))
  .get('/api/v1/corporate/:id/promotion-card/', (c) => {
    const { corporation } = accountOf(c).profile.corporate_ref_code ?? {};
    if (String(corporation?.id) !== c.req.param('id')) throw notFound();
    return c.json({ id: corporation?.id } satisfies CorporateCard);
  });
