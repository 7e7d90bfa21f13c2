import type { ViewProps } from 'react-native';

const DIALOG = '[role=dialog], [role=alertdialog]';

/** Rubber bands and rounding move a page a little. */
const SLACK = 8;

export const pageTouches: ViewProps = {};

/** Tells whenever the user scrolls a page, and whether towards its end. */
export function followPages(tell: (isOnward: boolean) => void): () => void {
  const places = new WeakMap<EventTarget, { top: number; height: number }>();
  const follow = ({ target }: Event) => {
    // What lies over a page moves none
    if (!(target instanceof Element) || target.closest(DIALOG)) return;
    const { scrollTop: top, scrollHeight: height } = target;
    const last = places.get(target) ?? { top: 0, height };
    const moved = top - last.top;
    if (Math.abs(moved) < SLACK) return;
    places.set(target, { top, height });
    // A page that becomes shorter or longer moves by itself
    if (height === last.height) tell(moved > 0);
  };
  // What scrolls inside the page tells nobody above it
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  return () => document.removeEventListener('scroll', follow, { capture: true });
}
