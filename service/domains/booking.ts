import type { Bookings } from '../../src/core/booking/records';
import { accountOf, type Call, routes, tell } from '../http';
import { bookingsOf } from '../state/bookings';

const list = (c: Call) => c.json(tell<Bookings>(c, bookingsOf(accountOf(c))));

export const booking = routes()
  .get('/api/v1/consultation-appointment/search-by-user/', list)
  .get('/api/v2/consultation-appointment/search-by-user/', list);
