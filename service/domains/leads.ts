import type { Lead } from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import { accountOf, pageOrList, routes, tell } from '../http';
import { leadCount, leadRecord, serviceCount } from '../state/leads';
import { ADMIN, ownAdvocate } from './advocate';

/** The people whom advocates have won for a test. */
export const leads = routes()
  .get('/api/v1/leads/services/advocate-service/', (c) => c.json(serviceCount(accountOf(c).leads)))
  .get(`${ADMIN}/:id/personal-leads-count/`, (c) => c.json(leadCount(ownAdvocate(c).leads)))
  .get(`${ADMIN}/:id/personal-leads/`, (c) =>
    c.json(tell<PageOrList<Lead>>(c, pageOrList(c, ownAdvocate(c).leads.map(leadRecord)))),
  );
