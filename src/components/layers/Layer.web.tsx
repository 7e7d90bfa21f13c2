import { type ComponentRef, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP } from './floating';

interface Props {
  isCovered: boolean;
  /** What lies under it can't be used. */
  holdsUser?: boolean;
  children: ReactNode;
}

/** Lets touches through beside its content. While it is covered neither the Tab key nor a screen reader reaches it. */
export function Layer({ isCovered, holdsUser, children }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useLayoutEffect(() => {
    // In a browser a view is an element of the page
    (view.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isCovered);
  }, [isCovered]);

  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
      {holdsUser && <Shield />}
    </View>
  );
}

/** Takes the clicks that were meant for what was there before. */
function Shield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
