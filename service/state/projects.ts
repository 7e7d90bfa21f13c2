import { checkDaoContributionPending, checkDaoContributionSuccess } from '../../src/core/dao/contributionStates';
import type { DaoContribution, DaoProject } from '../../src/core/dao/records';
import { PaymentStatus, PaymentType } from '../../src/foundation/constants/commerce';
import { ContributionStatus, DaoMemberType } from '../../src/foundation/constants/wallet';
import { inDays } from '../days';
import { content } from '../samples/content';
import type { Worded } from '../words';
import type { StoredPayment } from './payments';

export interface SampleProjects {
  /** Projects that the user contributes to, by their ids. */
  contributions?: number[];
}

export interface StoredContribution {
  id: number;
  project: number;
  record: Worded<DaoContribution>;
  /** At a gateway. */
  payment?: StoredPayment;
  /** The project's sample figures don't know it yet. */
  isNew?: boolean;
}

/** Đồng */
const DOLLAR = 25_000;

/** Amounts of one unit in US dollars. */
export const rates: Record<string, number> = { USD: 1, VND: 1 / DOLLAR, USDT: 1, BNB: 600 };

const { WAIT_FOR_PAYMENT, PAYMENT_SUCCESS, CHECKING_PAYMENT } = ContributionStatus;

const dollarsIn = ({ contribution_exchanges }: Worded<DaoContribution>) =>
  contribution_exchanges?.USD?.exchanged_amount ?? 0;

/** A payment request that only the project's page knows; it is no order. */
export function contributionPayment(record: Worded<DaoContribution>, type: string): StoredPayment {
  const id = Number(record.payment_info?.payment_id);
  const amount = Math.round(dollarsIn(record) * DOLLAR);
  return {
    id,
    uuid: `DAO${id}`,
    reference: `D${id}`,
    status: PaymentStatus.NEW,
    type,
    amount,
    asked: record.currency === 'VND' ? undefined : `${record.amount} ${record.currency}`,
    total: amount,
    items: [],
    message: `VELUNOR ${id}`,
    created: inDays(0),
  };
}

export const seedContributions = ({ contributions = [] }: SampleProjects): StoredContribution[] => {
  const known = content<Record<string, DaoContribution>>('advocate/dao-contributions');
  return contributions.flatMap((project) => {
    const record = known[project];
    if (!record) return [];
    const isAtGateway = record.payment_info?.gateway_data;
    const payment = isAtGateway ? contributionPayment(record, PaymentType.ONEPAY_INTERNATIONAL) : undefined;
    return [{ id: Number(record.id), project, record, payment }];
  });
};

export function stateOf({ record, payment }: StoredContribution): number | undefined {
  if (!payment || record.state !== WAIT_FOR_PAYMENT) return record.state;
  if (payment.status === PaymentStatus.PAID) return PAYMENT_SUCCESS;
  return payment.isChecked ? CHECKING_PAYMENT : record.state;
}

/** `gateway` is the address below which payments have their pages. */
export function contributionRecord(contribution: StoredContribution, gateway: string): Worded<DaoContribution> {
  const { record, payment } = contribution;
  const state = stateOf(contribution);
  const isOpen = payment && state === WAIT_FOR_PAYMENT;
  return {
    ...record,
    state,
    payment_info: {
      payment_id: record.payment_info?.payment_id,
      ...(isOpen && { gateway_data: { payment_url: `${gateway}/${payment.uuid}` } }),
    },
  };
}

/** A project as one of its contributors sees it, or somebody who might become one. */
export function projectRecord(
  project: Worded<DaoProject>,
  contribution: StoredContribution | undefined,
  gateway: string,
): Worded<DaoProject> {
  const state = contribution && stateOf(contribution);
  const isPaid = checkDaoContributionSuccess(state);
  const isPending = checkDaoContributionPending(state);
  const own = contribution && (isPaid || isPending) ? contributionRecord(contribution, gateway) : null;
  const record = { ...project, has_ongoing_contribution: isPending, my_contribution: own };
  if (!own || !isPaid || !contribution?.isNew) return record;

  const individual = DaoMemberType.INDIVIDUAL_CONTRIBUTOR;
  const { contributed_amount_usd: contributed = 0, funding, amount_left_by_roles: roles = {} } = project;
  const left = Math.max((funding?.left_to_max_amount_in_usd ?? 0) - dollarsIn(own), 0);
  return {
    ...record,
    contributed_amount_usd: contributed + dollarsIn(own),
    funding: { ...funding, left_to_max_amount_in_usd: left },
    amount_left_by_roles: Object.fromEntries(Object.keys(roles).map((role) => [role, { amount: left }])),
    member_count: (project.member_count ?? 0) + 1,
    members: { ...project.members, [individual]: [own, ...(project.members?.[individual] ?? [])] },
  };
}
