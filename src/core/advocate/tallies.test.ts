import dayjs from 'dayjs';
import { leadType } from '../../foundation/constants/leads';
import type { Lead } from './records';
import { numberLeaderOfTypes, numberOrderOfTypes } from './tallies';

const { KHACH_HANG_THANH_CONG: customer, KHACH_HANG_THANH_CONG_THANG_NAY: newCustomer } = leadType;
const leads = (...list: Partial<Lead>[]) => list.map((lead, id) => ({ id, ...lead }));
const now = dayjs().toISOString();
const lastMonth = dayjs().startOf('month').subtract(1, 'day').toISOString();

test.each([
  [undefined, {}],
  [
    { [customer]: 4, [newCustomer]: 1 },
    { numberCustommer: 4, numberCustommerThisMonth: 1 },
  ],
  [{ EXPIRED: 7 }, {}],
  [
    { ACTIVE: 5, EXPIRING: 2 },
    { numberLead: 7, numberLeadNew: 5, numberLeadExpring: 2 },
  ],
  [
    leads({ lead_type: 'ACTIVE' }, { lead_type: 'EXPIRED' }, { lead_type: customer, created_at: lastMonth }),
    { numberLead: 1, numberLeadNew: 1, numberCustommer: 1 },
  ],
  [leads({ lead_type: 'OF_TOMORROW' }, {}), { numberLead: 2 }],
  [
    leads(
      { lead_type: customer, created_at: now, last_changed_lead_type_at: lastMonth },
      { lead_type: customer, created_at: now },
      { lead_type: customer, created_at: lastMonth, last_changed_lead_type_at: now },
    ),
    { numberCustommer: 3, numberCustommerThisMonth: 2 },
  ],
])('leads %j count as %j', (input, expected) => {
  const others = Object.entries(numberLeaderOfTypes(input)).filter(([, value]) => value !== 0);
  expect(Object.fromEntries(others)).toEqual(expected);
});

test.each([
  [undefined, {}],
  [[], {}],
  [
    { 1: 2, 5: 1, 2: 3 },
    { numberOrder: 6, numberPending: 3, numberPendingPercent: 50, numberSuccess: 3, numberSuccessPercent: 50 },
  ],
  [[{ state: 6 }], { numberOrder: 1 }],
  [
    [{ state: 5 }, { state: 3 }, { state: 4 }, { state: 4 }],
    {
      ...{ numberOrder: 4, numberPending: 1, numberCancel: 1, numberFail: 2 },
      ...{ numberPendingPercent: 25, numberCancelPercent: 25, numberFailPercent: 50 },
    },
  ],
])('orders %j count as %j', (input, expected) => {
  const others = Object.entries(numberOrderOfTypes(input)).filter(([, value]) => value !== 0);
  expect(Object.fromEntries(others)).toEqual(expected);
});
