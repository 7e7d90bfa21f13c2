import type { Branch, BranchRevenue, EarningMonth, Lead, ShownAdvocate } from '../../advocate/records';
import type { UserManualPost } from '../../content/records';

export interface AdvocateParams {
  AffiliateScreen: undefined;
  AdvocateInformation: undefined;
  BankAccountInfo: undefined;
  AffiliateVoucherScreen: undefined;
  AdvocateEditBranchScreen: undefined;
  AdvocateRegisterScreen: { organization_slug: string };
  RevenueEarningsScreen: {
    /** With `is_advocate` an advocate. */
    managed_branch: Branch | ShownAdvocate;
    is_advocate?: boolean;
    /** The advocate's leads open for changes. */
    editLead?: boolean;
    /** Shown until the page's own have come. */
    lowerGradeData?: BranchRevenue[];
  };
  AdvocateDashBoardScreen: { advocate: ShownAdvocate };
  AdvocateDetailScreen: { advocate: ShownAdvocate; is_branch?: boolean };
  /** Without an advocate: the user's own. */
  EarningScreenAdvocate: { advocate?: ShownAdvocate } | undefined;
  EarningDetailScreenAdvocate: { item: EarningMonth; allow_member_access_earning: boolean };
  CheckoutAdvocateOrder: undefined;
  /** Who shall pay for the advocate's cart. */
  LeadSelection: { answer: (lead: Lead) => void };
  QuickLookUpScreen: undefined;
  AdvocateUserGuideScreen: undefined;
  AdvocateUserGuideDetailsScreen: { data: UserManualPost };
}
