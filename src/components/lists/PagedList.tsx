import { type ReactElement, type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsInFront } from '../../core/request/useIsInFront';
import type { usePagedList } from '../../core/request/usePagedList';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import EmptyState from '../loading/EmptyState';
import LoadingComponent from '../loading/LoadingComponent';
import Outdated from '../loading/Outdated';
import TryAgain from '../loading/TryAgain';
import List, { type ListProps } from './List';
import ListEnd from './ListEnd';

type AllOf<Row> = ReturnType<typeof usePagedList<Row>>;

/** What comes as a whole has no further pages. */
type Paged<Row> = Pick<
  AllOf<Row>,
  'rows' | 'isLoading' | 'isRefreshing' | 'hasFailed' | 'hasReloadFailed' | 'reload' | 'refresh'
> &
  Partial<Pick<AllOf<Row>, 'isLoadingMore' | 'hasMoreFailed' | 'loadMore'>>;

interface Props<Row> {
  /** What `usePagedList` gives. */
  list: Paged<Row>;
  keyOf: (row: Row) => unknown;
  renderRow: (row: Row, index: number, isLast: boolean) => ReactElement | null;
  /** Those that are drawn, where some of the list are not. */
  rows?: readonly Row[];
  /** Stands there when the service has no rows: one sentence, or an `EmptyState` with more. */
  empty?: ReactNode;
  /** The page only searches: its sentence stands where those of all searches stand. */
  isSearch?: boolean;
  /** Grey blocks in the shape of the first rows. */
  loading?: ReactNode;
  /** As those of `List`. */
  lines?: ListProps<Row>['lines'];
  /** The rows keep their own distance from the window's edges. */
  toEdge?: boolean;
  /** Both scroll with the rows, and stand there without rows, too. */
  header?: ReactNode;
  footer?: ReactNode;
  /** What the rows depend on besides the list. */
  extraData?: unknown;
  style?: StyleProp<ViewStyle>;
  /** Of what scrolls. */
  contentStyle?: ViewStyle;
  testID?: string;
}

/** The same row may come on two pages, when others have been put before it meanwhile. */
function withoutRepeats<Row>(rows: readonly Row[], keyOf: (row: Row) => unknown): Row[] {
  const seen = new Set<unknown>();
  return rows.filter((row) => {
    const key = keyOf(row);
    if (key === undefined) return true;
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

/** Fewer may not fill the window, and nobody could scroll to the next page. */
const FEW = 10;

/** Rows that the service gives page after page, with what stands there before they come and when there are none. */
export default function PagedList<Row>(props: Props<Row>) {
  const { list, keyOf, renderRow, rows = list.rows, empty, isSearch, loading, toEdge = false } = props;
  const data = withoutRepeats(rows, keyOf);
  const isMissing = data.length === 0;
  const isInFront = useIsInFront();

  const isCut = data.length < FEW && data.length < list.rows.length && !list.hasMoreFailed;
  const loadMore = useEffectEvent(() => void list.loadMore?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each page
  useEffect(() => {
    if (isCut) loadMore();
  }, [isCut, list.rows.length]);

  // The room above the first card would move the sentence of a search out of its place
  const isFruitless = isSearch && isMissing && !list.isLoading && !list.hasFailed;
  const inPlace = list.isLoading ? (
    loading || <LoadingComponent style={styles.loading} />
  ) : list.hasFailed ? (
    <TryAgain onPress={list.reload} />
  ) : isCut && list.isLoadingMore ? null : typeof empty === 'string' ? (
    <EmptyState text={empty} isSearch={isSearch} />
  ) : (
    empty
  );

  return (
    <View style={[styles.area, props.style]}>
      <List
        data={data}
        extraData={[props.extraData, data.length]}
        renderItem={({ item, index }) => renderRow(item, index, index === data.length - 1)}
        keyExtractor={(row, index) => String(keyOf(row) ?? index)}
        lines={props.lines}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        // A covered one has no size in a browser, and its end would always be in view
        // After a page that didn't come the footer's height changes, which would ask again and again: it has a button
        onEndReached={isInFront && !list.hasMoreFailed ? list.loadMore : undefined}
        onEndReachedThreshold={0.5}
        refreshing={list.isRefreshing}
        onRefresh={list.refresh}
        contentContainerStyle={{
          ...(!toEdge && styles.inset),
          ...props.contentStyle,
          ...(isFruitless && { paddingTop: 0 }),
        }}
        ListHeaderComponent={
          <>
            {props.header}
            {list.hasReloadFailed && <Outdated onPress={list.reload} />}
          </>
        }
        ListFooterComponent={
          <>
            {isMissing && inPlace}
            {list.loadMore && (!isMissing || isCut) && <ListEnd {...list} loadMore={list.loadMore} />}
            {props.footer}
          </>
        }
        testID={props.testID}
      />
      {/* Those of a text typed before stay until others arrive */}
      {list.isLoading && !isMissing && <LoadingComponent style={styles.veil} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  inset: { paddingHorizontal: percentOfWidth(5) },
  loading: { position: 'relative', minHeight: scale(240), backgroundColor: 'transparent' },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
