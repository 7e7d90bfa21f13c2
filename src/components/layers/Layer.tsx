import { useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isDoubleTap } from './floating';
import type { LayerProps } from './LayerProps';

/** Lets touches through beside its content. Screen readers pass over it while it is covered. */
export function Layer(props: LayerProps) {
  const { isCovered, holdsUser = false, isReturnedTo = true, isOpenedByPress = false, onEscape, children } = props;
  const shownAt = useRef(0);
  useLayoutEffect(() => {
    shownAt.current = holdsUser || isOpenedByPress ? Date.now() : 0;
    // It would lie over what opens, which makes room only for a keyboard that comes later
    if (holdsUser) Keyboard.dismiss();
  }, [holdsUser, isOpenedByPress]);
  useLayoutEffect(() => {
    if (!isCovered || !isReturnedTo) return undefined;
    return () => {
      shownAt.current = Date.now();
    };
  }, [isCovered, isReturnedTo]);

  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      onStartShouldSetResponderCapture={() => isDoubleTap(shownAt.current)}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      onAccessibilityEscape={onEscape}
    >
      {children}
    </View>
  );
}
