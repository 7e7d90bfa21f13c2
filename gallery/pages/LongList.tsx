/*
 * Feeds the shared list 500 rows of two kinds, to try scrolling, toggling and pulling to refresh
 * at length. A press sends the row's id up to the page, which swaps that one record in its state;
 * the memoised row then redraws only where the record changed.
 */
import { memo, useState } from 'react';
import List from '../../src/components/lists/List';
import NotificationItem from '../../src/components/rows/NotificationItem';
import PackageItem, { type PackageRecord } from '../../src/components/rows/PackageItem';

interface Row extends PackageRecord {
  id: number;
}

const COLOURS = ['ed3d7f', '27ae60', '5086f2', ''];
/**
 * Ids 0, 7, 14 and so on get a long name, so rows of unequal length are mixed in.
 */
const ROWS: Row[] = Array.from({ length: 500 }, (_, id) => ({
  id,
  name: id % 7 === 0 ? `Gói xét nghiệm tầm soát nguy cơ ung thư di truyền ${id + 1}` : `Wellness ${id + 1}`,
  representative_color_code: COLOURS[id % COLOURS.length],
}));

/**
 * True for ids 2, 5, 8 and so on. The row's choice of component and the list's item type both ask
 * here, so they can't disagree.
 */
const isNotification = ({ id }: Row) => id % 3 === 2;

interface Props {
  row: Row;
  onToggle: (id: number) => void;
}

/** Binds the record, and is drawn anew only with another one. */
const LongListRow = memo(function LongListRow({ row, onToggle }: Props) {
  const toggle = () => onToggle(row.id);
  const { id, name } = row;
  return isNotification(row) ? (
    <NotificationItem
      item={{ id, state: id % 2, title: name, content: 'Xem tại https://example.com', created_at: '2026-01-05' }}
      index={id}
      onClickItem={toggle}
    />
  ) : (
    <PackageItem item={row} onClickItem={toggle} />
  );
});

/**
 * Copies the matching row and returns the others as the same objects, which is what lets memo skip
 * them.
 */
const withToggled = (wanted: number) => (rows: Row[]) =>
  rows.map((row) => (row.id === wanted ? { ...row, isSelected: !row.isSelected } : row));

export default function LongListPage() {
  const [rows, setRows] = useState(ROWS);
  const [isRefreshing, setRefreshing] = useState(false);
  // Kept in state to have one identity for the life of the page; a new function on each render
  // would defeat the memo of the rows. The updater form reads the latest rows, so the function
  // never goes stale.
  const [toggle] = useState(() => (id: number) => setRows(withToggled(id)));
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 800);
  };

  return (
    <List
      data={rows}
      testID="long-list"
      renderItem={({ item }) => <LongListRow row={item} onToggle={toggle} />}
      getItemType={(row) => (isNotification(row) ? 'notification' : 'package')}
      keyExtractor={({ id }) => String(id)}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  );
}
