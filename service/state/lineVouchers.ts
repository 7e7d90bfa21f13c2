import type { Voucher } from '../../src/core/payments/records';
import { ApplyVoucherType } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { currencies, inWords } from '../money';
import { isTest, type Product, productOf } from '../samples/products';
import { type Worded, words } from '../words';
import type { Account } from '../world';
import type { Line } from './carts';
import { fullPrice, offerOf } from './offers';
import { voucherRecord } from './vouchers';

type Condition = (product: Product, isUnlock: boolean) => boolean;
const isNewTest: Condition = (product, isUnlock) => !isUnlock && isTest(product);

/** What a voucher can be used for, by its id; the others serve for each new test. */
const conditions: Record<number, Condition> = {
  902: (product, isUnlock) => isNewTest(product, isUnlock) && product.price >= 2_000_000,
  904: isTest,
  905: (_, isUnlock) => isUnlock,
  907: (product, isUnlock) => isNewTest(product, isUnlock) && product.price >= 1_000_000,
  909: () => true,
  910: ({ id }) => id === 1,
  // Nobody has a package that could be upgraded
  911: () => false,
};

export const appliesTo = (voucherId: number, product: Product, isUnlock = false): boolean =>
  (conditions[voucherId] ?? isNewTest)(product, isUnlock);

const isAlone = ({ campaign }: Worded<Voucher>): boolean =>
  campaign?.apply_voucher_type !== ApplyVoucherType.CAN_APPLY_WITH_OTHER_CAMPAIGN;

/** The standing offer of a product. Nobody needs to enter it, but another voucher may take its place. */
function offersOf(product: Product, isUnlock: boolean): Worded<Voucher>[] {
  const offer = isUnlock ? undefined : offerOf(product);
  if (!offer) return [];
  const saving = inWords(product.saving ?? 0);
  const { en, vi, zh = en } = product.name;
  const voucher_highlight = words(`${saving} off: ${en}`, `Giảm ${saving}: ${vi}`, `立减 ${saving}：${zh}`);
  return [{ ...offer, campaign: { ...offer.campaign, voucher_highlight } }];
}

const isIn = (ids: readonly Id[], { id }: Worded<Voucher>) => ids.some((one) => String(one) === String(id));

/** The user's own that can be taken off a product now: most serve only once, also within the carts. */
export function usableVouchers(account: Account, product: Product, isUnlock = false, lineId?: number) {
  const { carts, vouchers } = account;
  const elsewhere = [carts.own, carts.advocate, ...carts.payLater, ...carts.prepared.map(({ cart }) => cart)]
    .flatMap(({ lines }) => lines)
    .filter(({ id }) => id !== lineId)
    .flatMap((other) => other.vouchers ?? []);
  return vouchers
    .filter(({ id }) => appliesTo(id, product, isUnlock))
    .map(voucherRecord)
    .filter((voucher) => voucher.is_valid && (voucher.campaign?.is_infinite_voucher || !isIn(elsewhere, voucher)));
}

/** The one that saves most by itself. Nobody needs to choose it: it is in the price, and in the cart. */
export function bestVoucher(product: Product, isUnlock: boolean, account?: Account): Worded<Voucher> | undefined {
  const savingOf = ({ value = 0 }: Worded<Voucher>) => Math.min(value ?? 0, fullPrice(product, isUnlock));
  const own = account ? usableVouchers(account, product, isUnlock) : [];
  const [best] = [...offersOf(product, isUnlock), ...own.filter(isAlone)].sort(
    (one, other) => savingOf(other) - savingOf(one),
  );
  return best;
}

/** Gives lines that have just been put into a cart their vouchers. */
export function chooseBest(account: Account, lines: readonly Line[]): void {
  for (const line of lines) {
    const product = productOf(line.product);
    const best = product && bestVoucher(product, Boolean(line.isUnlock), account);
    line.vouchers ??= best ? [best.id as Id] : [];
  }
}

/** The vouchers that a line carries, and those that it could take besides or instead. */
export function lineVouchers(account: Account, line: Line, price: number) {
  const product = productOf(line.product);
  if (!product) return { applied: [], available: [], saving: 0 };
  const isUnlock = Boolean(line.isUnlock);
  const own = usableVouchers(account, product, isUnlock, line.id);
  const offers = offersOf(product, isUnlock);
  const all = [...offers, ...own].map((voucher): Worded<Voucher> => {
    const amount = Math.min(voucher.value ?? 0, price);
    return { ...voucher, voucher_amount: amount, voucher_amount_by_currencies: currencies(amount) };
  });
  const chosen = line.vouchers ?? offers.map(({ id }) => id as Id);
  const applied = all.filter((voucher) => isIn(chosen, voucher));
  return {
    applied,
    available: all.filter((voucher) => !isIn(chosen, voucher)),
    saving: Math.min(
      applied.reduce((sum, { voucher_amount = 0 }) => sum + voucher_amount, 0),
      price,
    ),
  };
}

/** Sets the vouchers of a line. One at most applies alone; what can't be used there is refused. */
export function chooseVouchers(account: Account, line: Line, ids: readonly Id[]): boolean {
  const { applied, available } = lineVouchers(account, line, Number.MAX_SAFE_INTEGER);
  const chosen = [...applied, ...available].filter((voucher) => isIn(ids, voucher));
  if (chosen.length !== new Set(ids.map(String)).size || chosen.filter(isAlone).length > 1) return false;
  line.vouchers = chosen.map(({ id }) => id as Id);
  return true;
}
