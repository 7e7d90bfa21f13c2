import { accountOf, type Call, notFound, routes } from '../http';
import { earningsOf, revenueChart } from '../state/advocates';

export const ADMIN = '/api/v3/advocate-admin';

/** The advocate whom the path names, who must be the user. */
export function ownAdvocate(c: Call) {
  const account = accountOf(c);
  const id = Number(account.profile.affiliator?.id);
  if (!id || c.req.param('id') !== String(id)) throw notFound();
  return { ...account, id };
}

/** What advocates earn. */
export const advocate = routes()
  .get(`${ADMIN}/:id/personal-earnings/`, (c) => c.json(earningsOf(ownAdvocate(c).id, ownAdvocate(c).orders)))
  .get(`${ADMIN}/:id/personal-chart/`, (c) => c.json(revenueChart(ownAdvocate(c).id)));
