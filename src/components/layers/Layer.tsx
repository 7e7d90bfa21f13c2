import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDoubleTap } from './floating';
import type { LayerProps } from './LayerProps';

/** Lets touches through beside its content. Screen readers pass over it while it is covered. */
export function Layer({ isCovered, holdsUser = false, onEscape, children }: LayerProps) {
  const shownAt = useRef(0);
  useLayoutEffect(() => {
    shownAt.current = holdsUser ? Date.now() : 0;
  }, [holdsUser]);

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
