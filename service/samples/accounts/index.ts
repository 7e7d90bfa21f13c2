import { advocates } from './advocates';
import { bookings } from './bookings';
import { checkout } from './checkout';
import { homePages } from './homePages';
import { reports } from './reports';
import { shop } from './shop';

/** Everybody who can sign in. */
export const sampleAccounts = [...homePages, ...reports, ...shop, ...checkout, ...bookings, ...advocates].sort(
  (one, other) => one.id - other.id,
);
