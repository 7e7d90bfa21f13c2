import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { useButtonsAside } from '../floating/freeScreens';
import { useRoomForButtons } from '../floating/useRoomForButtons';
import { LayerLevel } from '../layers/floating';
import RefreshControl from './RefreshControl';
import { useKeptPlace } from './useKeptPlace';

export interface ListProps<Item> extends Omit<FlashListProps<Item>, 'refreshControl'> {
  /** Lines between the rows, and none after the last one; a style says where they begin and end: where the words do. */
  lines?: boolean | ViewStyle;
}

/** As many as fit in a window come at once: the library would add two at a time, and measure them all each time. */
const FIRST_ROWS = { initialDrawBatchSize: 8 };

/** The library would move up with a new first row, and hide it together with what stands above it. */
const STAYS = { disabled: true };

/**
 * A long list: it draws what is in view and uses the views of rows that have left again, so a row keeps no state
 * of its own. Memoised rows are drawn anew only when their own properties change.
 */
export default function List<Item>({ refreshing, onRefresh, lines, ...others }: ListProps<Item>) {
  const control = onRefresh && <RefreshControl refreshing={Boolean(refreshing)} onRefresh={() => onRefresh()} />;
  // A footer makes the room itself, and the rows of a sheet have no buttons over them
  const needsNone = useContext(LayerLevel) > 0 || others.horizontal || others.ListFooterComponent;
  const room = useRoomForButtons();
  const paddingBottom = needsNone ? 0 : room;
  const contentContainerStyle = StyleSheet.flatten([{ paddingBottom }, others.contentContainerStyle]);
  const measuring = useButtonsAside(others);
  const { run, kept } = useKeptPlace<FlashListRef<Item>>(
    { ...others, ...measuring, contentContainerStyle },
    !others.data?.length,
  );
  const { renderItem } = others;
  const withLine: ListProps<Item>['renderItem'] = (row) => (
    <>
      {row.index > 0 && <View style={[styles.line, lines !== true && lines]} />}
      {renderItem?.(row)}
    </>
  );
  return (
    <FlashList
      key={run}
      maintainVisibleContentPosition={STAYS}
      {...others}
      renderItem={lines ? withLine : renderItem}
      contentContainerStyle={contentContainerStyle}
      {...measuring}
      {...kept}
      overrideProps={FIRST_ROWS}
      refreshControl={control || undefined}
    />
  );
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: Colors.whisperGrey } });
