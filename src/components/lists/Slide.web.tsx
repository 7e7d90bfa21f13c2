import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SlideProps } from './SlideProps';

/** One place in a row of slides. */
export default function Slide({ width, isCopy, children }: SlideProps) {
  const slide = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    // In a browser a view is an element of the page
    (slide.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isCopy);
  }, [isCopy]);
  return (
    <View ref={slide} style={{ width }}>
      {children}
    </View>
  );
}
