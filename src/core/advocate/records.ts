import type { Id } from '../../foundation/id';
import type { CartGroup } from '../cart/records';
import type { VoucherCampaign } from '../payments/records';
import type { Picture, ShopService } from '../shop/records';

/** A unit of an organisation, down to the single advocate. */
export interface Branch {
  id: Id;
  name?: string;
  type?: { name?: string };
  children?: Branch[];
  is_branch?: boolean;
  /** The node is one advocate. */
  is_advocate_only?: boolean;
  /** The lowest level of branches. */
  is_leaf?: boolean;
  admins?: { name?: string }[];
  supporters?: { name?: string }[];
  created_at?: string;
  organization?: Organization;
}

export interface Organization {
  id: Id;
  name?: string;
  branches?: Branch[];
  /** How its leads are classified: "BASIC", "VOZ" or "RIVORUV". */
  lead_definition_type_group?: string;
  can_supporter_see_earnings?: boolean;
  allow_member_access_branch?: boolean;
  hotline?: string;
  hotline_text?: string;
  /** What the lead forms must ask for. */
  required_fields?: string[];
}

/** An advocate as lists and the tree hold it; a page that tells of branches as well takes theirs. */
export interface ShownAdvocate {
  id?: Id;
  name?: string;
  lead_definition_group_code?: string;
  /** Of a branch. */
  address?: string | null;
  phone?: string | null;
  contact_phone?: string | null;
  created_at?: string;
  is_active?: boolean;
}

/** One bought test of a lead, in the stage of the list that holds it. */
export interface TrackedService {
  name?: string;
  images?: Picture[];
  created_at?: string;
  affiliate_order_id?: Id;
}

/** What narrows a list of leads. */
export interface LeadFilter {
  term?: string;
  lead_type?: unknown;
  service_process?: number;
  /** Missing where the leads of all stages stand together. */
  status_of_stage?: number;
}

/** Some lists carry leads with a few members only. */
export interface Lead {
  id: Id;
  contact_name?: string;
  /** In short copies; the whole record has it in `userprofile`. */
  contact_phone?: string | null;
  userprofile?: {
    name?: string;
    phone?: string;
    address?: string | null;
    email?: string | null;
    gender?: number;
    dob?: string | null;
  } | null;
  age?: number | null;
  /** "DD/MM/YYYY" */
  dob?: string | null;
  /** 0 single, 1 married. */
  marital_status?: number | null;
  number_children?: number | null;
  contact_type?: string | null;
  cif?: string | null;
  note?: string | null;
  test_categories?: ShopService[];
  lead_type?: string;
  /** 1 registered, 2 contacted, 3 ordered, 4 paid. */
  status_of_stage?: number;
  /** Until the advocate's hold on the lead ends. */
  remaining_days?: number;
  has_pending_affiliate_orders?: boolean;
  management_info?: { advocate?: string; advocate_id?: Id; department?: string; branch?: string; area?: string };
  /** How many entries the history has. */
  lifecycle_histories?: number;
  list_service_in_customer_receive?: TrackedService[];
  list_services_with_sample_collection_tessaron?: TrackedService[];
  list_services_with_sample_collection_us?: TrackedService[];
  list_services_with_test_report_issuance?: TrackedService[];
  list_services_with_customer_consult?: TrackedService[];
  shopping_profile_id?: Id;
  orders?: AdvocateOrder[];
  created_at?: string;
  last_changed_lead_type_at?: string | null;
  is_active?: boolean;
  department?: string;
}

/** What the lead forms save; a member that is left out stays unchanged. */
export interface LeadChange {
  test_category_ids?: Id[];
  customer_name?: string;
  customer_phone?: string;
  customer_address?: string | null;
  customer_email?: string | null;
  customer_age?: number | string | null;
  customer_gender?: number | null;
  customer_dob?: string;
  customer_marriage?: number;
  customer_number_children?: number | string | null;
  customer_type?: string | null;
  customer_cif?: string;
  note?: string | null;
  // A changed lead brings these under both names
  dob?: string | null;
  marriage_status?: number | null;
  number_children?: string | null;
}

export interface LeadHistoryEntry {
  created_at?: string;
  start_from?: string;
  /** Empty on the entry that tells of the lead's creation. */
  assigned_by?: string | null;
  assigned_by_admin_branch?: string | null;
  advocate_name?: string;
  department?: string;
  branch?: string;
  area?: string;
}

/** A relative of a lead. */
export interface LeadRelative {
  homie_id?: Id;
  lead?: Id;
  contact_name?: string;
  contact_phone?: string | null;
  contact_address?: string | null;
  contact_email?: string | null;
  age?: number | null;
  gender?: number | null;
  dob?: string | null;
  has_married?: boolean;
  number_of_children?: number | null;
  customer_type?: string | null;
  relationship_to_lead?: { id?: Id; name?: string } | null;
  cif?: string | null;
  note?: string | null;
  shopping_profile_id?: Id;
}

export type NewLeadRelative = Omit<LeadRelative, 'homie_id' | 'shopping_profile_id' | 'relationship_to_lead'> & {
  lead: Id;
  relationship_to_lead?: Id | null;
};

export interface AdvocateOrder {
  id: Id;
  /** 1 and 5 pending, 2 paid, 3 cancelled, 4 failed. */
  state?: number;
  created_at?: string;
  done_at?: string | null;
  failed_at?: string | null;
  cancelled_at?: string | null;
  lead?: Lead;
  /** Missing for an order that the lead placed. */
  cart?: { shopping_profiles?: CartGroup[] | null } | null;
  payment_note?: string;
  delivery_address?: string;
  associate_name?: string;
  associate_bank_staff_code?: string;
  redeem_code?: string;
  /** Set once there is a payment request. */
  payment_request_uuid?: string | null;
  payment_request_message?: string | null;
  is_cancellable?: boolean;
  is_sample_collection_request_saved?: boolean;
}

export interface AdvocateOrderChange {
  items: { test_category_id: Id; shopping_profile_id: Id | null; is_unlock: boolean }[];
  payment_note: string;
  delivery_address: string;
  associate_name: string;
  associate_bank_staff_code: string;
  redeem_code: string;
}

/** A test that can be ordered for one person of a lead. */
export interface OrderableService extends ShopService {
  new_purchase_price?: number;
  is_highlighted?: boolean;
  /** Tests whose reports this one includes. */
  overlapped_test_category_names?: string[];
}

export interface OrderCollectionRequest {
  /** Always 2: picked up at home. */
  method: 2;
  contact_name: string;
  phone_number: string;
  requested_by: Id;
  /** The ward. */
  customer_location: Id;
  customer_address: string;
  note: string;
}

/** A month of a revenue chart, in VND. */
export interface ChartPoint {
  /** "YYYY-MM" */
  month?: string;
  revenue?: number;
  earnings?: number;
  earning_after_tax?: number;
}

/** The revenue of a branch or of one advocate, in VND. */
export interface BranchChart {
  /** The oldest month first. */
  chart_data?: ChartPoint[];
  total_revenue?: number;
  total_earnings?: number;
  ytd_revenue?: number;
  ytd_earnings?: number;
}

/** One advocate's earnings this month, and how many orders there were. */
export interface EarningData {
  earning?: number;
  earning_after_tax?: number;
  /** Per cent */
  tax?: number;
  apply_advocate_tax?: boolean;
  today?: number;
  last_7_days?: number;
  this_month?: number;
}

interface Taxed {
  earning?: number;
  tax?: number;
  tax_value?: number;
  earning_after_tax?: number;
}

export interface EarningMonth extends Taxed {
  /** "YYYY-MM" */
  month?: string;
  revenue?: number;
  apply_advocate_tax?: boolean;
  orders?: (Taxed & {
    lead?: Lead;
    paid_at?: string;
    total_paid?: number;
    cart?: unknown;
    /** Per cent */
    commission_rate?: number;
  })[];
}

/** The tests of a branch's or an advocate's leads, by the stage that they have reached. */
export interface AdvocateService {
  total_sample_customer_received?: number;
  total_sample_collection_tessaron?: number;
  total_sample_collection_us?: number;
  total_test_report_issuance?: number;
  total_customer_consult?: number;
}

/** The leads of a branch or of one advocate, by the stage that they have reached. */
export interface LeadCount {
  total_leads_created?: number;
  total_leads_contacted?: number;
  total_created_order?: number;
  total_payment_done?: number;
  total_leads_not_be_contacted?: number;
  only_contacted_lead?: number;
  only_created_order_lead?: number;
}

export interface BranchRevenue {
  branch?: Branch;
  total_revenue?: number;
}

export interface BranchDashboard {
  /** By type of lead. */
  branch_leads_count_data?: Record<string, number>;
  /** By state of the order. */
  orders_count_data?: Record<string, number>;
  branch_lead_status_count_data?: LeadCount;
  lower_grade_overview_data?: BranchRevenue[];
}

/** One row of a revenue breakdown: a branch, an advocate or a lead. */
export interface RevenueRow extends BranchRevenue {
  advocate?: ShownAdvocate;
  lead?: Lead;
  total_orders?: number;
  /** The oldest month first. */
  revenue_history_data?: { month?: string; value?: number }[];
}

/** Everybody for whom one order buys: the lead or a relative, with what is ordered for them. */
export interface LeadShoppingProfile extends CartGroup {
  /** Chosen while the order is made; 1 new tests, 2 unlocks, 3 both. The service doesn't know it. */
  order_type?: number;
}

/** Leads by branch or by advocate. */
export interface LeadGroup {
  branch?: string;
  advocate_id?: Id;
  advocate_name?: string;
  leads?: Lead[];
}

export interface ManagedAdvocate {
  id: Id;
  name?: string;
  phone?: string;
}

export interface OrganizationUnit {
  id: Id;
  name?: string;
}

export interface AdvocateRegistration {
  employee_code: string;
  name: string;
  phone: string;
  email: string;
  headquarter_id: Id;
  area_id: Id;
  branch_id: Id;
  department_id: Id;
  employee_title: string;
  permission: string;
  bank_number: string;
  bank_name: string;
  bank_account_owner: string;
  bank_branch: string;
}

/** A voucher that comes with the advocate's code. */
export interface AdvocateVoucher extends Pick<VoucherCampaign, 'id' | 'name' | 'voucher_title' | 'voucher_highlight'> {
  preview_image?: string | null;
  /** VND */
  default_value?: number;
}
