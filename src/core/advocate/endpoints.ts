import type { Id } from '../../foundation/id';
import type { Affiliator } from '../account/records';
import type { Cart, CartAddition } from '../cart/records';
import type { PaymentRequest } from '../payments/records';
import type { PageOrList } from '../request/paging';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import type {
  AdvocateOrder,
  AdvocateOrderChange,
  AdvocateRegistration,
  AdvocateService,
  AdvocateVoucher,
  Branch,
  BranchChart,
  BranchDashboard,
  BranchRevenue,
  EarningData,
  EarningMonth,
  Lead,
  LeadChange,
  LeadCount,
  LeadGroup,
  LeadHistoryEntry,
  LeadRelative,
  ManagedAdvocate,
  NewLeadRelative,
  OrderableService,
  OrderCollectionRequest,
  OrganizationUnit,
  RevenueRow,
} from './records';

/*
 * What sales partners do. The client tells the service by a header which mode is on, so functions that look the same
 * for both modes, such as those of notifications, exist once.
 */

// The advocate's own cart

export const getCartInfo_AF = () => service.call<Cart>({ url: '/api/v1/affiliate/cart/' });

export const addItemToCart_AF = (data: CartAddition) =>
  service.call<Cart>({ url: '/api/v1/affiliate/cart/add-item/', method: 'POST', data });

export const removeItemFromCart_AF = (cart_item_ids: Id[]) =>
  service.call<Cart>({ url: '/api/v1/affiliate/cart/remove-item/', method: 'POST', data: { cart_item_ids } });

// Orders for leads

/** Orders what the cart holds. */
export const createOrder_AF = (data: { cart_id: Id; type: number; lead_id: Id; delivery_address: string }) =>
  service.call<AdvocateOrder>({ url: '/api/v1/affiliate-order/', method: 'POST', data });

/** Orders tests for one or more persons of a lead. */
export const createOrderLead = (data: AdvocateOrderChange & { lead_id: Id }) =>
  service.call<AdvocateOrder>({ url: '/api/v3/advocate/affiliate-orders/', method: 'POST', data });

export const affiliateOrderUpdate = (orderId: Id, data: AdvocateOrderChange) =>
  service.call({ url: path`/api/v3/advocate/affiliate-orders/${orderId}/`, method: 'PUT', data });

/** What can be ordered for a person, given what has been chosen already. */
export const listTestCategories = (data: { shopping_profile_id: Id; selected_test_category_ids: Id[] }) =>
  service.call<OrderableService[]>({
    url: '/api/v3/advocate/affiliate-orders/list-test-categories/',
    method: 'POST',
    data,
  });

export const getShoppingProfile = (shoppingProfileId: Id) =>
  service.call<{ can_buy_with_unlock_price?: boolean }>({
    url: path`/api/v1/advocate/shopping-profiles/${shoppingProfileId}/`,
  });

/** The customer declines an order that an advocate prepared. */
export const cancelOrder_AF = (orderId: Id, data: { cancel_reason_type: number }) =>
  service.call({ url: path`/api/v1/affiliate-order/${orderId}/cancel/`, method: 'PUT', data });

export const advocateCancelOrder = (orderId: Id) =>
  service.call({ url: path`/api/v1/affiliate-order/${orderId}/advocate-cancel/`, method: 'POST' });

/** Deletes an order that isn't paid. */
export const deleteLeadCart = (orderId: Id) =>
  service.call({ url: path`/api/v1/affiliate-order/${orderId}/`, method: 'DELETE' });

export const advocateRequestCollection = (orderId: Id, data: OrderCollectionRequest) =>
  service.call({
    url: path`/api/v1/affiliate-order/${orderId}/save-sample-collection-request/`,
    method: 'POST',
    data,
  });

/** Asks for the order's money by bank transfer. */
export const createPaymentAffiliate = (data: { affiliate_order_id: Id }) =>
  service.call<PaymentRequest>({
    url: '/api/v1/payment-request/create-payment-request-by-affiliate-order/',
    method: 'POST',
    data,
  });

// Leads

export const createLead_AF = (data: LeadChange) =>
  service.call<Lead>({ url: '/api/v1/affiliate-lead/', method: 'POST', data });

export const editLeadAdvocate = (leadId: Id, data: LeadChange) =>
  service.call<Lead>({ url: path`/api/v1/affiliate-lead/${leadId}/`, method: 'PUT', data });

export const getLeadDetail = (leadId: Id) => service.call<Lead>({ url: path`/api/v1/affiliate-lead/${leadId}/` });

/** The leads whose hold ends soonest first. */
export const searchLeadList_AF = (term: string) =>
  service.call<Page<Lead>>({ url: '/api/v1/affiliate-lead/', params: { ordering: 'expired_date', term } });

export const markAsContacted = (leadId: Id) =>
  service.call({ url: path`/api/v1/affiliate-lead/${leadId}/mark-as-contacted/`, method: 'POST' });

export const lifecycleHistories = (leadId: Id) =>
  service.call<LeadHistoryEntry[]>({ url: path`/api/v1/affiliate-lead/${leadId}/lifecycle-histories/` });

export const getLeadOrder = (leadId: Id) =>
  service.call<Page<AdvocateOrder>>({ url: path`/api/v2/advocate/leads/${leadId}/orders/` });

/** Hands leads to another advocate. */
export const assignLeads = (advocateId: Id, data: { lead_ids: Id[]; advocate_id: Id }) =>
  service.call({ url: path`/api/v3/advocate-admin/${advocateId}/assign-leads/`, method: 'POST', data });

/** The same in support mode. */
export const assignToAdvocate = (data: { data: { lead_id: Id; advocate_id: Id }[] }) =>
  service.call({ url: '/api/v2/advocate/leads/assign-to-advocate/', method: 'POST', data });

// Relatives of a lead

export const getListHomies = (leadId: Id) =>
  service.call<Page<LeadRelative>>({ url: path`/api/v2/advocate/leads/${leadId}/homies/` });

export const createHomiesLead = (data: NewLeadRelative) =>
  service.call<LeadRelative>({ url: '/api/v1/advocate/lead-homies/', method: 'POST', data });

export const leadHomiesDetail = (relativeId: Id) =>
  service.call<LeadRelative>({ url: path`/api/v1/advocate/lead-homies/${relativeId}/` });

export const leadHomiesOrders = (relativeId: Id) =>
  service.call<Page<AdvocateOrder>>({ url: path`/api/v1/advocate/lead-homies/${relativeId}/orders/` });

// One advocate's figures

export const getAdvocateService = () =>
  service.call<AdvocateService>({ url: '/api/v1/leads/services/advocate-service/', require_advocate_mode: true });

export const advocatePeronalEarning = (advocateId: Id) =>
  service.call<EarningData>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-earnings/` });

export const advocatePeronalLeads = (advocateId: Id, params?: QueryRecord) =>
  service.call<PageOrList<Lead>>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-leads/`, params });

export const advocatePeronalOrders = (advocateId: Id, params?: QueryRecord) =>
  service.call<PageOrList<AdvocateOrder>>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-orders/`, params });

export const orderLeadDetail = (advocateId: Id, orderId: Id) =>
  service.call<AdvocateOrder>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-orders/${orderId}/` });

export const getAdvocateLeadsCount = (advocateId: Id) =>
  service.call<LeadCount>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-leads-count/` });

export const getAdvocatePersonalChart = (advocateId: Id) =>
  service.call<BranchChart>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-chart/` });

export const getPersonalLeadBreakdown = (advocateId: Id, params?: QueryRecord) =>
  service.call<Page<RevenueRow>>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-lead-breakdown/`, params });

export const getStatistics_AF = (advocateId: Id) =>
  service.call<Page<EarningMonth>>({ url: path`/api/v3/advocate-admin/${advocateId}/personal-earnings-detail/` });

interface DateRange {
  /** "YYYY-MM-DD" */
  start_date: string;
  end_date: string;
}

/** Sends the figures by e-mail, as does the branch's function below. */
export const exportDataAdvocate = (advocateId: Id, data: DateRange) =>
  service.call<{ to_email?: string }>({
    url: path`/api/v3/advocate-admin/${advocateId}/export-excel/`,
    method: 'POST',
    data,
  });

// A branch's figures, leads and orders

export const getBranchesBashboardData = (branchId: Id) =>
  service.call<BranchDashboard>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/dashboard-data/`,
    params: { exclude_service_progress: 1 },
  });

export const getBranchDataChart = (branchId: Id) =>
  service.call<BranchChart>({ url: path`/api/v3/advocate-admin/branches/${branchId}/data-chart/` });

export const getLeadServiceProgress = (branchId: Id) =>
  service.call<AdvocateService>({ url: path`/api/v3/advocate-admin/branches/${branchId}/lead-service-progress/` });

/** The branch with all that is below it. */
export const getBranchHierachy = (branchId: Id) =>
  service.call<Branch>({ url: path`/api/v3/advocate-admin/branches/${branchId}/hierarchy/` });

export const getLowerGradeOverview = (branchId: Id) =>
  service.call<BranchRevenue[]>({ url: path`/api/v3/advocate-admin/branches/${branchId}/lower-grade-overview/` });

export const getChildBranchesBreakdown = (branchId: Id, params?: QueryRecord) =>
  service.call<Page<RevenueRow>>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/lower-grade-breakdown/`,
    params,
  });

export const getBranchAdvocateBreakdown = (branchId: Id, params?: QueryRecord) =>
  service.call<Page<RevenueRow>>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/advocate-breakdown/`,
    params,
  });

export const branchManagedAdvocates = (branchId: Id, params?: QueryRecord) =>
  service.call<PageOrList<ManagedAdvocate>>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/managed-advocates/`,
    params,
  });

/** Several kinds of leads at once: a list as `lead_type`. */
export const getBranchLeads = (branchId: Id, params?: QueryRecord) =>
  service.call<PageOrList<Lead>>({ url: path`/api/v3/advocate-admin/branches/${branchId}/branch-leads/`, params });

/** By branch. */
export const getAreaLeadsBranch = (branchId: Id, params?: QueryRecord) =>
  service.call<Page<LeadGroup>>({ url: path`/api/v3/advocate-admin/branches/${branchId}/area-leads/`, params });

/** By advocate. */
export const getDepartmentLeadsBranch = (branchId: Id, params?: QueryRecord) =>
  service.call<Page<LeadGroup>>({ url: path`/api/v3/advocate-admin/branches/${branchId}/department-leads/`, params });

/** Several states at once: a list as `state`. */
export const getListBranchOrders = (branchId: Id, params?: QueryRecord) =>
  service.call<Page<AdvocateOrder>>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/orders-pagination/`,
    params,
  });

export const orderBranchLeadDetail = (branchId: Id, orderId: Id) =>
  service.call<AdvocateOrder>({ url: path`/api/v3/advocate-admin/branches/${branchId}/orders/${orderId}/` });

export const exportDataBranch = (branchId: Id, data: DateRange) =>
  service.call<{ to_email?: string }>({
    url: path`/api/v3/advocate-admin/branches/${branchId}/export-excel/`,
    method: 'POST',
    data,
  });

// The organisation

interface UnitQuery {
  orgId: Id;
  search?: string;
  page?: number;
  pageSize?: number;
}

const unitsOf = (type: string, { orgId, search, page = 1, pageSize = 50 }: UnitQuery, parent_id?: Id) =>
  service.call<Page<OrganizationUnit>>({
    url: '/api/v3/advocate-organization-branch/',
    params: {
      type,
      organization: orgId,
      parent_id,
      'filter[search]': search,
      'page[size]': pageSize,
      'page[number]': page,
    },
  });

export const getOrganizationBranches = (query: UnitQuery) => unitsOf('branch', query);

export const getBranchDepartments = ({ branchId, ...query }: UnitQuery & { branchId: Id }) =>
  unitsOf('department', query, branchId);

export const getBranchesByType = (params: { organization_slug?: string; type: string; parent_id?: Id }) =>
  service.call<Page<OrganizationUnit>>({ url: '/api/v3/advocate-organization-branch/filter-branch/', params });

export const getBranchPermissions = () =>
  service.call<{ permissions?: string[] }>({ url: '/api/v3/advocate-organization-branch/permissions/' });

// The advocate's own record

export const registerAdvocate = (data: AdvocateRegistration) =>
  service.call({ url: '/api/v1/advocate-registration/', method: 'POST', data });

export const updateAdvocateBranch = ({ id, target_branch }: { id: Id; target_branch: Id }) =>
  service.call({ url: path`/api/v1/affiliator/${id}/change-branch/`, method: 'POST', data: { target_branch } });

/** The reply is the whole record. */
export const editAdvocateInformation = (advocateId: Id, data: Partial<Affiliator>) =>
  service.call<Affiliator>({ url: path`/api/v1/affiliator/${advocateId}/`, method: 'PATCH', data });

export const getELearningUrl = (advocateId: Id) =>
  service.call<{ url?: string }>({ url: path`/api/v1/affiliator/${advocateId}/e-learning-url/` });

/** The vouchers that the advocate can give away. */
export const getVoucherList_AF = (advocateId: Id) =>
  service.call<Page<AdvocateVoucher>>({ url: path`/api/v1/affiliator/${advocateId}/vouchers/` });
