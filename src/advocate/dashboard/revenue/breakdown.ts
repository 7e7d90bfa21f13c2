import type { Dayjs } from 'dayjs';
import {
  getBranchAdvocateBreakdown,
  getChildBranchesBreakdown,
  getPersonalLeadBreakdown,
} from '../../../core/advocate/endpoints';
import type { RevenueRow } from '../../../core/advocate/records';
import type { TextKey } from '../../../foundation/texts/keys';

/** What stands below the revenue: the branches under a branch, the advocates of the lowest one, an advocate's leads. */
export type Kind = 'branches' | 'advocates' | 'leads';

export const loadRows = {
  branches: getChildBranchesBreakdown,
  advocates: getBranchAdvocateBreakdown,
  leads: getPersonalLeadBreakdown,
} as const;

export const REVENUE = 0;
export const ORDERS = 1;

interface SortOption {
  id: number;
  text: TextKey;
  /** For amounts, then for numbers of orders. */
  orderings: readonly [string, string];
}

export const sortOptions: readonly SortOption[] = [
  { id: 0, text: 'affiliate.highest_first', orderings: ['-revenue', '-orders'] },
  { id: 1, text: 'affiliate.lowest_first', orderings: ['revenue', 'orders'] },
  { id: 2, text: 'affiliate.a_to_z', orderings: ['alphabetize', 'alphabetize'] },
  { id: 3, text: 'affiliate.z_to_a', orderings: ['-alphabetize', '-alphabetize'] },
];

export const LOWEST_FIRST = 1;

/** All time, then this month and the three before it, as "YYYY-MM". */
export const rangeMonths = (now: Dayjs): (string | undefined)[] => [
  undefined,
  ...[0, 1, 2, 3].map((back) => now.startOf('month').subtract(back, 'month').format('YYYY-MM')),
];

export const rowId = ({ branch, advocate, lead }: RevenueRow) => (branch ?? advocate ?? lead)?.id;

export const rowName = ({ branch, advocate, lead }: RevenueRow): string | undefined =>
  branch?.name || advocate?.name || lead?.contact_name;
