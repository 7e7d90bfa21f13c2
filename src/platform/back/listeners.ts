/** Answers whether the press is used up; otherwise the next listener is asked. */
export type BackListener = () => boolean;

interface Registered {
  listener: BackListener;
  level: number;
}

/** In the order in which they are asked. */
let registered: Registered[] = [];

/**
 * Listens to Back. The highest level is asked first, and within it the newest listener: screens stand on
 * level 0, what floats over them above.
 */
export function listenToBack(listener: BackListener, level = 0): () => void {
  const entry = { listener, level };
  registered = [entry, ...registered].sort((one, other) => other.level - one.level);
  return () => {
    registered = registered.filter((other) => other !== entry);
  };
}

/** Closes all that floats over the screens: each listener there is asked, also what stands below another one. */
export function pressBackOnAllFloating(): void {
  for (const { listener, level } of registered) if (level > 0) listener();
}

/** Asks the listeners from the given level upwards; false when none used the press up. */
export function pressBack(fromLevel = 0): boolean {
  return registered.some(({ listener, level }) => level >= fromLevel && listener());
}
