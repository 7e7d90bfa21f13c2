import { type ReactElement, type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../../components/lists/List';
import ListEnd from '../../../components/lists/ListEnd';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import type { usePagedList } from '../../../core/request/usePagedList';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';

type Paged<Row> = Pick<
  ReturnType<typeof usePagedList<Row>>,
  | 'rows'
  | 'isLoading'
  | 'isRefreshing'
  | 'hasFailed'
  | 'isLoadingMore'
  | 'hasMoreFailed'
  | 'loadMore'
  | 'reload'
  | 'refresh'
>;

interface Props<Row> {
  list: Paged<Row>;
  /** False: there is nobody whose rows could be asked for. */
  isWanted?: boolean;
  /** Those that are drawn, where some of the list are not. */
  rows?: readonly Row[];
  keyOf: (row: Row) => unknown;
  renderRow: (row: Row, isLast: boolean) => ReactElement | null;
  /** Stands there without rows, `isThereFirst` until they come as well. Some lists have none. */
  empty?: { text: string; isSmall?: boolean; isThereFirst?: boolean };
  /** The list can be pulled down; `filled`: only while it has rows. */
  pull?: 'always' | 'filled';
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** What the rows depend on besides the list. */
  extraData?: unknown;
  /** Room for a bar at the bottom. */
  footer?: ReactNode;
  testID?: string;
}

/** The same row may come on two pages, when others have been put before it meanwhile. */
function withoutRepeats<Row>(rows: readonly Row[], keyOf: (row: Row) => unknown): Row[] {
  const seen = new Set<unknown>();
  return rows.filter((row) => {
    const key = keyOf(row);
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

const FEW = 10;

/** Rows that the service gives page after page, with what stands there before they come and when there are none. */
export default function PagedRows<Row>(props: Props<Row>) {
  const {
    list,
    isWanted = true,
    rows = list.rows,
    keyOf,
    renderRow,
    empty,
    pull,
    header,
    extraData,
    footer,
    testID,
  } = props;
  const data = withoutRepeats(rows, keyOf);
  const canPull = pull === 'always' || (pull === 'filled' && data.length > 0);
  const isMissing = data.length === 0;
  const isLoading = isWanted && list.isLoading;
  const isInView = isLoading && isMissing && !list.hasFailed && Boolean(empty?.isThereFirst);

  // Of the rows that came so few are drawn that nobody could scroll to the next page
  const isCut = data.length < FEW && data.length < list.rows.length && !list.hasMoreFailed;
  const loadMore = useEffectEvent(() => void list.loadMore());
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each page
  useEffect(() => {
    if (isCut) loadMore();
  }, [isCut, list.rows.length]);

  return (
    <View style={styles.area}>
      <List
        data={data}
        extraData={[extraData, data.length]}
        renderItem={({ item, index }) => renderRow(item, index === data.length - 1)}
        keyExtractor={(row, index) => String(keyOf(row) ?? index)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
        {...(canPull && { refreshing: list.isRefreshing, onRefresh: list.refresh })}
        ListHeaderComponent={header}
        ListFooterComponent={
          <>
            {isMissing && list.hasFailed && <TryAgain onPress={list.reload} />}
            {isMissing && !list.hasFailed && empty && (empty.isThereFirst || !isLoading) && (
              <EmptyState
                drawing={empty.isSmall ? Images.bg_no_lead_found : Images.LeadsEmpty}
                // Nobody knows yet whether there are none
                text={isLoading ? '' : empty.text}
                style={empty.isSmall && styles.small}
              />
            )}
            {isInView && <LoadingComponent style={[styles.inView, { marginTop: empty?.isSmall ? -SMALL : -WIDE }]} />}
            {(!isMissing || isCut) && <ListEnd {...list} />}
            {footer}
          </>
        }
        testID={testID}
      />
      {isLoading && !isInView && <LoadingComponent style={styles.veil} />}
    </View>
  );
}

/** What the view for an empty list leaves free around itself. */
const SMALL = scale(28);
const WIDE = scale(72);

const styles = StyleSheet.create({
  area: { flex: 1 },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  /** Below the drawing, in the place of the words. */
  inView: { position: 'relative', backgroundColor: 'transparent' },
  small: { paddingVertical: SMALL },
});
