import type { Lead } from '../../src/core/advocate/records';
import type { PageOrList } from '../../src/core/request/paging';
import type { Page } from '../../src/core/request/types';
import { accountOf, page, pageOrList, routes, tell } from '../http';
import { leadCount, leadRecord, serviceCount } from '../state/leads';
import { ADMIN, ownAdvocate } from './advocate';

/** The people whom advocates have won for a test. */
export const leads = routes()
  .get('/api/v1/leads/services/advocate-service/', (c) => c.json(serviceCount(accountOf(c).leads)))
  .get('/api/v1/affiliate-lead/', (c) => {
    const { leads: own, orders } = accountOf(c);
    const term = (c.req.query('term') ?? '').toLowerCase();
    const found = own
      .map((lead) => ({
        ...leadRecord(lead),
        orders: orders.filter((order) => order.lead === lead.id).map(({ id, state }) => ({ id, state })),
      }))
      .filter(({ contact_name, userprofile }) => `${contact_name} ${userprofile?.phone}`.toLowerCase().includes(term));
    return c.json(tell<Page<Lead>>(c, page(c, found)));
  })
  .get(`${ADMIN}/:id/personal-leads-count/`, (c) => c.json(leadCount(ownAdvocate(c).leads)))
  .get(`${ADMIN}/:id/personal-leads/`, (c) =>
    c.json(tell<PageOrList<Lead>>(c, pageOrList(c, ownAdvocate(c).leads.map(leadRecord)))),
  );
