import type {
  AdvocateRegistration,
  Branch,
  BranchDashboard,
  BranchRevenue,
  ManagedAdvocate,
  OrganizationUnit,
} from '../../src/core/advocate/records';
import type { Page } from '../../src/core/request/types';
import { accountOf, bodyOf, type Call, Refusal, routes, tell, worldOf } from '../http';
import { chartOf } from '../state/advocates';
import { serviceCount } from '../state/leads';
import {
  advocateRows,
  branchDashboard,
  branchRows,
  findUnit,
  leadsBelow,
  lowerGrade,
  managedUnits,
  officesOf,
} from '../state/organisation';
import type { Worded } from '../words';
import { ADMIN, revenueRows, sendFigures } from './advocate';

/** A branch that the user manages or supports, or one below it. */
export function branchOf(c: Call): Worded<Branch> {
  const found = findUnit(managedUnits(accountOf(c)), c.req.param('id'));
  if (!found?.is_branch) {
    throw new Refusal(403, {
      en: 'You don’t manage this branch.',
      vi: 'Bạn không quản lý chi nhánh này.',
      zh: '您不管理此分支机构。',
    });
  }
  return found;
}

/** A page of a list that names its pages in its own way. */
function officePage(c: Call, all: Worded<OrganizationUnit>[]): Page<OrganizationUnit> {
  const wanted = (c.req.query('filter[search]') ?? '').toLowerCase();
  const size = Number(c.req.query('page[size]')) || 50;
  const number = Number(c.req.query('page[number]')) || 1;
  const found = tell<OrganizationUnit[]>(c, all).filter(({ name = '' }) => name.toLowerCase().includes(wanted));
  const next = new URL(c.req.url);
  next.searchParams.set('page[number]', String(number + 1));
  return {
    results: found.slice((number - 1) * size, number * size),
    links: { next: number * size < found.length ? next.href : null },
  };
}

const required = ['employee_code', 'name', 'phone', 'email', 'headquarter_id', 'area_id', 'employee_title'] as const;

/** Branches and those who work there. */
export const organisation = routes()
  .get(`${ADMIN}/branches/:id/dashboard-data/`, (c) => {
    return c.json(tell<BranchDashboard>(c, branchDashboard(worldOf(c).leads, branchOf(c))));
  })
  .get(`${ADMIN}/branches/:id/data-chart/`, (c) => c.json(chartOf(leadsBelow(worldOf(c).leads, branchOf(c)))))
  .get(`${ADMIN}/branches/:id/lead-service-progress/`, (c) =>
    c.json(serviceCount(leadsBelow(worldOf(c).leads, branchOf(c)))),
  )
  .get(`${ADMIN}/branches/:id/hierarchy/`, (c) => c.json(tell<Branch>(c, branchOf(c))))
  .get(`${ADMIN}/branches/:id/lower-grade-overview/`, (c) =>
    c.json(tell<BranchRevenue[]>(c, lowerGrade(worldOf(c).leads, branchOf(c)))),
  )
  .get(`${ADMIN}/branches/:id/lower-grade-breakdown/`, (c) =>
    c.json(revenueRows(c, branchRows(worldOf(c).leads, branchOf(c), c.req.query('paid_month')))),
  )
  .get(`${ADMIN}/branches/:id/advocate-breakdown/`, (c) =>
    c.json(revenueRows(c, advocateRows(worldOf(c).leads, branchOf(c), c.req.query('paid_month')))),
  )
  .get(`${ADMIN}/branches/:id/managed-advocates/`, (c) => {
    const wanted = (c.req.query('term') ?? '').toLowerCase();
    const away: string[] = (c.req.query('excluded_advocates') ?? '').match(/\d+/g) ?? [];
    const all = advocateRows(worldOf(c).leads, branchOf(c)).flatMap(({ advocate }) =>
      advocate && !away.includes(String(advocate.id)) ? advocate : [],
    );
    const found = tell<ManagedAdvocate[]>(c, all as Worded<ManagedAdvocate>[]).filter(
      ({ name = '', phone = '' }) => name.toLowerCase().includes(wanted) || phone.includes(wanted),
    );
    return c.json(Object.keys(c.req.query()).length ? { results: found, links: { next: null } } : found);
  })
  .post(`${ADMIN}/branches/:id/export-excel/`, (c) => {
    branchOf(c);
    return sendFigures(c);
  })
  .get('/api/v3/advocate-organization-branch/', (c) =>
    c.json(officePage(c, officesOf(c.req.query('type') ?? '', c.req.query('parent_id')))),
  )
  .get('/api/v3/advocate-organization-branch/filter-branch/', (c) =>
    c.json({ results: tell<OrganizationUnit[]>(c, officesOf(c.req.query('type') ?? '', c.req.query('parent_id'))) }),
  )
  .get('/api/v3/advocate-organization-branch/permissions/', (c) =>
    c.json({ permissions: ['User', 'Admin Phòng', 'Admin CN', 'Admin Khu vực'] }),
  )
  .post('/api/v1/advocate-registration/', async (c) => {
    const application = await bodyOf<AdvocateRegistration>(c);
    if (required.some((name) => !application[name])) {
      throw new Refusal(400, {
        en: 'Something is missing in your application.',
        vi: 'Đơn đăng ký còn thiếu thông tin.',
        zh: '申请信息不完整。',
      });
    }
    return c.json({}, 201);
  });
