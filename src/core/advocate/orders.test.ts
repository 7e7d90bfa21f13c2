import { filterOrder, type OrderViewer, orderActions, orderedItems, orderRows, orderTotal } from './orders';
import type { AdvocateOrder } from './records';

const line = (id: number, amount: number, is_unlock = false) => ({
  id: id * 10,
  test_category: { id, name: `T${id}` },
  amount,
  is_unlock,
});
const cart = { shopping_profiles: [{ id: 1, name: 'An', items: [line(201, 300)] }] };
const own: OrderViewer = { mayChange: true };
const other: OrderViewer = { mayChange: false };

/** What is offered, in short. */
function offered(order: Partial<AdvocateOrder>, viewer: OrderViewer): string {
  const { payment, ...actions } = orderActions({ id: 1, cart, ...order }, viewer);
  const names = Object.entries(actions).flatMap(([name, isOffered]) => (isOffered ? name : []));
  return [...names, ...(payment ? [payment] : [])].join(' ');
}

test.each<[string, Partial<AdvocateOrder>, OrderViewer, string]>([
  ['new, own', { state: 1, is_cancellable: true }, own, 'canCancel canEdit request'],
  ['new, of somebody else', { state: 1, is_cancellable: true }, other, ''],
  ['new, its payment asked for', { state: 1, payment_request_uuid: 'u' }, own, 'canEdit'],
  ['new, in a lead', { state: 1, payment_request_uuid: 'u' }, { ...own, isInLead: true }, 'canEdit request'],
  ['new, by the lead', { state: 1, cart: null }, own, 'isByLead'],
  ['new, for nobody', { state: 1, cart: { shopping_profiles: [] } }, own, 'canEdit'],
  ['the same in a lead', { state: 1, cart: { shopping_profiles: [] } }, { ...own, isInLead: true }, 'isByLead'],
  ['awaits the transfer', { state: 5, payment_request_message: 'M' }, other, 'show'],
  ['awaits nothing known', { state: 5 }, own, ''],
  ['paid, own', { state: 2 }, own, 'canCollect'],
  ['paid, asked for already', { state: 2, is_sample_collection_request_saved: true }, own, ''],
  ['paid, of somebody else', { state: 2 }, other, ''],
  ['paid, for a supporter', { state: 2 }, { ...other, isSupporter: true }, 'canCollect'],
  ['paid, in a lead that is only looked at', { state: 2 }, { ...other, isInLead: true }, 'canCollect'],
  ['failed, own', { state: 4 }, own, 'canOrderAnew'],
  ['failed, in a lead', { state: 4 }, { ...own, isInLead: true }, ''],
  ['cancelled, but the service would cancel it', { state: 3, is_cancellable: true }, own, 'canCancel'],
])('an order that is %s', (_, order, viewer, expected) => {
  expect(offered(order, viewer)).toBe(expected);
});

test('a negative line lowers the total and not its row; a total is never negative', () => {
  const items = [line(201, 300), line(202, 100, true), line(201, -50)];
  expect(orderRows(items)).toMatchObject([
    { count: 2, amount: 300, isUnlock: false },
    { count: 1, amount: 100, isUnlock: true },
  ]);
  expect(orderTotal([{ items }])).toBe(350);
  expect(orderTotal([{ items: [line(201, -50)] }])).toBe(0);
  const unpriced = [...items, { ...line(203, 0), amount: undefined }];
  expect([orderTotal([{ items: unpriced }]), orderRows(unpriced)[1]?.amount]).toEqual([undefined, undefined]);
});

test('pending are states 1 and 5, all others are done', () => {
  const orders = [1, 2, 3, 4, 5, 9].map((state) => ({ id: state, state }));
  const { orderPending, orderDone } = filterOrder(orders);
  expect([orderPending, orderDone].map((list) => list.map(({ id }) => id))).toEqual([
    [1, 5],
    [2, 3, 4, 9],
  ]);
});

test('the last line is sent first', () => {
  const profiles = [
    { id: 1, items: [line(1, 0), line(2, 0)] },
    { id: 2, items: [line(3, 0), line(4, 0, true)] },
  ];
  expect(orderedItems(profiles)).toEqual([
    { test_category_id: 4, shopping_profile_id: 2, is_unlock: true },
    { test_category_id: 3, shopping_profile_id: 2, is_unlock: false },
    { test_category_id: 2, shopping_profile_id: 1, is_unlock: false },
    { test_category_id: 1, shopping_profile_id: 1, is_unlock: false },
  ]);
});
