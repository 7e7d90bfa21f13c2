import type { Voucher } from '../../src/core/payments/records';
import { dayText } from '../days';
import { currencies, inWords } from '../money';
import { productPictures } from '../pictures';
import type { Product } from '../samples/products';
import { type Worded, words } from '../words';

export const fullPrice = ({ price, unlockPrice = price }: Product, isUnlock: boolean): number =>
  isUnlock ? unlockPrice : price;

/** What it costs everybody now: the standing offers are part of the price. */
export const priceOf = (product: Product, isUnlock = false): number =>
  fullPrice(product, isUnlock) - (isUnlock ? 0 : (product.saving ?? 0));

const onSale: readonly number[] = [221];

/** Its saving ends soon, and comes without a voucher. */
export const isOnSale = ({ id }: Product): boolean => onSale.includes(id);

/** The standing offer of a product, as a voucher that nobody needs to enter. */
export function offerOf(product: Product): Worded<Voucher> | null {
  const { id, name, saving } = product;
  if (!saving || isOnSale(product)) return null;
  return {
    id: 9000 + id,
    value: saving,
    value_by_currencies: currencies(saving),
    is_valid: true,
    expired_at: dayText(30),
    campaign: {
      id: 9000 + id,
      name,
      voucher_title: words('Offer of the month', 'Ưu đãi tháng này', '本月优惠'),
      voucher_highlight: words(`${inWords(saving)} off`, `Giảm ${inWords(saving)}`, `立减 ${inWords(saving)}`),
      apply_voucher_type: 1,
      preview_image: productPictures(id).thumbnail,
    },
  };
}
