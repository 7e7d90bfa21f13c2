import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';

interface Props<Item> extends ViewProps {
  items: readonly Item[];
  /** Of a card with the gap after it; the same for all. */
  cardWidth: number;
  /** Before the first card. */
  side: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Stands after the last card. */
  footer?: ReactNode;
  /** Called with new items, and as often as the row moves, while its end is near. */
  onNearEnd?: () => void;
}

const { screenWidth } = Dimens;
/** Of the width of the screen. */
const NEAR = 0.6;

/** Cards of one width that scroll sideways. Only those in reach are drawn, so that a long row costs no more. */
export default function CardRow<Item>(props: Props<Item>) {
  const { items, cardWidth, side, renderItem, footer, onNearEnd, ...others } = props;
  const [first, setFirst] = useState(0);
  const offset = useRef(0);
  const inReach = Math.ceil(screenWidth / cardWidth) + 1;

  const checkEnd = () => {
    const end = side + items.length * cardWidth;
    if (offset.current + screenWidth * (1 + NEAR) >= end) onNearEnd?.();
  };
  const checkNewEnd = useEffectEvent(checkEnd);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list has an end of its own
  useEffect(() => checkNewEnd(), [items]);

  const follow = (position: number) => {
    offset.current = position;
    setFirst(Math.max(Math.floor((position - side) / cardWidth), 0));
    checkEnd();
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      contentContainerStyle={{ paddingLeft: side, paddingRight: side }}
      {...others}
    >
      {items.map((item, index) => (
        <View key={index} style={{ width: cardWidth }}>
          {index >= first - 1 && index <= first + inReach && renderItem(item, index)}
        </View>
      ))}
      {first + inReach >= items.length && footer}
    </ScrollView>
  );
}
