import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

// The library would fetch a page of a foreign server again and again
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  isConnected: async () => (await NetInfo.fetch()).isConnected !== false,
  subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false)),
};
