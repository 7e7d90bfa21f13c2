/*
 * Serves the earnings of advocates and lets them edit their own record. The earnings routes and
 * the export first go through leadsAsked, which settles whose leads may be read; the leads then
 * pass to the state functions that add up months, charts and rows. The affiliator routes go
 * through ownRecord instead, which accepts the user's own id alone. Changes are written straight
 * into the affiliator of the account's profile, so later requests of the same account see them.
 */
import type { Affiliator } from '../../src/core/account/records';
import type { AdvocateVoucher, EarningMonth, OrganizationUnit, RevenueRow } from '../../src/core/advocate/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, bodyOf, type Call, notFound, Refusal, routes, tell, worldOf } from '../http';
import { sampleVouchers } from '../samples/vouchers';
import { chartOf, earningMonths, earningsOf, leadRows } from '../state/advocates';
import { heldBy, type StoredLead } from '../state/leads';
import { findUnit, managedUnits, officesOf } from '../state/organisation';
import type { Worded } from '../words';

export const ADMIN = '/api/v3/advocate-admin';

/** The leads of the advocate whom the path names: the user, or somebody below a branch that the user looks after. */
export function leadsAsked(c: Call): StoredLead[] {
  const account = accountOf(c);
  const wanted = c.req.param('id');
  const isOwn = wanted === String(account.profile.affiliator?.id);
  // An unknown id and a unit that isn't advocate-only get the same 404, so the reply doesn't tell
  // which of the two it was.
  if (!isOwn && !findUnit(managedUnits(account), wanted)?.is_advocate_only) throw notFound();
  return heldBy(worldOf(c).leads, wanted);
}

/** The user's own record, which nobody else may change. */
function ownRecord(c: Call): Affiliator {
  const { affiliator } = accountOf(c).profile;
  if (!affiliator || c.req.param('id') !== String(affiliator.id)) throw notFound();
  return affiliator;
}

/**
 * Keys are the values of the ordering parameter without its minus sign. Missing totals count as 0,
 * and the name is the first one present of branch, advocate and lead, so each row has a key to
 * sort by.
 */
const orderings: Record<string, (row: RevenueRow) => number | string> = {
  revenue: ({ total_revenue = 0 }) => total_revenue,
  orders: ({ total_orders = 0 }) => total_orders,
  alphabetize: ({ branch, advocate, lead }) => branch?.name ?? advocate?.name ?? lead?.contact_name ?? '',
};

/** The rows of a breakdown as the query wants them. */
export function revenueRows(c: Call, rows: Worded<RevenueRow>[]): Page<RevenueRow> {
  const { ordering = 'revenue', term = '' } = c.req.query();
  // '-orders' becomes 'orders' here, while the minus is read again below for the direction. An
  // unknown ordering falls back to revenue.
  const keyOf = orderings[ordering.replace('-', '')] ?? orderings.revenue;
  const nameOf = orderings.alphabetize;
  const wanted = term.toLowerCase();
  // Both keys come from the same ordering and so share a type, which is why testing the first is
  // enough. Text is compared by Vietnamese rules.
  const compare = (one?: number | string, other?: number | string) =>
    typeof one === 'number' ? one - Number(other) : String(one).localeCompare(String(other), 'vi');
  // The rows are put into the caller's wording first, because the search and the alphabetical
  // order need plain text.
  const results = tell<RevenueRow[]>(c, rows)
    .filter((row) => String(nameOf?.(row)).toLowerCase().includes(wanted))
    .sort((one, other) => compare(keyOf?.(one), keyOf?.(other)) * (ordering.startsWith('-') ? -1 : 1));
  return { results };
}

/** Has the figures sent by e-mail, as does the branch's route. */
export async function sendFigures(c: Call) {
  const { start_date = '', end_date = '' } = await bodyOf<{ start_date: string; end_date: string }>(c);
  // Dates written year first sort as text just as they do in time, so no parsing is needed. A
  // missing start fails the pattern, and a missing end is less than any start.
  if (!/^\d{4}-\d\d-\d\d$/.test(start_date) || end_date < start_date) {
    throw new Refusal(400, { en: 'Please choose a period.', vi: 'Vui lòng chọn thời gian.', zh: '请选择时间段。' });
  }
  return c.json({ to_email: accountOf(c).email });
}

/**
 * Other fields of the request, such as id or branch, are ignored when the record is patched.
 */
const editable = [
  'employee_title',
  'employee_code',
  'id_number',
  'tax_number',
  'bank_account_owner',
  'bank_name',
  'bank_number',
] as const;

/** What advocates earn, and what the service keeps about them. */
export const advocate = routes()
  .get(`${ADMIN}/:id/personal-earnings/`, (c) => c.json(earningsOf(leadsAsked(c))))
  .get(`${ADMIN}/:id/personal-chart/`, (c) => c.json(chartOf(leadsAsked(c))))
  .get(`${ADMIN}/:id/personal-earnings-detail/`, (c) =>
    c.json({ results: tell<EarningMonth[]>(c, earningMonths(leadsAsked(c))) }),
  )
  .get(`${ADMIN}/:id/personal-lead-breakdown/`, (c) =>
    c.json(revenueRows(c, leadRows(leadsAsked(c), c.req.query('paid_month')))),
  )
  .post(`${ADMIN}/:id/export-excel/`, (c) => {
    // Called only for its check: a 404 is thrown here before the body is read.
    leadsAsked(c);
    return sendFigures(c);
  })
  .patch('/api/v1/affiliator/:id/', async (c) => {
    const record = ownRecord(c);
    const changes = await bodyOf<Affiliator>(c);
    // A field that is left out keeps its value, while an empty string is written and so clears it.
    for (const name of editable) if (changes[name] !== undefined) record[name] = changes[name];
    return c.json(record);
  })
  .post('/api/v1/affiliator/:id/change-branch/', async (c) => {
    const record = ownRecord(c);
    const { target_branch } = await bodyOf<{ target_branch: number }>(c);
    // An id counts only if it belongs to a department of one of these branches. It is compared as
    // text, since it may arrive as a number or a string.
    const found = ['81', '82', '83', '84', '85']
      .flatMap((branch) => officesOf('department', branch))
      .find(({ id }) => String(id) === String(target_branch));
    if (!found) {
      throw new Refusal(400, {
        en: 'This department doesn’t exist.',
        vi: 'Phòng ban này không tồn tại.',
        zh: '该部门不存在。',
      });
    }
    record.branch = { name: tell<OrganizationUnit>(c, found).name, is_active: true };
    return c.json({});
  })
  .get('/api/v1/affiliator/:id/e-learning-url/', (c) => {
    ownRecord(c);
    // The path starts with a slash, so it replaces the path and query of the request and keeps
    // just its origin.
    return c.json({ url: new URL('/site/contact', c.req.url).href });
  })
  .get('/api/v1/affiliator/:id/vouchers/', (c) => {
    ownRecord(c);
    // The default_value comes after the spread and therefore wins over one that the campaign may
    // carry.
    const results = sampleVouchers.slice(0, 4).map(({ campaign, value }) => ({ ...campaign, default_value: value }));
    return c.json({ results: tell<AdvocateVoucher[]>(c, results) });
  });
