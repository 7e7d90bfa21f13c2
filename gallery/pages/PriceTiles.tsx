/*
 * Shows the shop's price tiles side by side, fed with made-up services in place of fetched ones.
 * Small builders make the price fields, and the services are spread from one plain record, so a
 * case differs from it just in the fields it names. The page walks two name-to-service records and
 * uses each name both as label and as React key, while the current shop's tile gets a wide place
 * above them.
 */
import { StyleSheet, View } from 'react-native';
import type { ShopService } from '../../src/core/shop/records';
import { buyType } from '../../src/foundation/constants/commerce';
import NewShopItem from '../../src/shop/priceTiles/NewShopItem';
import ProductShoppingItem from '../../src/shop/priceTiles/ProductShoppingItem';
import TestCategoryItem from '../../src/shop/priceTiles/TestCategoryItem';
import { State, States } from '../States';

const written = (value: number) => ({ VND: { value } });
const price = (value: number) => ({ price: value, price_by_currencies: written(value) });
/**
 * The voucher follows from the two amounts: best(1_520_000) is below the default original of
 * 1_900_000 and carries one, while best(1_900_000) gets null. The price for a new purchase stays
 * at 1_900_000 whatever original is passed.
 */
const best = (value: number, original = 1_900_000) => ({
  ...price(value),
  original_price: original,
  original_price_by_currencies: written(original),
  original_new_purchase_price: 1_900_000,
  original_new_purchase_price_by_currencies: written(1_900_000),
  voucher: value < original ? { id: 1 } : null,
});

const plain: ShopService = {
  id: 1,
  name: 'Nutrition',
  hint_text: 'Vitamins, fats, sugars',
  for_sale: true,
  ...price(1_900_000),
  best_purchase_price: best(1_900_000),
};
const long: ShopService = {
  ...plain,
  name: 'Chế độ dinh dưỡng và vận động theo gen cho cả gia đình',
  best_purchase_price: best(1_520_000),
};

/**
 * In the sale case the limited price of 1_000_000 stands beside the best_purchase_price of
 * 1_900_000 kept from plain. The unlock case passes 1_250_000 as both value and original, so it
 * has no voucher although a new purchase costs 1_900_000.
 */
const classic: Record<string, ShopService> = {
  plain,
  'with a voucher, long name': long,
  'on sale': { ...plain, limited_sale: { purchase: price(1_000_000) } },
  'to unlock': { ...plain, best_unlock_price: best(1_250_000, 1_250_000), unlockable_customers: [{ id: 1 }] },
};

const forPerson: Record<string, ShopService> = {
  'for one person, with a voucher': { ...plain, can_buy: true, best_price: best(1_000_000) },
  'bought already': { ...plain, buy_type: buyType.HAS_BOUGHT },
  'part of another test': { ...plain, included_services: [{ name: 'Whole life' }] },
};

/**
 * Unlocking has equal best and original prices, so there is nothing to strike off, while buying
 * new drops from 1_900_000 to 1_520_000, which is 20% less.
 */
const current: ShopService = {
  ...plain,
  short_description: '<p>Which vitamins, fats and sugars your body handles well, with a diet plan to go by.</p>',
  tag_lines: [{ name: 'Often chosen' }],
  best_price_unlock: 1_250_000,
  best_price_unlock_by_currencies: written(1_250_000),
  original_price_unlock: 1_250_000,
  original_price_unlock_by_currencies: written(1_250_000),
  best_price_buy_new: 1_520_000,
  best_price_buy_new_by_currencies: written(1_520_000),
  original_price_buy_new: 1_900_000,
  original_price_buy_new_by_currencies: written(1_900_000),
};

export default function PriceTilesPage() {
  return (
    <States>
      <State name="current shop" isWide>
        <TestCategoryItem item={current} isActivePayment />
      </State>
      <State name="current shop, payments off" isWide>
        <TestCategoryItem item={{ ...current, tag_lines: [] }} isActivePayment={false} />
      </State>
      <View style={styles.tiles}>
        {Object.entries(classic).map(([name, item]) => (
          <State key={name} name={name}>
            <NewShopItem item={item} isActivePayment />
          </State>
        ))}
        {Object.entries(forPerson).map(([name, item]) => (
          <State key={name} name={name}>
            <ProductShoppingItem item={item} isActivePayment />
          </State>
        ))}
      </View>
    </States>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 } });
