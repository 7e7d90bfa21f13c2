/*
 * Passes on links that arrive while the client runs, and the one that started it, if any.
 */
import { Linking } from 'react-native';
import type { ListenForLinks } from './types';

export const listenForLinks: ListenForLinks = (open) => {
  Linking.addEventListener('url', ({ url }) => open(url));
  Linking.getInitialURL().then(
    (address) => address && open(address),
    () => undefined,
  );
};
