import type { Bookings } from '../../src/core/booking/records';
import type { TokenPurpose } from '../../src/core/session/records';
import { accountOf, bodyOf, type Call, notFound, routes, tell, worldOf } from '../http';
import { bookingsOf, consultationToken } from '../state/bookings';
import { reportsOf } from '../state/people';

const list = (c: Call) => c.json(tell<Bookings>(c, bookingsOf(accountOf(c))));

export const booking = routes()
  .get('/api/v1/consultation-appointment/search-by-user/', list)
  .get('/api/v2/consultation-appointment/search-by-user/', list)
  .post('/api/v1/user-profile/:id/reject-q-and-a/', (c) => {
    accountOf(c).freeQuestions = 'declined';
    return c.json({});
  })
  .post('/api/v1/gene-auth/token-verify/', async (c) => {
    const { token } = await bodyOf<{ token: string }>(c);
    const world = worldOf(c);
    const owner = world.accounts.find((account) => consultationToken(account) === token);
    if (!owner) throw notFound();
    const person = owner.people.find((one) => reportsOf(one).length > 0);
    return c.json({
      key: world.sessions.findLast(({ account }) => account === owner)?.accessToken ?? '',
      data: { customer_id: person?.id, test_report_ids: person && reportsOf(person).map(({ id }) => id) },
    } satisfies TokenPurpose);
  });
