import { advocates } from './advocates';
import { bookings } from './bookings';
import { carts } from './carts';
import { checkout } from './checkout';
import { homePages } from './homePages';
import { projects } from './projects';
import { reports } from './reports';
import type { SampleAccount } from './sampleAccount';
import { offers, shop } from './shop';

const additions = [carts, projects, offers];

const completed = (account: SampleAccount): SampleAccount =>
  Object.assign({}, account, ...additions.map((addition) => addition[account.name]));

/** Everybody who can sign in. */
export const sampleAccounts = [...homePages, ...reports, ...shop, ...checkout, ...bookings, ...advocates]
  .map(completed)
  .sort((one, other) => one.id - other.id);
