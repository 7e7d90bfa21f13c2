import type { Discovery, GeneticProfile, Trait } from '../../src/core/reports/records';
import type { Page } from '../../src/core/request/types';
import { type Call, notFound, page, routes, tell } from '../http';
import {
  discoveriesOfTrait,
  discoveryDetail,
  geneticRecord,
  traitDetail,
  traitsOfCategory,
} from '../state/geneticProfiles';
import type { Worded } from '../words';
import { personOf } from './profiles';

function found<T>(c: Call, record: Worded<T> | undefined): Response {
  if (!record) throw notFound();
  return c.json(tell<T>(c, record) as object);
}

/** Few enough that a category has more than one page. */
const ROWS = 6;

/** All that is known of a person's traits, over all reports. */
export const geneticProfiles = routes()
  .get('/api/v2/customer/:id/', (c) => c.json(tell<GeneticProfile>(c, geneticRecord(personOf(c)))))
  .get('/api/v2/customer/:id/trait/', (c) =>
    c.json(tell<Page<Trait>>(c, page(c, traitsOfCategory(personOf(c), c.req.query('parent_category_id')), ROWS))),
  )
  .get('/api/v2/customer/:id/trait/:trait/', (c) => found<Trait>(c, traitDetail(personOf(c), c.req.param('trait'))))
  .get('/api/v2/customer/:id/discovery/', (c) =>
    c.json(tell<Page<Discovery>>(c, page(c, discoveriesOfTrait(personOf(c), c.req.query('parent_trait_id')), ROWS))),
  )
  .get('/api/v2/customer/:id/discovery/:discovery/', (c) =>
    found<Discovery>(c, discoveryDetail(personOf(c), c.req.param('discovery'))),
  );
