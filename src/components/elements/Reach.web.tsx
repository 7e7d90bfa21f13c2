import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { ReachProps } from './ReachProps';

/** What is drawn, and out of reach for keyboard and screen reader while it `isHidden`. */
export default function Reach({ isHidden, ...view }: ReachProps) {
  const content = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    // In a browser a view is an element of the page
    (content.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isHidden);
  }, [isHidden]);
  return <View ref={content} {...view} />;
}
