import { type ComponentRef, type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** Lets touches through beside its content. While it is covered neither the Tab key nor a screen reader reaches it. */
export function Layer({ isCovered, children }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useLayoutEffect(() => {
    // In a browser a view is an element of the page
    (view.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isCovered);
  }, [isCovered]);

  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  );
}
