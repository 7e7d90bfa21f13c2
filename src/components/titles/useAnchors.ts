import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { focusOn } from '../../platform/assistance/focusOn';
import { useReducedMotion } from '../../platform/assistance/useAssistance';

type Section = ComponentRef<typeof View>;
/** The library has it, its types don't. */
type Scrolled = ComponentRef<typeof ScrollView> & { getInnerViewRef: () => Section | null };

/** Between the upper edge of the page and the heading that was asked for. */
const ABOVE = scale(12);
/** By then the page has arrived, and what it passed has got its size. */
const ARRIVED = 1000;

/**
 * Leads from a list of contents to the sections of a page: the page is a `ScrollView` with `ref={page}`, each section a
 * `View` with `ref={section('name')}`, anywhere inside.
 */
export function useAnchors<Name extends string>() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const sections = useRef(new Map<Name, Section>());
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  const asked = useRef<Name>(undefined);
  const isStill = useReducedMotion();
  useEffect(() => () => clearTimeout(arrival.current), []);

  // One function a section, so that a new drawing doesn't take the section out and in again
  const [holders] = useState(() => new Map<Name, (view: Section | null) => void>());
  const section = (name: Name) => {
    const known = holders.get(name);
    if (known) return known;
    const hold = (view: Section | null) => {
      if (view) sections.current.set(name, view);
      else sections.current.delete(name);
    };
    holders.set(name, hold);
    return hold;
  };

  const find = (view: Section, found: (top: number) => void) => {
    const content = (page.current as Scrolled | null)?.getInnerViewRef();
    if (content) view.measureLayout(content, (_x, top) => found(top));
  };
  const scrollTo = (top: number, animated: boolean) =>
    page.current?.scrollTo({ y: Math.max(top - ABOVE, 0), animated });

  /** False when the page has no such section now. */
  const goTo = (name: Name): boolean => {
    asked.current = name;
    const view = sections.current.get(name);
    if (!view) return false;
    clearTimeout(arrival.current);
    find(view, (top) => {
      scrollTo(top, !isStill);
      arrival.current = setTimeout(() => {
        focusOn(view);
        // Pictures and texts that came in view on the way may have moved it
        find(view, (topNow) => topNow !== top && scrollTo(topNow, false));
      }, ARRIVED);
    });
    return true;
  };

  /**
   * For pages that are drawn part by part, once they are whole: what somebody has asked for until then wasn't there yet,
   * or the page wasn't long enough to lead to it.
   */
  const goAgain = (otherwise?: Name) => {
    const name = asked.current ?? otherwise;
    if (name !== undefined) goTo(name);
  };

  /** Tells how far down the page a section stands now; nothing when there is none. */
  const measure = (name: Name, found: (top: number) => void) => {
    const view = sections.current.get(name);
    if (view) find(view, found);
  };

  return { page, section, goTo, goAgain, measure };
}
