import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useId, useRef, useState, useSyncExternalStore } from 'react';
import type { ScrollViewProps } from 'react-native';

/**
 * The strongest first. `away`: no button floats over it. `aside`: it can be moved, and the buttons lean out of the window
 * meanwhile. `still`: it loads, and nobody knows yet whether it can be moved.
 */
const order = ['away', 'aside', 'still'] as const;
type Wish = (typeof order)[number];

/** Of the parts of screens in front. */
let wishes: ReadonlyMap<string, Wish> = new Map();
const listeners = new Set<() => void>();

function change(next: ReadonlyMap<string, Wish>): void {
  wishes = next;
  for (const listener of listeners) listener();
}

const put = (id: string, wish: Wish) => change(new Map(wishes).set(id, wish));
const remove = (id: string) => change(new Map([...wishes].filter(([other]) => other !== id)));

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function useWish(wish: Wish, isOn: boolean): void {
  const screen = useContext(NavigationContext);
  const id = useId();
  useEffect(() => {
    if (!isOn || !screen) return;
    if (screen.isFocused()) put(id, wish);
    const stops = [screen.addListener('focus', () => put(id, wish)), screen.addListener('blur', () => remove(id))];
    return () => {
      for (const stop of stops) stop();
      remove(id);
    };
  }, [isOn, wish, screen, id]);
}

/** Keeps the floating buttons away while the screen is in front: from forms, scanners and bars at the bottom. */
export const useNoFloatingButtons = (isOn = true): void => useWish('away', isOn);

/** The buttons stay as they are while the page loads. */
export const useButtonsStill = (isLoading: boolean): void => useWish('still', isLoading);

type Measuring = Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;

/** For what scrolls: the floating buttons lean out of the window while there is more than fits. */
export function useButtonsAside({ onLayout, onContentSizeChange }: Measuring): Required<Measuring> {
  const sizes = useRef({ window: 0, content: 0 });
  const [isMovable, setMovable] = useState(false);
  useWish('aside', isMovable);
  const measured = (size: Partial<typeof sizes.current>) => {
    const { window, content } = Object.assign(sizes.current, size);
    setMovable(window > 0 && content > window + 1);
  };
  return {
    onLayout: (event) => {
      measured({ window: event.nativeEvent.layout.height });
      onLayout?.(event);
    },
    onContentSizeChange: (width, height) => {
      measured({ content: height });
      onContentSizeChange?.(width, height);
    },
  };
}

function strongest(): Wish | undefined {
  const all = [...wishes.values()];
  return order.find((wish) => all.includes(wish));
}

/** What the screen in front wants of the floating buttons. */
export const useWishOfScreens = (): Wish | undefined => useSyncExternalStore(subscribe, strongest, strongest);
