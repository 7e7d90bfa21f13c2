import type { ShopCategory, ShopService } from '../../core/shop/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { removeAccents } from '../../foundation/formats/words';

type Categories = readonly Partial<ShopCategory>[];

const itemsOf = (categories: Categories): ShopService[] =>
  categories.flatMap(({ test_categories }) => arrayFormat(test_categories));

/** The items of all categories whose names hold the words, each once; none without words. */
export function findItems(categories: Categories, text: string): ShopService[] {
  const wanted = removeAccents(text);
  if (!wanted) return [];
  const items = new Map<unknown, ShopService>();
  for (const item of itemsOf(categories)) {
    if (!items.has(item.id)) items.set(item.id, item);
  }
  return [...items.values()].filter(({ name, display_name }) =>
    [name, display_name].some((each) => removeAccents(each ?? '').includes(wanted)),
  );
}
