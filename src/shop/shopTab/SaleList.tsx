import { StyleSheet } from 'react-native';
import PagedList from '../../components/lists/PagedList';
import TestCategoryHolder from '../../components/skeletons/TestCategoryHolder';
import type { usePagedList } from '../../core/request/usePagedList';
import type { ShopService } from '../../core/shop/records';
import { useActivePayment } from '../../core/store/hooks';
import { scale } from '../../foundation/theme/sizes';
import TestCategoryItem from '../priceTiles/TestCategoryItem';

interface Props {
  list: ReturnType<typeof usePagedList<ShopService, never>>;
  /** In the place of the items when there are none. */
  empty: string;
  isSearch?: boolean;
  testID: string;
}

const PLACEHOLDERS = [0, 1, 2];

/** Items of the current shop, page after page. */
export default function SaleList({ list, ...others }: Props) {
  const isActivePayment = useActivePayment();
  return (
    <PagedList
      toEdge
      list={list}
      keyOf={({ id }) => id}
      renderRow={(item) => <TestCategoryItem item={item} isActivePayment={isActivePayment} />}
      extraData={isActivePayment}
      loading={PLACEHOLDERS.map((place) => <TestCategoryHolder key={place} />)}
      contentStyle={styles.list}
      {...others}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingTop: scale(14) } });
