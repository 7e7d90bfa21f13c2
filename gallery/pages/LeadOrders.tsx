/*
 * Shows the service choosers, the order card and the lead row of the advocate screens together,
 * filled with sample records. One piece of state, the chosen lines, ties the two choosers and the
 * card: a press in either chooser replaces the lines, and the next render hands the new ones to
 * all three. The lead row stands apart and takes fixed values.
 */
import { useState } from 'react';
import ExpiryHint from '../../src/advocate/leads/rows/ExpiryHint';
import LeadRow from '../../src/advocate/leads/rows/LeadRow';
import OrderItemsCard from '../../src/advocate/orders/orderItems/OrderItemsCard';
import { chooseLine, type Lines } from '../../src/advocate/orders/serviceChoice/choice';
import SelectServiceComponent from '../../src/advocate/orders/serviceChoice/SelectServiceComponent';
import type { OrderableService } from '../../src/core/advocate/records';
import { OrderType } from '../../src/foundation/constants/commerce';
import { State, States } from '../States';

/**
 * The index sets both id and price: ids run from 1 to 4, and the new price falls by 700,000 a
 * step, from 3,900,000 to 1,800,000. The unlock price stays the same.
 */
const services = ['Breast cancer', 'Tim mạch và đột quỵ, trọn gói cho cả gia đình', 'Diabetes', 'Sleep'].map(
  (name, index) => ({
    id: index + 1,
    name,
    new_purchase_price: 3_900_000 - index * 700_000,
    unlock_price: 1_250_000,
  }),
);
/**
 * Both slices must cut at the same index, or a service would be listed twice or not at all.
 */
const popular = services.slice(0, 3);
const others = services.slice(3);

export default function LeadOrdersPage() {
  const [lines, setLines] = useState<Lines>([]);
  const chooser = {
    listPopular: popular,
    listService: others,
    listServicesSelect: lines,
    // Starts from the lines of the current render, and what chooseLine returns replaces them
    // whole.
    onPressItem: (isChosen: boolean, service: OrderableService, isUnlock: boolean) =>
      setLines(chooseLine(lines, { service, isUnlock, isChosen })),
  };
  return (
    <States>
      <State isWide name="SelectServiceComponent">
        <SelectServiceComponent {...chooser} title="New service" orderType={OrderType.NEW_UNLOCK} />
      </State>
      <State isWide name="for unlocks">
        <SelectServiceComponent {...chooser} isUnlock orderType={OrderType.UNLOCK} />
      </State>
      <State name="OrderItemsCard">
        <OrderItemsCard
          order={{
            id: 1,
            delivery_address: '12 Example Road',
            cart: { shopping_profiles: [{ id: 1, name: 'Nguyễn Hoàng Thị Phương Uyên', items: lines }] },
          }}
        />
      </State>
      <State isWide name="LeadRow">
        <ExpiryHint />
        <LeadRow
          lead={{ id: 1, contact_name: 'An', remaining_days: 2 }}
          phone="+84901113100"
          showsDays
          onPress={() => 0}
        />
      </State>
    </States>
  );
}
