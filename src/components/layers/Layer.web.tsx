import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { focusOn } from '../../platform/assistance/focusOn';
import { moveWindow, showInWindow, windowTop } from '../../platform/assistance/lowWindow';
import { DOUBLE_TAP } from './floating';
import type { LayerProps } from './LayerProps';

// In a browser a view is an element of the page
const elementOf = (view: ComponentRef<typeof View> | null) => view as unknown as HTMLElement | null;
const DIALOG = '[role=dialog], [role=alertdialog]';

/** How many pages have come to the front so far. */
let opened = 0;

/**
 * Lets touches through beside its content. While it is covered neither the Tab key nor a screen reader reaches it;
 * afterwards the focus is where it was. A dialog takes the focus when it opens.
 */
export function Layer(props: LayerProps) {
  const { isCovered, holdsUser = false, isReturnedTo = true, isOpenedByPress = false, isPage = false } = props;
  const view = useRef<ComponentRef<typeof View>>(null);
  const lastFocus = useRef<HTMLElement>(undefined);
  const left = useRef<{ top: number; opened: number }>(undefined);
  const [wasCovered, setWasCovered] = useState(isCovered);
  const [appearances, setAppearances] = useState(isOpenedByPress ? 1 : 0);
  if (wasCovered !== isCovered) {
    setWasCovered(isCovered);
    if (!isCovered && isReturnedTo) setAppearances(appearances + 1);
  }

  useLayoutEffect(() => {
    const element = elementOf(view.current);
    const { activeElement } = document;
    const hasFocus = element?.contains(activeElement);
    element?.toggleAttribute('inert', isCovered);
    if (isCovered) {
      if (hasFocus && activeElement instanceof HTMLElement) lastFocus.current = activeElement;
      left.current = { top: windowTop(), opened };
      return;
    }
    if (isPage) opened += 1;
    // A page begins at its top; behind what has closed the window is where it was
    if ((isPage || left.current) && !element?.closest('[inert]')) {
      moveWindow(left.current?.opened === opened ? left.current.top : 0);
    }
    // Whoever turns to a tab stays on its name
    const isElsewhere = !isReturnedTo && activeElement !== document.body;
    // The place isn't forgotten: a sheet that is still closing may take the focus away once more
    if (!hasFocus && !isElsewhere) lastFocus.current?.focus({ preventScroll: true });
    if (element?.contains(document.activeElement)) showInWindow(document.activeElement);
  }, [isCovered, isPage, isReturnedTo]);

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
      {props.children}
      {(holdsUser || appearances > 0) && (
        <Shield key={appearances} onArrived={() => showInWindow(elementOf(view.current)?.querySelector(DIALOG))} />
      )}
    </View>
  );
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
