import type { GeneticProfile } from '../../src/core/reports/records';
import { routes, tell } from '../http';
import { geneticRecord } from '../state/geneticProfiles';
import { personOf } from './profiles';

/** All that is known of a person's traits, over all reports. */
export const geneticProfiles = routes().get('/api/v2/customer/:id/', (c) =>
  c.json(tell<GeneticProfile>(c, geneticRecord(personOf(c)))),
);
