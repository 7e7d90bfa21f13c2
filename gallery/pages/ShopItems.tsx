/*
 * Shows discounted services, ordered rows and the two notes on currency. The services share one
 * set of prices and differ in name, hint, amount or whether they are for sale.
 */
import { ScrollView } from 'react-native';
import CurrencyDisclaimerPopup from '../../src/cart/currencyNote/CurrencyDisclaimerPopup';
import OrderedItem from '../../src/components/rows/OrderedItem';
import type { ShopService } from '../../src/core/shop/records';
import { disclaimerType } from '../../src/foundation/constants/commerce';
import ServiceDiscountItem from '../../src/shop/priceTiles/ServiceDiscountItem';
import { State, States } from '../States';

const LONG = 'Gói xét nghiệm tầm soát nguy cơ ung thư di truyền cho cả gia đình';
/**
 * Carries the amount twice, as a number and as text ready to show: 4_500_000 becomes 4.500.000đ
 * with Vietnamese grouping.
 */
const dong = (value: number) => ({ VND: { value, formatted: `${value.toLocaleString('vi')}đ` } });
const discounted = {
  for_sale: true,
  price: 4_500_000,
  price_by_currencies: dong(4_500_000),
  lowest_price_by_currencies: dong(3_200_000),
};

/**
 * What stands after the spread wins, so the order matters: for_sale: false would be lost if it
 * came before discounted. The second test replaces just the price by currency, for a longer
 * amount, and keeps the lowest price of 3_200_000.
 */
const tests: ShopService[] = [
  { id: 1, name: 'Nutrition', ...discounted },
  { id: 2, name: LONG, hint_text: 'For the whole family', ...discounted, price_by_currencies: dong(24_500_000) },
  { id: 3, name: 'Not for sale', ...discounted, for_sale: false },
];

export default function ShopItemsPage() {
  return (
    <States>
      <State name="ServiceDiscountItem">
        <ScrollView horizontal contentContainerStyle={{ gap: 16, padding: 4 }}>
          {tests.map((test) => (
            <ServiceDiscountItem key={test.id} item={test} isActivePayment />
          ))}
        </ScrollView>
      </State>
      <State name="OrderedItem">
        <OrderedItem name="Nutrition" count={2} isUnlock={false} />
        <OrderedItem name={LONG} count={1} isUnlock />
      </State>
      <State name="CurrencyDisclaimerPopup">
        <CurrencyDisclaimerPopup type={disclaimerType.DISCLAIMER_TYPE_CHECKOUT} />
        <CurrencyDisclaimerPopup type={disclaimerType.DISCLAIMER_TYPE_TRANSACTION} />
      </State>
    </States>
  );
}
