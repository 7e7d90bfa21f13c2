import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { reducedMotion } from '../../platform/assistance';
import { useScrollRest } from './useScrollRest';

interface Slides {
  slideWidth: number;
  /** The slide that is shown first. */
  first: number;
  /** Told as soon as another slide fills most of the row, but not of those that `show` passes by. */
  onNear?: (slide: number) => void;
  onRest?: (slide: number) => void;
}

/** A row that always comes to rest on one of its slides. */
export function useSlides({ slideWidth, first, onNear, onRest }: Slides) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const near = useRef(first);
  const target = useRef<number>(undefined);

  const reach = (slide: number) => {
    if (slide === target.current) target.current = undefined;
    if (slide === near.current || target.current !== undefined) return;
    near.current = slide;
    onNear?.(slide);
  };
  const show = (slide: number, animated = !reducedMotion.isOn()) => {
    target.current = slide;
    near.current = slide;
    row.current?.scrollTo({ x: slide * slideWidth, animated });
  };

  const rest = useScrollRest(({ x }) => {
    const slide = Math.round(x / slideWidth);
    if (target.current !== undefined && target.current !== slide) {
      // A busy browser has paused on the way
      show(target.current);
      return;
    }
    reach(slide);
    onRest?.(slide);
  });

  useLayoutEffect(() => {
    // Browsers know no first offset, and every width needs another one
    row.current?.scrollTo({ x: near.current * slideWidth, animated: false });
  }, [slideWidth]);

  const rowProps: ScrollViewProps = {
    ...rest,
    horizontal: true,
    // The interval is the phone's, paging the browser's way to the same
    pagingEnabled: true,
    snapToInterval: slideWidth,
    disableIntervalMomentum: true,
    decelerationRate: 'fast',
    showsHorizontalScrollIndicator: false,
    contentOffset: { x: first * slideWidth, y: 0 },
    scrollEventThrottle: 16,
    // Browsers don't tell when a drag begins
    onTouchStart: (event) => {
      target.current = undefined;
      rest.onTouchStart?.(event);
    },
    onScroll: (event) => {
      // Browsers report a last step late: of a screen that has been covered meanwhile, all is 0
      if (event.nativeEvent.layoutMeasurement?.width === 0) return;
      reach(Math.round(event.nativeEvent.contentOffset.x / slideWidth));
      rest.onScroll?.(event);
    },
  };
  return { row, rowProps, show, near };
}
