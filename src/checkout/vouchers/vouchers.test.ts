/*
 * Runs the voucher grouping and the expiry wording on fixed data. Each expected list is reduced to
 * pairs of id and count, so order, grouping and the id that stands for a group are checked
 * together.
 */
import type { Voucher } from '../../core/payments/records';
import { expiryText } from './expiry';
import { archivedVouchers, usableVouchers } from './voucherLists';

const voucher = (id: number, more: Partial<Voucher> = {}): Voucher => ({
  id,
  is_valid: true,
  value: 100,
  expired_at: '01/01/2030',
  campaign: { id: 1 },
  ...more,
});
const expired = { is_valid: false, expired_at: '01/01/2020' };
const counted = (entries: { id: unknown; count: number }[]) => entries.map(({ id, count }) => [id, count]);

test('vouchers are grouped by kind, and used ones stand alone', () => {
  const vouchers = [
    voucher(1),
    voucher(2),
    voucher(3, { expired_at: '02/01/2030' }),
    voucher(4, { is_valid: false, used_at: '2024-01-01' }),
    voucher(5, expired),
    voucher(6, expired),
    voucher(7, { is_valid: false, used_at: '2024-02-01' }),
    voucher(8, { campaign: { id: 2, is_infinite_voucher: true } }),
    voucher(9, { campaign: { id: 2, is_infinite_voucher: true } }),
  ];
  // Vouchers 1 and 2 share campaign and expiry, so they count as two under the first id. Voucher 3
  // ends on another day. The infinite vouchers 8 and 9 make one entry with a count of 1.
  expect(counted(usableVouchers(vouchers))).toEqual([
    [1, 2],
    [3, 1],
    [8, 1],
  ]);
  // Voucher 6 is counted in the entry of 5 and adds no entry of its own; 4 and 7 keep their places
  // around it.
  expect(counted(archivedVouchers(vouchers))).toEqual([
    [4, 1],
    [5, 2],
    [7, 1],
  ]);
});

// Differences are cut off, not rounded: 2 hours 59 minutes says 2 hours, and 25 hours says 1 day.
// 45 seconds reach no unit and fall back to one minute.
test.each([
  ['2026-05-01T12:00:45', 'expired_in_minute', 1],
  ['2026-05-01T12:05:00', 'expired_in_minutes', 5],
  ['2026-05-01T14:59:00', 'expired_in_hours', 2],
  ['2026-05-02T13:00:00', 'expired_in_day', 1],
  ['2026-07-01T12:00:00', 'expired_in_months', 2],
  ['2027-05-01T12:00:00', 'expired_in_year', 1],
])('what ends at %s says %s', (end, key, value) => {
  expect(expiryText(end, '2026-05-01T12:00:00')).toEqual([`new_referral.${key}`, { value }]);
});
