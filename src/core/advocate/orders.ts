import { ADVOCATE_ORDER_STATE } from '../../foundation/constants/commerce';
import { arrayFormat } from '../../foundation/formats/lists';
import { readNumber } from '../../foundation/formats/missing';
import type { TextKey } from '../../foundation/texts/keys';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import type { CartItem } from '../cart/records';
import { arrangeServiceInCart } from '../money/cartArithmetic';
import { cartTotals } from '../money/cartTotals';
import type { AdvocateOrder, AdvocateOrderChange, LeadShoppingProfile } from './records';

const { PENDING, DONE, CANCEL, FAIL, NEW_PENDING } = ADVOCATE_ORDER_STATE;

interface OrderStateLook {
  text?: TextKey;
  color: string;
}

const stateLooks: Record<number, OrderStateLook> = {
  [PENDING]: { text: 'payment_new', color: Colors.janitor },
  [NEW_PENDING]: { text: 'payment_new', color: Colors.janitor },
  [DONE]: { text: 'payment_paid', color: Colors.eucalyptus },
  [CANCEL]: { text: 'payment_cancelled', color: Colors.darkGray },
  [FAIL]: { text: 'failed', color: Colors.pathogenicColor },
};

export const orderStateLook = (state: number | undefined): OrderStateLook =>
  stateLooks[state ?? 0] ?? { color: Colors.eucalyptus };

export const isPendingOrder = ({ state }: Pick<AdvocateOrder, 'state'>): boolean =>
  state === PENDING || state === NEW_PENDING;

/** The two lists in which orders are shown. */
export const filterOrder = (orders: readonly AdvocateOrder[] = []) => ({
  orderPending: orders.filter(isPendingOrder),
  orderDone: orders.filter((order) => !isPendingOrder(order)),
});

/** When the order came to its end, whatever end that was; of a pending one when it was made. */
export const orderDate = (order: AdvocateOrder): string | null | undefined =>
  isPendingOrder(order) ? order.created_at : order.done_at || order.failed_at || order.cancelled_at;

/** Nothing for an order that the lead placed. */
export const profilesOf = ({ cart }: Pick<AdvocateOrder, 'cart'>): LeadShoppingProfile[] =>
  arrayFormat(cart?.shopping_profiles);

/** In đồng, reckoned as any cart: a negative line lowers what its service costs. Nothing if a price is missing. */
export function orderTotal(profiles: readonly LeadShoppingProfile[]): number | undefined {
  const items = profiles.flatMap(({ items: own }) => arrayFormat(own));
  return items.length > 0 ? cartTotals(items).payable : undefined;
}

export interface OrderRow {
  count: number;
  isUnlock: boolean;
  service: CartItem['test_category'];
  /** In đồng; negative lines count for nothing here. Nothing if a price is missing. */
  amount?: number;
}

/** What is ordered for one person: each new test once with its number, then each unlock. */
export const orderRows = (items?: CartItem[]): OrderRow[] =>
  [...arrangeServiceInCart(arrayFormat(items)), ...arrangeServiceInCart(arrayFormat(items), true)].map((group) => ({
    count: group.length,
    isUnlock: Boolean(group[0]?.is_unlock),
    service: group[0]?.test_category,
    amount: group.every(({ amount }) => readNumber(amount) !== undefined)
      ? group.reduce((total, { amount }) => total + Math.max(Number(amount), 0), 0)
      : undefined,
  }));

export interface OrderViewer {
  /** It is the viewer's own order, and nobody only looks at it. */
  mayChange: boolean;
  isSupporter?: boolean;
  /** Among the orders of a lead, where nothing leads to a new order. */
  isInLead?: boolean;
}

interface OrderActions {
  /** The lead has placed the order: nobody else changes it. */
  isByLead: boolean;
  canCancel: boolean;
  canEdit: boolean;
  canOrderAnew: boolean;
  /** `request` asks for the money by bank transfer, `show` tells how it is paid. */
  payment?: 'request' | 'show';
  canCollect: boolean;
}

/** What may be done with an order, wherever it is shown. */
export function orderActions(order: AdvocateOrder, viewer: OrderViewer): OrderActions {
  const { mayChange, isSupporter = false, isInLead = false } = viewer;
  const { state, cart, payment_request_uuid, payment_request_message, is_sample_collection_request_saved } = order;
  const hasProfiles = profilesOf(order).length > 0;
  const isByLead = isInLead ? !hasProfiles : !cart?.shopping_profiles;
  const isRequested = !isInLead && Boolean(payment_request_uuid);
  const canRequest = mayChange && state === PENDING && hasProfiles && !isRequested;
  const canShow = state === NEW_PENDING && Boolean(payment_request_message);
  return {
    isByLead,
    canCancel: mayChange && Boolean(order.is_cancellable),
    canEdit: mayChange && !isByLead && state === PENDING,
    canOrderAnew: mayChange && !isInLead && !isByLead && state === FAIL,
    payment: canRequest ? 'request' : canShow ? 'show' : undefined,
    canCollect: state === DONE && !is_sample_collection_request_saved && (mayChange || isSupporter || isInLead),
  };
}

/** The lines of an order as they are sent: the last one first. */
export const orderedItems = (profiles: readonly LeadShoppingProfile[]): AdvocateOrderChange['items'] =>
  profiles
    .flatMap(({ id = null, items }) =>
      arrayFormat(items).flatMap(({ test_category, is_unlock = false }) =>
        test_category ? [{ test_category_id: test_category.id, shopping_profile_id: id, is_unlock }] : [],
      ),
    )
    .reverse();
