import type { Id } from '../../foundation/id';
import { t } from '../../foundation/texts/i18n';
import { countIn } from '../account/counts';
import { cartRefusal } from '../advocate/access';
import { errorText } from '../request/Request';
import type { RequestError } from '../request/types';
import { shopKindOf } from '../shop/shopKind';
import { getState } from '../store/storeAccess';
import { cartIn, cartLines } from './carts';
import { addNow, type CartWish, inCartsTurn, isWished } from './changeCart';
import { cartFault, isCartKnown } from './loads';

/** Lines in one cart. */
export const CART_LIMIT = 15;

export interface CartAddResult {
  /**
   * `full`, `present`: nothing was sent. `overlap`: the person has a report that tells the same already; with
   * `should_override` it takes that one's place. `awaitsPayment`: the test stands in an unpaid order of the person.
   */
  is: 'added' | 'full' | 'present' | 'overlap' | 'awaitsPayment' | 'failed';
  /** For an alert. */
  text: string;
  /** What the service refused with. */
  error?: RequestError;
  /** The payment request of the unpaid order. */
  paymentRequestId?: Id;
}

interface Details {
  code?: unknown;
  detail?: { code?: unknown; payment_request_id?: Id };
}

const outcomes: Record<string, CartAddResult['is']> = { '1202': 'overlap', '8001': 'awaitsPayment' };

/** The reasons are numbers or texts, in one of two places. */
export function resultOf(error: unknown): CartAddResult {
  const { code, detail } = ((error as RequestError | undefined)?.errors_detail ?? {}) as Details;
  const [reason = code] = Array.isArray(detail?.code) ? detail.code : [];
  return {
    is: outcomes[String(reason)] ?? 'failed',
    text: errorText(error),
    error: error as RequestError,
    paymentRequestId: detail?.payment_request_id,
  };
}

/** Puts something into the cart, unless it is there already or the cart is full. */
export async function addToCart(wish: CartWish): Promise<CartAddResult> {
  const refusal = cartRefusal(getState());
  if (refusal) return { is: 'failed', text: t(refusal) };
  // Another page may just be adding the same
  return (await inCartsTurn(() => addMissing(wish))) ?? resultOf(undefined);
}

async function addMissing(wish: CartWish): Promise<CartAddResult> {
  // Products may stand there several times; a test may be there from an earlier press already
  if (!wish.product_ids) {
    if (!(await isCartKnown())) return resultOf(cartFault());
    const state = getState();
    if (cartLines(cartIn(state)).some((line) => isWished(line, wish, shopKindOf(state)))) {
      return { is: 'present', text: t('cart_and_shop.already_in_cart') };
    }
  }
  const isFull = () => countIn('cart_items')(getState()) >= CART_LIMIT;
  // Another device may have emptied it
  if (isFull() && (await isCartKnown()) && isFull()) return { is: 'full', text: t('max_item_in_cart') };

  const { isDone, error } = await addNow(wish);
  return isDone ? { is: 'added', text: '' } : resultOf(error);
}
