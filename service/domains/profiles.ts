import type { KitToCollect } from '../../src/core/account/records';
import type { GeneTestState } from '../../src/core/profiles/records';
import type { GeneticProfile, TrackingProfile } from '../../src/core/reports/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, type Call, notFound, page, routes, tell } from '../http';
import { geneticRecord, kitRecord, type Person, profileRecord, sampleSteps } from '../state/people';

function personWhere(c: Call, matches: (person: Person) => boolean): Person {
  const found = accountOf(c).people.find(matches);
  if (!found) throw notFound();
  return found;
}

/** The tested persons, their kits and samples. */
export const profiles = routes()
  .get('/api/v3/customers/', (c) => {
    const search = c.req.query('filter[search]')?.toLowerCase() ?? '';
    const people = accountOf(c).people.filter(({ name }) => name.toLowerCase().includes(search));
    if (c.req.query('sort') === 'name') people.sort((one, other) => one.name.localeCompare(other.name));
    return c.json(tell<Page<TrackingProfile>>(c, page(c, people.map(profileRecord))));
  })
  .get('/api/v2/customer/:id/', (c) =>
    c.json(tell<GeneticProfile>(c, geneticRecord(personWhere(c, ({ id }) => String(id) === c.req.param('id'))))),
  )
  .get('/api/v1/gene-test/:id/full-states/', (c) =>
    c.json(tell<GeneTestState[]>(c, sampleSteps(personWhere(c, ({ id }) => String(id * 10) === c.req.param('id'))))),
  )
  .get('/api/v1/user-profile/available-kits-to-collect/', (c) =>
    c.json(
      accountOf(c)
        .people.filter(({ step }) => step === 0)
        .map(kitRecord) satisfies KitToCollect[],
    ),
  );
