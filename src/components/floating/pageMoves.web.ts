import type { ViewProps } from 'react-native';

/** A page that changes its height moves a little by itself. */
const SLACK = 8;

export const pageTouches: ViewProps = {};

/** Tells whenever a page scrolls, and whether towards its end. */
export function followPages(tell: (isOnward: boolean) => void): () => void {
  const places = new WeakMap<EventTarget, number>();
  const follow = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    const moved = target.scrollTop - (places.get(target) ?? 0);
    if (Math.abs(moved) < SLACK) return;
    places.set(target, target.scrollTop);
    tell(moved > 0);
  };
  // What scrolls inside the page tells nobody above it
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  return () => document.removeEventListener('scroll', follow, { capture: true });
}
