import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { DOUBLE_TAP } from './floating';
import { focusOn } from './focusOn';
import type { LayerProps } from './LayerProps';

// In a browser a view is an element of the page
const elementOf = (view: ComponentRef<typeof View> | null) => view as unknown as HTMLElement | null;
const DIALOG = '[role=dialog], [role=alertdialog]';

/**
 * Lets touches through beside its content. While it is covered neither the Tab key nor a screen reader reaches it;
 * afterwards the focus is where it was. A dialog takes the focus when it opens.
 */
export function Layer({ isCovered, holdsUser = false, children }: LayerProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const lastFocus = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const element = elementOf(view.current);
    const { activeElement } = document;
    const hasFocus = element?.contains(activeElement);
    if (isCovered && hasFocus && activeElement instanceof HTMLElement) lastFocus.current = activeElement;
    element?.toggleAttribute('inert', isCovered);
    if (isCovered) return;
    if (!hasFocus) lastFocus.current?.focus({ preventScroll: true });
    lastFocus.current = undefined;
  }, [isCovered]);

  // With each drawing: one popup may follow another in the same layer
  useLayoutEffect(() => {
    const element = elementOf(view.current);
    if (!holdsUser || isCovered || element?.contains(document.activeElement)) return;
    const dialog = element?.querySelector<HTMLElement>(DIALOG);
    if (!dialog) return;
    focusOn(dialog as unknown as HostInstance);
  });

  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
      {holdsUser && <Shield onArrived={() => showWhole(elementOf(view.current))} />}
    </View>
  );
}

/** A window that is lower than the client shows a part of it. */
function showWhole(layer: HTMLElement | null): void {
  if (window.parent !== window) layer?.querySelector(DIALOG)?.scrollIntoView({ block: 'nearest' });
}

/** Takes the clicks that were meant for what was there before. */
function Shield({ onArrived }: { onArrived: () => void }): ReactNode {
  const [isUp, setUp] = useState(true);
  const arrive = useEffectEvent(onArrived);
  useEffect(() => {
    const timer = setTimeout(() => {
      setUp(false);
      arrive();
    }, DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
