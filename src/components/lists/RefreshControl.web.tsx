import { type ComponentRef, cloneElement, type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { followPull } from './followPull';

/** How far the page stands open while it refreshes, and how far it must be pulled for that. */
const OPEN = 56;

interface Props extends RefreshControlProps {
  /** The scroll view that it is given to wraps itself in it. */
  children?: ReactElement<ScrollViewProps>;
}

type Box = ComponentRef<typeof View>;
const elementOf = (box: Box | null) => box as unknown as HTMLElement | null;

/** Written straight to the page: a redraw for each step of the finger would stutter on slow phones. */
function place(page: Box | null, spinner: Box | null, distance: number, isHeld = false): void {
  const share = Math.min(distance / OPEN, 1);
  const transition = isHeld ? 'none' : 'transform .25s, opacity .25s';
  const transform = distance > 0 ? `translateY(${distance}px)` : 'none';
  Object.assign(elementOf(page)?.style ?? {}, { transition, transform });
  Object.assign(elementOf(spinner)?.style ?? {}, { transition, transform: `scale(${share})`, opacity: String(share) });
}

/** Pull to refresh for any scroll view or list: `refreshControl={<RefreshControl … />}`. */
export default function RefreshControl({ refreshing, onRefresh, enabled = true, style, children }: Props) {
  const page = useRef<Box>(null);
  const spinner = useRef<Box>(null);

  const settle = useEffectEvent(() => place(page.current, spinner.current, refreshing ? OPEN : 0));
  const release = useEffectEvent((distance: number) => {
    if (distance >= OPEN && !refreshing) onRefresh?.();
    // By then the screen has said whether it refreshes
    setTimeout(() => settle(), 0);
  });

  useEffect(() => place(page.current, spinner.current, refreshing ? OPEN : 0), [refreshing]);
  useEffect(() => {
    const area = elementOf(page.current)?.firstElementChild;
    if (!enabled || !(area instanceof HTMLElement)) return;
    return followPull(area, {
      onPull: (distance) => place(page.current, spinner.current, distance, true),
      onRelease: (distance) => release(distance),
    });
  }, [enabled]);

  return (
    <View style={[style, styles.frame]}>
      <View ref={spinner} style={styles.spinner} aria-hidden={!refreshing}>
        <ActivityIndicator color={Colors.lightBlue} animating={refreshing} hidesWhenStopped={false} />
      </View>
      <View ref={page} style={styles.page}>
        {children && cloneElement(children, { style: [children.props.style, styles.area] })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Around the page, whose own box keeps the padding and the border
  frame: { overflow: 'hidden', padding: 0, borderWidth: 0 },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: OPEN, justifyContent: 'center', opacity: 0 },
  page: { flexGrow: 1, flexShrink: 1 },
  area: { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 },
});
