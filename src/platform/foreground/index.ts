import { AppState } from 'react-native';
import type { Foreground } from './types';

export const foreground: Foreground = {
  subscribe: (listener) => {
    // An iPhone is "inactive" while one of its own questions lies over the client: nobody has left it
    const subscription = AppState.addEventListener('change', (state) => listener(state !== 'background'));
    return () => subscription?.remove();
  },
};
