import { startClient } from '../../../testing/startClient';
import { leadType, STATUS_OF_STAGE } from '../../foundation/constants/leads';
import { profileKept } from '../account/userProfileSlice';
import type { Key } from '../request/kinds';
import { loads } from '../request/loads';
import { leadChanged, leadContacted, leadMade, leadsHandedOn, orderMade } from './confirmed';
import type { AdvocateOrder, Lead, LeadFilter, LeadGroup } from './records';

const { CREATED, CONTACTED, CREATED_ORDER, PAYMENT_DONE } = STATUS_OF_STAGE;
const OWN = 7;
const OTHER = 99;
const BRANCH = 81;

const listOf = (id: number, filter: LeadFilter = {}): Key => ['leads', { of: 'advocate', id }, filter];
const ofBranch = (filter: LeadFilter = {}): Key => ['leads', { of: 'branch', id: BRANCH }, filter];
const all: Key = ['leads', { of: 'advocate', id: OWN }];

const an = { id: 1, contact_name: 'An' };
const chi = { id: 2, contact_name: 'Chi' };
const bought = (...names: string[]) => ({
  cart: { shopping_profiles: names.map((name, index) => ({ id: index + 10, name })) },
});

type Held = [key: Key, rows: (Partial<Lead> | LeadGroup | Partial<AdvocateOrder>)[]];

/** What each list holds before, what is confirmed, and what each holds then, though nothing can be read. */
it.each<[string, Held[], () => void, object[][]]>([
  [
    'a lead that moves on stays with who holds it, also when somebody else has contacted it',
    [
      [listOf(OTHER, { status_of_stage: CREATED }), [{ ...an, status_of_stage: CREATED }]],
      [listOf(OTHER, { status_of_stage: CONTACTED }), []],
      [listOf(OWN, { status_of_stage: CONTACTED }), []],
    ],
    () => leadContacted(1),
    [[], [an], []],
  ],
  [
    'a customer who has paid stays one when something else is ordered for them',
    [
      [listOf(OWN, { status_of_stage: PAYMENT_DONE }), [an, { ...chi, status_of_stage: PAYMENT_DONE }]],
      [listOf(OWN, { status_of_stage: CREATED_ORDER }), []],
      [all, [{ ...chi, status_of_stage: PAYMENT_DONE }]],
    ],
    () => [1, 2].map((id) => orderMade(id)),
    [[an, chi], [], [{ ...chi, status_of_stage: PAYMENT_DONE, has_pending_affiliate_orders: true }]],
  ],
  [
    'a new name of a lead stands in the orders, and changes that of no relative',
    [
      [
        ['orders', { of: 'lead', id: 1 }],
        [{ id: 5, lead: { ...an, shopping_profile_id: 10 }, ...bought('An', 'Bin') }],
      ],
      [['orders', { of: 'advocate', id: OWN }], [{ id: 6, lead: chi, ...bought('Chi') }]],
    ],
    () => leadChanged(1, { contact_name: 'Ân' }),
    [[{ lead: { contact_name: 'Ân' }, ...bought('Ân', 'Bin') }], [{ lead: chi, ...bought('Chi') }]],
  ],
  [
    'a new lead stands where nothing narrower is asked for',
    [
      [listOf(OWN), [chi]],
      [listOf(OWN, { term: 'Chi' }), [chi]],
      [listOf(OWN, { status_of_stage: CONTACTED }), [chi]],
      [listOf(OTHER), []],
      [all, []],
    ],
    () => leadMade(an),
    [[an, chi], [chi], [chi], [], [an]],
  ],
  [
    'a lead that was handed on leaves whoever held it, but not the branch',
    [
      [listOf(OWN), [an, chi]],
      [all, [an]],
      [listOf(OTHER), [an]],
      [ofBranch(), [an, chi]],
      [ofBranch({ lead_type: leadType.KHACH_HANG_KHONG_CHUYEN_DOI }), [an, chi]],
      [ofBranch({ status_of_stage: CREATED }), [{ leads: [an] }, { leads: [an, chi] }]],
      [['lead', 1], [an]],
    ],
    () => leadsHandedOn([1], { id: OTHER, name: 'Vy' }),
    [
      [chi],
      [],
      [an],
      [an, chi],
      [chi],
      [{ leads: [chi] }],
      [{ ...an, management_info: { advocate: 'Vy', advocate_id: OTHER } }],
    ],
  ],
])('%s', async (_, held, confirm, expected) => {
  const client = await startClient();
  const profile = structuredClone(client.signIn('adv').profile);
  client.store.dispatch(profileKept({ ...profile, affiliator: { id: OWN } }));
  for (const [key, rows] of held) loads.setQueryData(key, rows);
  confirm();
  const rows = held.map(([key]) => loads.getQueryData<object[]>(key));
  expect(rows.map((list) => list?.length)).toEqual(expected.map((list) => list.length));
  expect(rows).toMatchObject(expected);
});
