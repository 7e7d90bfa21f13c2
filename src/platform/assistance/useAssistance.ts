import { useSyncExternalStore } from 'react';
import { reducedMotion, screenReader } from '.';

/** Whatever moves or changes by itself stands still then, and all else is at its end at once. */
export const useReducedMotion = () => useSyncExternalStore(reducedMotion.subscribe, reducedMotion.isOn, () => false);

export const useScreenReader = () => useSyncExternalStore(screenReader.subscribe, screenReader.isOn, () => false);
