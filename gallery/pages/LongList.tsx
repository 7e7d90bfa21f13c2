import { memo, useState } from 'react';
import { FlatList } from 'react-native';
import List from '../../src/components/lists/List';
import NotificationItem from '../../src/components/rows/NotificationItem';
import PackageItem, { type PackageRecord } from '../../src/components/rows/PackageItem';

interface Row extends PackageRecord {
  id: number;
}

const COLOURS = ['ed3d7f', '27ae60', '5086f2', ''];
const ROWS: Row[] = Array.from({ length: 500 }, (_, id) => ({
  id,
  name: id % 7 === 0 ? `Gói xét nghiệm tầm soát nguy cơ ung thư di truyền ${id + 1}` : `Wellness ${id + 1}`,
  representative_color_code: COLOURS[id % COLOURS.length],
}));

interface Props {
  row: Row;
  onToggle: (id: number) => void;
}

const LongListRow = memo(function LongListRow({ row, onToggle }: Props) {
  return row.id % 3 === 2 ? (
    <NotificationItem
      item={{
        id: row.id,
        state: row.id % 2,
        title: row.name,
        content: 'Xem tại https://example.com',
        created_at: '2026-01-05',
      }}
      index={row.id}
      onClickItem={() => onToggle(row.id)}
    />
  ) : (
    <PackageItem item={row} onClickItem={() => onToggle(row.id)} />
  );
});

export default function LongListPage() {
  const [rows, setRows] = useState(ROWS);
  const [isRefreshing, setRefreshing] = useState(false);
  const toggle = (id: number) =>
    setRows((all) => all.map((row) => (row.id === id ? { ...row, isSelected: !row.isSelected } : row)));
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 800);
  };
  if (location.search.includes('flat'))
    return (
      <FlatList
        data={rows}
        testID="long-list"
        renderItem={({ item }) => <LongListRow row={item} onToggle={toggle} />}
        keyExtractor={({ id }) => String(id)}
      />
    );
  return (
    <List
      data={rows}
      testID="long-list"
      renderItem={({ item }) => <LongListRow row={item} onToggle={toggle} />}
      keyExtractor={({ id }) => String(id)}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  );
}
