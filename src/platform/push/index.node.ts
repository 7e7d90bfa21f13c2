import type { LoadPush, PushListeners, PushMessage, PushTransport } from './types';

/** The push service of a test's phone; a test changes what it answers and plays its part. */
export const phone = {
  isAllowed: true,
  token: 'token-1' as string | null,
  isOnline: true,
  launchMessage: null as PushMessage | null,
  shown: [] as PushMessage[],
  listeners: new Set<PushListeners>(),
  /** Runs when the client asks for the token. */
  beforeToken: async (): Promise<void> => undefined,
};

const transport: PushTransport = {
  requestPermission: async () => phone.isAllowed,
  getToken: async () => {
    await phone.beforeToken();
    return phone.token;
  },
  deleteToken: async () => {
    if (!phone.isOnline) throw new Error('No connection');
    phone.token = phone.token && `${phone.token}+`;
  },
  listen: (listeners) => {
    phone.listeners.add(listeners);
    return () => phone.listeners.delete(listeners);
  },
  launchMessage: async () => phone.launchMessage,
  show: async (message) => {
    phone.shown.push(message);
  },
  removeShown: async () => {
    phone.shown = [];
  },
};

export const loadPush: LoadPush = async () => transport;
