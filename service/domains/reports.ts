/*
 * Serves the lists of test reports, single reports with their items and genes, and the lookups
 * around them, such as icons and definitions. Every route for a single report goes through tested,
 * which turns the id in the path into a person and a test, or throws. From that pair wholeReport
 * or reportByTraits builds the report anew; itemOf then picks one item of it, and genesOf the
 * genes of that item. Nothing here changes the account.
 */
import type {
  GeneItem,
  GenericReport,
  HealthTestItem,
  PreviewReports,
  SampleReport,
  TestItem,
  TestReport,
  TraitIcon,
  UnlockableReport,
} from '../../src/core/reports/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, type Call, notFound, page, Refusal, routes, tell, withId } from '../http';
import { icon } from '../pictures';
import { content } from '../samples/content';
import { known } from '../samples/persons';
import { productOf, products } from '../samples/products';
import { traitSigns } from '../samples/traitSigns';
import { isFor, isReported, type Person, seedPeople, type Test, testsOf } from '../state/people';
import { cardRecord, previewRecord } from '../state/reports';
import {
  hasSample,
  healthItemOf,
  reportByTraits,
  SAMPLES,
  serviceRecord,
  templateOf,
  testItemOf,
  traitGenes,
  unlockableRecord,
  wholeReport,
} from '../state/results';
import { words } from '../words';
import type { Account } from '../world';
import { personOf } from './profiles';

/**
 * A report needs both: the test says which product was taken, the person whose results to show.
 */
interface Tested {
  person: Person;
  test: Test;
}

/**
 * One entry for each test, so a person with two tests appears twice and one without tests not at
 * all.
 */
const allTests = ({ people }: Account): Tested[] =>
  people.flatMap((person) => person.tests.map((test) => ({ person, test })));

const CARDS_ON_A_PAGE = 6;

/** Whose results everybody may read. */
const [somebody] = seedPeople(0, [known(9908)]) as [Person];

/**
 * The refusals below are built once and thrown again on each call, so they must not be changed by
 * whoever catches them.
 */
const updating = words('Report is being updated', 'Báo cáo đang được cập nhật', '报告正在更新');
const silent = words('', '', '');

/** Reports that can't be shown, to see what the client makes of it. */
const refused: Partial<Record<number, Refusal>> = {
  509: new Refusal(500, updating),
  510: new Refusal(500, silent),
  511: new Refusal(400, updating),
};

/** One without texts around it. */
const WITHOUT_TEMPLATE = 546;

/**
 * The order matters: ids that are always refused come first, then the user's own tests, then
 * samples, then two single ids for special cases. An id that isn't a number matches none of them
 * and is not found.
 */
function tested(c: Call): Tested {
  const id = Number(c.req.param('id'));
  const refusal = refused[id];
  if (refusal) throw refusal;
  const account = accountOf(c);
  const own = allTests(account).find(({ test }) => test.id === id);
  // An own test that isn't reported yet isn't returned; its id falls through to the cases below
  // and normally ends as not found.
  if (own && isReported(own.test)) return own;
  // A sample's id is its product's id plus SAMPLES, the same sum that the list of sample reports
  // sends out.
  const sample = products.find((product) => hasSample(product) && product.id + SAMPLES === id);
  if (sample) return { person: somebody, test: { id, product: sample.id } };
  if (id === 508) return { person: somebody, test: { id, product: 240 } };
  // Works only for accounts that have person 9903; for others the id is not found.
  const other = id === WITHOUT_TEMPLATE && account.people.find((each) => each.id === 9903);
  if (other) return { person: other, test: { id, product: 201 } };
  throw notFound();
}

function reportOf(c: Call) {
  const { person, test } = tested(c);
  const report = wholeReport(person, test);
  // Copies the report and its service to put 0 in place of the score_mapper_id, so that the
  // objects from wholeReport stay as they were.
  return test.id === WITHOUT_TEMPLATE ? { ...report, service: { ...report.service, score_mapper_id: 0 } } : report;
}

function itemOf(c: Call) {
  // Only the item is looked up; the section in the path plays no part.
  const item = testItemOf(reportOf(c), c.req.param('item') ?? '');
  if (!item) throw notFound();
  return item;
}

/**
 * An item without a category, or a category without genes, gives an empty list. A single gene is
 * then looked up in that list.
 */
const genesOf = (c: Call) => traitGenes(itemOf(c).category?.score_mapper_id)?.gene_items ?? [];

/** Further tests that are offered below a report. */
const unlockable = [204, 213, 203, 205, 242, 221, 224, 225];

export const reports = routes()
  .get('/api/v2/test-report-card/', (c) => {
    // All cards are built before page cuts them.
    const cards = allTests(accountOf(c)).map(({ person, test }) => cardRecord(person, test));
    return c.json(tell<Page<TestReport>>(c, page(c, cards, CARDS_ON_A_PAGE)));
  })
  .get('/api/v3/customers/preview-reports/', (c) => {
    // The two counts split the tests without overlap: with three tests of which two are reported,
    // they are 2 and 1. The list of previews holds all three.
    const tests = allTests(accountOf(c));
    return c.json(
      tell<PreviewReports>(c, {
        reports: tests.map(({ person, test }) => previewRecord(person, test)),
        count: {
          available_reports: tests.filter(({ test }) => isReported(test)).length,
          on_track_samples: tests.filter(({ test }) => !isReported(test)).length,
        },
      }),
    );
  })
  .get('/api/v1/test-report/sample-report/', (c) =>
    c.json(
      tell<SampleReport[]>(
        c,
        products.filter(hasSample).map((product) => ({
          id: SAMPLES + product.id,
          service: serviceRecord(product),
          has_issued: true,
          show_sample_on_home_page: product.category !== 13,
        })),
      ),
    ),
  )
  .get('/api/v1/test-report/:id/', (c) => c.json(tell<TestReport>(c, reportOf(c))))
  .get('/api/v2/test-report/:id/', (c) => {
    const { person, test } = tested(c);
    return c.json(tell<GenericReport>(c, reportByTraits(person, test)));
  })
  .get('/api/v1/test-report/:id/test-section/:section/test-item/:item/', (c) => c.json(tell<TestItem>(c, itemOf(c))))
  .get('/api/v1/test-report/:id/test-section/:section/test-item/:item/gene-item/', (c) =>
    c.json(tell<Page<GeneItem>>(c, page(c, genesOf(c)))),
  )
  .get('/api/v1/test-report/:id/test-section/:section/test-item/:item/gene-item/:gene/', (c) =>
    c.json(tell<GeneItem>(c, withId(genesOf(c), c.req.param('gene')))),
  )
  .get('/api/v1/test-report/:id/test-section/:section/health-test-item/:item/', (c) => {
    // The person is passed besides the report, and reportOf resolves the same id again, so both
    // speak of the same test.
    const item = healthItemOf(tested(c).person, reportOf(c), c.req.param('item'));
    if (!item) throw notFound();
    return c.json(tell<HealthTestItem>(c, item));
  })
  .get('/api/v2/customer/:id/unlockable-report/', (c) => {
    const person = personOf(c);
    // Products that the person has been tested for already, so that they aren't offered again.
    const owned = testsOf(person).map(({ product }) => product);
    // Ids without a product are dropped, as flatMap flattens the empty array. The order of the
    // list above is kept.
    const offers = unlockable
      .flatMap((id) => productOf(id) ?? [])
      .filter((product) => !owned.includes(product.id) && isFor(product, person));
    return c.json(
      tell<Page<UnlockableReport>>(
        c,
        page(
          c,
          offers.map((product) => unlockableRecord(person, product)),
        ),
      ),
    );
  })
  .get('/api/v2/trait/icon/', (c) =>
    c.json(
      tell<TraitIcon[]>(
        c,
        Object.entries(traitSigns).map(([code, motif]) => ({
          score_mapper_id: code,
          icon: icon(motif, '5086F2'),
        })),
      ),
    ),
  )
  .get('/api/v1/report-overview-templates/:code/', (c) => {
    // Templates go first; only codes without one are looked up among the definitions.
    const template = templateOf(c.req.param('code'));
    if (template) return c.json({ content: tell(c, template) });
    // The definitions are filed under the bare name: DEFINITION_SleepAdult would be looked up as
    // Sleep. Each replace takes out the first match only.
    const code = c.req.param('code').replace('DEFINITION_', '').replace('Adult', '');
    const told = content<Record<string, object>>('wellness/definitions')[code];
    if (!told) throw notFound();
    return c.json({ content: told });
  });
