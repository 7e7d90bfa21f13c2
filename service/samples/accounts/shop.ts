import { USER_PEMISSION } from '../../../src/foundation/constants/permissions';
import { profileOf } from '../persons';
import { type SampleAccount, without } from './sampleAccount';

/** Customers of the older shop, and those for whom an advocate shops. */
export const shop: SampleAccount[] = [
  {
    id: 1009,
    name: 'lead',
    phone: '+84901113103',
    about: 'an advocate has prepared two orders',
    permissions: without(USER_PEMISSION.ACCESS_NEW_SHOPFOR),
    profile: { is_lead: true },
    lead: 3103,
    payLater: [{ id: 803, products: [203, 205], saved: [213] }],
    vouchers: [901, 902],
  },
  {
    id: 1030,
    name: 'classic',
    about: 'the older shop and cart, without a phone number',
    permissions: [],
    profile: profileOf(9905),
    cart: [211, 211, 211, 213],
  },
];
