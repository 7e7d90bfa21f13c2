/*
 * Extends a voucher's record with the products that it can pay for, in three lists: new purchases,
 * unlocks and upgrades. One inner helper builds them all: a filter picks the products, and a flag
 * tells which price the voucher's value is taken from.
 */
import type { ApplicableService, Voucher } from '../../src/core/payments/records';
import { currencies } from '../money';
import { type Product, products } from '../samples/products';
import type { SampleVoucher } from '../samples/vouchers';
import type { Worded } from '../words';
import { productRecord } from './catalogue';
import { appliesTo } from './lineVouchers';
import { voucherRecord } from './vouchers';

/** The campaign for whoever changes to the larger package. */
const isUpgrade = ({ campaign }: SampleVoucher, { id }: Product) => campaign.id === 911 && id === 241;

/** A voucher with the products that it is good for. */
export function voucherDetail(voucher: SampleVoucher): Worded<Voucher> {
  const servicesWhere = (fits: (product: Product) => boolean, isUnlock = false): Worded<ApplicableService>[] =>
    products.filter(fits).map((product) => {
      // Only a missing unlock price falls back to the full price. The upgrade list relies on this,
      // since its filter doesn't ask for an unlock price.
      const full = (isUnlock ? product.unlockPrice : undefined) ?? product.price;
      // A voucher worth more than the price brings it to 0, not below: 100 off 80 leaves 0.
      const total = Math.max(full - voucher.value, 0);
      return {
        test_category: productRecord(product),
        total_value: total,
        total_value_by_currencies: currencies(total),
        origin_value: full,
        origin_value_by_currencies: currencies(full),
      };
    });
  return {
    ...voucherRecord(voucher),
    applicable_services: {
      purchase: servicesWhere((product) => appliesTo(voucher.campaign.id, product)),
      unlock: servicesWhere(
        (product) => Boolean(product.unlockPrice) && appliesTo(voucher.campaign.id, product, true),
        true,
      ),
      upgrade: servicesWhere((product) => isUpgrade(voucher, product), true),
    },
  };
}
