import type { KitToCollect } from '../../src/core/profiles/records';
import { accountOf, routes } from '../http';
import { kitRecord } from '../state/people';

/** Kits that the service collects from its customers. */
export const samplePickUps = routes().get('/api/v1/user-profile/available-kits-to-collect/', (c) =>
  c.json(
    accountOf(c)
      .people.filter(({ step }) => step === 0)
      .map(kitRecord) satisfies KitToCollect[],
  ),
);
