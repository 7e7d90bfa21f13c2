import type { TestReport } from '../../src/core/reports/records';
import { Values } from '../../src/foundation/constants/reports';
import { accountOf, notFound, routes, tell } from '../http';
import { content } from '../samples/content';
import { productOf } from '../samples/products';
import type { Person } from '../state/people';
import { progressOf } from '../state/reports';

interface LiteReports {
  test_reports?: TestReport[];
}

const ofTests = ({ tests }: Person): TestReport[] =>
  tests.map((test) => {
    const code = productOf(test.product)?.report?.code;
    return {
      id: test.id,
      service: { score_mapper_id: code, section_score_mapper_ids: code === undefined ? [] : [code] },
      state: progressOf(test),
    };
  });

const hasBundle = ({ tests }: Person) =>
  tests.some(({ product }) => productOf(product)?.report?.code === Values.NESTLING_PLUS);

/** Results without the texts around them, for lists and bundles. */
export const liteReports = routes().get('/api/v1/customer/:id/lite-test-reports/', (c) => {
  const id = Number(c.req.param('id'));
  const person = accountOf(c).people.find((each) => each.id === id);
  const isSample = id === 9908;
  if (!person && !isSample) throw notFound();
  const known = !person || hasBundle(person);
  return c.json(
    tell<LiteReports>(c, known ? content<LiteReports>('profile/lite-test-reports') : { test_reports: ofTests(person) }),
  );
});
