import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import RefreshControl from './RefreshControl';
import { useKeptPlace } from './useKeptPlace';

export interface ListProps<Item> extends Omit<FlashListProps<Item>, 'refreshControl'> {
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * A long list: it draws what is in view and uses the views of rows that have left again, so a row keeps no state
 * of its own. Memoised rows are drawn anew only when their own properties change.
 */
export default function List<Item>({ refreshing, onRefresh, ...others }: ListProps<Item>) {
  const control = onRefresh && <RefreshControl refreshing={Boolean(refreshing)} onRefresh={() => onRefresh()} />;
  return <FlashList {...others} {...useKeptPlace(others)} refreshControl={control || undefined} />;
}
