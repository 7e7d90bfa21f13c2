import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import EmptyState from '../../components/loading/EmptyState';
import TryAgain from '../../components/loading/TryAgain';
import TestCategoryHolder from '../../components/skeletons/TestCategoryHolder';
import type { usePagedList } from '../../core/request/usePagedList';
import type { ShopService } from '../../core/shop/records';
import { useActivePayment } from '../../core/store/hooks';
import { scale } from '../../foundation/theme/sizes';
import TestCategoryItem from '../priceTiles/TestCategoryItem';

interface Props {
  list: ReturnType<typeof usePagedList<ShopService, never>>;
  /** In the place of the items when there are none. */
  empty: ReactNode;
  testID: string;
}

const PLACEHOLDERS = [0, 1, 2];

/** Items of the current shop, page after page. */
export default function SaleList({ list, empty, testID }: Props) {
  const isActivePayment = useActivePayment();
  if (list.isLoading && !list.rows.length) {
    return (
      <View style={styles.placeholders}>
        {PLACEHOLDERS.map((place) => (
          <TestCategoryHolder key={place} />
        ))}
      </View>
    );
  }
  return (
    <List
      data={list.rows}
      renderItem={({ item }) => <TestCategoryItem item={item} isActivePayment={isActivePayment} />}
      extraData={isActivePayment}
      keyExtractor={(_, index) => String(index)}
      ListEmptyComponent={
        list.hasFailed ? (
          <TryAgain onPress={list.reload} />
        ) : typeof empty === 'string' ? (
          <EmptyState isSearch text={empty} />
        ) : (
          <View>{empty}</View>
        )
      }
      ListFooterComponent={<ListEnd {...list} />}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.5}
      refreshing={list.isRefreshing}
      onRefresh={list.refresh}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  placeholders: { paddingTop: scale(24) },
  list: { paddingTop: scale(14) },
});
