import type { HostInstance } from 'react-native';
import { showInWindow } from './lowWindow';

/** The Tab key and screen readers go on from there. */
export function focusOn(view: HostInstance): void {
  // In a browser a view is an element of the page
  const element = view as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  showInWindow(element);
}
