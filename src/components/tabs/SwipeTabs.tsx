import { type ReactNode, type Ref, useDeferredValue, useImperativeHandle, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { Layer } from '../layers/Layer';
import { useSlides } from '../lists/useSlides';
import ScrollableTab, { type TabLook } from './ScrollableTab';

export interface SwipeTabsHandle {
  goToPage: (page: number) => void;
}

export interface TabPage {
  label: string;
  content: ReactNode;
}

interface SwipeTabsProps extends TabLook {
  ref?: Ref<SwipeTabsHandle>;
  pages: readonly TabPage[];
  /** The page that is shown first. */
  initialPage?: number;
  /** Told of each new page, whether it was swiped or pressed. */
  onChangePage?: (page: number) => void;
  /** The screen draws the tabs itself, and turns the pages by the handle. */
  hidesBar?: boolean;
}

/** Pages beside each other under a bar of tabs. A page is drawn once its neighbour has been opened, and then stays. */
export default function SwipeTabs({ ref, pages, initialPage = 0, onChangePage, hidesBar, ...look }: SwipeTabsProps) {
  const [active, setActive] = useState(initialPage);
  const [width, setWidth] = useState<number>(Dimens.screenWidth);
  // The neighbours wait until the open page stands
  const centre = useDeferredValue<number | undefined>(active, undefined);
  const [drawn, setDrawn] = useState<readonly number[]>([]);
  const near = centre === undefined ? [] : [centre - 1, centre, centre + 1].filter((page) => !drawn.includes(page));
  if (near.length > 0) setDrawn([...drawn, ...near]);

  const open = (page: number) => {
    if (page === active || !pages[page]) return;
    setActive(page);
    onChangePage?.(page);
  };
  const { row, rowProps, show } = useSlides({ slideWidth: width, first: initialPage, onNear: open });
  const goToPage = (page: number) => {
    show(page);
    open(page);
  };
  useImperativeHandle(ref, () => ({ goToPage }));
  // In a browser a covered screen has no width, and the tabs would come back at their first page
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width) return;
    setWidth(layout.width);
    // Or at another one than was opened meanwhile
    if (layout.width === width) show(active, false);
  };

  return (
    <View style={styles.fill} onLayout={measure}>
      {!hidesBar && (
        <ScrollableTab {...look} tabs={pages.map(({ label }) => label)} activeTab={active} goToPage={goToPage} />
      )}
      <ScrollView ref={row} {...rowProps} style={!hidesBar && styles.pages} keyboardShouldPersistTaps="handled">
        {pages.map(({ content }, page) => (
          <View key={page} style={[styles.fill, { width }]}>
            <Layer isCovered={page !== active} isReturnedTo={false}>
              {(page === active || drawn.includes(page)) && content}
            </Layer>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Below the line that marks the active tab
  pages: { marginTop: scale(5) },
});
