import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import Reach from '../elements/Reach';
import { useHold } from './useHold';
import { useSlides } from './useSlides';

interface CarouselProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of the whole row. */
  width?: number;
  /** In a narrower slide its neighbours look in from both sides. */
  slideWidth?: number;
  /** After the last slide comes the first again. */
  loop?: boolean;
  /**
   * Milliseconds after which the next slide comes by itself, while nobody touches the row or has the focus there, and
   * never for whoever wants less motion.
   */
  autoplay?: number;
  /** Told whenever the row has come to rest. */
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** As many slides are repeated at each end of a loop: a quick finger gets no further before it rests. */
const CLONES = 3;

/** Slides in a row, of which one is in view. A finger and a mouse move it. */
export default function Carousel<Item>(props: CarouselProps<Item>) {
  const { items, renderItem, width = Dimens.screenWidth, slideWidth = width, autoplay, onChange } = props;
  const screen = useContext(NavigationContext);
  const { holdProps, isHeld } = useHold();
  const isStill = useReducedMotion();
  const count = items.length;
  const clones = props.loop && count > 1 ? CLONES : 0;
  const indexOf = (slide: number) => (count > 0 ? (slide - clones + count * CLONES) % count : 0);

  const { row, rowProps, show, near } = useSlides({
    slideWidth,
    first: clones,
    onRest: (slide) => {
      const index = indexOf(slide);
      if (slide !== index + clones) show(index + clones, false);
      onChange?.(index);
    },
  });

  const showNext = useEffectEvent(() => {
    if (isHeld() || (screen && !screen.isFocused())) return;
    const isLast = !clones && near.current === count - 1;
    show(isLast ? 0 : near.current + 1);
  });
  useEffect(() => {
    if (!autoplay || isStill || count < 2) return;
    const timer = setInterval(() => showNext(), autoplay);
    return () => clearInterval(timer);
  }, [autoplay, isStill, count]);

  const side = (width - slideWidth) / 2;
  const slides = Array.from({ length: count + 2 * clones }, (_, slide) => ({ slide, index: indexOf(slide) }));

  return (
    <View style={[{ width }, props.style]} {...holdProps}>
      <ScrollView
        ref={row}
        {...rowProps}
        style={{ scrollPaddingLeft: side } as ViewStyle}
        contentContainerStyle={{ paddingHorizontal: side }}
      >
        {slides.map(({ slide, index }) => {
          const item = items[index];
          return (
            // A copy only fills the end of an endless row
            <Reach key={slide} style={{ width: slideWidth }} isHidden={slide !== index + clones}>
              {item !== undefined && renderItem(item, index)}
            </Reach>
          );
        })}
      </ScrollView>
    </View>
  );
}
