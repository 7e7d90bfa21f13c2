/*
 * Builds the delivery record of an order from its cart payment, looking up country, province and
 * ward by id in the sample address lists. The seed sends a made-up address through the same
 * function and falls back to an empty record when there are no payments.
 */
import type { CartPayment, DeliveryInfo } from '../../src/core/payments/records';
import { countries, provinces, wardsOf } from '../samples/addresses';
import type { Worded } from '../words';
import type { SamplePayments } from './payments';

/**
 * Ids are compared as text, so that 101 and '101' match.
 */
const isOne =
  (id: unknown) =>
  (entry: { id?: unknown }): boolean =>
    String(entry.id) === String(id);

/** Where the kits of an order go; nothing when none is sent. */
export function deliveryOf(wanted: Partial<CartPayment>): Worded<DeliveryInfo> | undefined {
  // The address alone decides; an id not found below becomes null.
  if (!wanted.delivery_address) return undefined;
  return {
    delivery_name: wanted.delivery_name,
    delivery_contact_phone: wanted.delivery_contact_phone,
    delivery_address: wanted.delivery_address,
    delivery_postal_code: wanted.delivery_postal_code ?? '',
    delivery_country: countries.find(isOne(wanted.delivery_country)) ?? null,
    delivery_province: provinces.find(isOne(wanted.delivery_province)) ?? null,
    delivery_district: null,
    delivery_ward: wardsOf(Number(wanted.delivery_province)).find(isOne(wanted.delivery_ward)) ?? null,
  };
}

/** Whoever has bought before has an address. */
export const seedDelivery = ({ payments }: SamplePayments): Worded<DeliveryInfo> =>
  (payments &&
    deliveryOf({
      delivery_address: '1 Example Street',
      delivery_country: 1,
      delivery_province: 101,
      delivery_ward: wardsOf(101)[0]?.id,
    })) ??
  {};
