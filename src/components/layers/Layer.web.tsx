import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { focusOn } from '../../platform/assistance/focusOn';
import { DOUBLE_TAP } from './floating';
import type { LayerProps } from './LayerProps';

// In a browser a view is an element of the page
const elementOf = (view: ComponentRef<typeof View> | null) => view as unknown as HTMLElement | null;
const DIALOG = '[role=dialog], [role=alertdialog]';

/**
 * Lets touches through beside its content. While it is covered neither the Tab key nor a screen reader reaches it;
 * afterwards the focus is where it was. A dialog takes the focus when it opens.
 */
export function Layer(props: LayerProps) {
  const { isCovered, holdsUser = false, isReturnedTo = true, isOpenedByPress = false, children } = props;
  const view = useRef<ComponentRef<typeof View>>(null);
  const lastFocus = useRef<HTMLElement>(undefined);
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
    if (isCovered && hasFocus && activeElement instanceof HTMLElement) lastFocus.current = activeElement;
    element?.toggleAttribute('inert', isCovered);
    if (isCovered || hasFocus || !lastFocus.current) return;
    // The place isn't forgotten: a sheet that is still closing may take the focus away once more
    lastFocus.current.focus({ preventScroll: true });
    show(lastFocus.current);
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
      {(holdsUser || appearances > 0) && (
        <Shield key={appearances} onArrived={() => show(elementOf(view.current)?.querySelector(DIALOG))} />
      )}
    </View>
  );
}

/** A window that is lower than the client shows a part of it: of what doesn't fit, the beginning. */
function show(element: Element | null | undefined): void {
  const around = window.frameElement?.ownerDocument.defaultView;
  if (!around || !element) return;
  element.scrollIntoView({ block: element.clientHeight > around.innerHeight ? 'start' : 'nearest' });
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
