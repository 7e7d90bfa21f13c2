import { type ComponentRef, useRef } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { useReducedMotion } from '../../platform/assistance/useAssistance';

/** The library has it, its types don't. */
type Scrolled = ComponentRef<typeof ScrollView> & { getInnerViewRef: () => HostInstance | null };

/** Between the field and the end of what can be seen. */
const ROOM = 12;

/**
 * What scrolls within a sheet or dialog. The keyboard leaves it less room, and an iPhone lets the field that is typed
 * into disappear below its end.
 */
export default function LayerScroll({ onLayout, ...others }: ScrollViewProps) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const seen = useRef({ top: 0, height: 0 });
  const isStill = useReducedMotion();

  const showTyped = () => {
    const content = (view.current as Scrolled | null)?.getInnerViewRef();
    if (!content) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_x, top, _width, height) => {
      const hidden = top + height + ROOM - seen.current.top - seen.current.height;
      // Of a field that is higher than the room its beginning stays
      const y = Math.min(seen.current.top + hidden, top);
      if (hidden > 0) view.current?.scrollTo({ y, animated: !isStill });
    });
  };

  return (
    <ScrollView
      {...others}
      ref={view}
      onScroll={({ nativeEvent }) => {
        seen.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={(event) => {
        const { height } = event.nativeEvent.layout;
        const isLower = height < seen.current.height;
        seen.current.height = height;
        if (isLower) showTyped();
        onLayout?.(event);
      }}
    />
  );
}
