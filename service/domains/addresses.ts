import type { Country } from '../../src/core/account/records';
import { routes, tell } from '../http';
import { childrenOf, countries, provinces, wardsOf } from '../samples/addresses';

/** Countries, provinces and all that lies below them. */
export const addresses = routes()
  .get('/api/v1/country/', (c) => c.json(tell<Country[]>(c, countries)))
  .get('/api/v1/province/', (c) => c.json(c.req.query('country_id') === '1' ? provinces : []))
  .get('/api/v1/ward/', (c) => c.json(wardsOf(Number(c.req.query('province_id')))))
  .get('/api/v1/geo-division/', (c) => c.json(provinces))
  .get('/api/v1/geo-division/:id/children/', (c) => c.json(childrenOf(Number(c.req.param('id')))));
