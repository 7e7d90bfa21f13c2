import type { PreviewReports, SampleReport, TestReport, TraitIcon } from '../../src/core/reports/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, notFound, page, routes, tell } from '../http';
import { icon } from '../pictures';
import { definitions, definitionTemplate } from '../samples/definitions';
import { products } from '../samples/products';
import { cardRecord, previewRecord, serviceRecord } from '../state/reports';
import type { World } from '../world';

const testsOf = ({ people }: Pick<World['accounts'][number], 'people'>) =>
  people.flatMap((person) => person.tests.map((test) => ({ person, test })));

const CARDS_ON_A_PAGE = 6;

export const reports = routes()
  .get('/api/v2/test-report-card/', (c) => {
    const cards = testsOf(accountOf(c)).map(({ person, test }) => cardRecord(person, test));
    return c.json(tell<Page<TestReport>>(c, page(c, cards, CARDS_ON_A_PAGE)));
  })
  .get('/api/v3/customers/preview-reports/', (c) => {
    const tests = testsOf(accountOf(c));
    const issued = tests.filter(({ test }) => test.issued !== undefined).length;
    return c.json(
      tell<PreviewReports>(c, {
        reports: tests.map(({ person, test }) => previewRecord(person, test)),
        count: {
          available_reports: issued,
          on_track_samples: accountOf(c).people.filter(({ step }) => step !== undefined).length,
        },
      }),
    );
  })
  .get('/api/v1/test-report/sample-report/', (c) =>
    c.json(
      tell<SampleReport[]>(
        c,
        products
          .filter(({ report }) => report)
          .map((product) => ({
            id: 40_000 + product.id,
            service: serviceRecord(product),
            has_issued: true,
            show_sample_on_home_page: product.category !== 13,
          })),
      ),
    ),
  )
  .get('/api/v2/trait/icon/', (c) =>
    c.json(
      tell<TraitIcon[]>(
        c,
        Object.entries(definitions).map(([code, { motif }]) => ({
          score_mapper_id: code,
          icon: icon(motif, '5086F2'),
        })),
      ),
    ),
  )
  .get('/api/v1/report-overview-templates/:code/', (c) => {
    const code = c.req.param('code').replace('DEFINITION_', '').replace('Adult', '');
    const definition = definitions[code];
    if (!definition) throw notFound();
    return c.json({ content: definitionTemplate(code, definition) });
  });
