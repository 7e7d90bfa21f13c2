import { removeNotices, showNotice } from './notice';
import type { LoadPush, PushListeners, PushMessage } from './types';

const TOKEN_KEY = 'push-token';

let listeners: PushListeners | undefined;

/** A token that this browser keeps; without storage it lasts as long as the page. */
let token: string | null = null;

function readToken(): string {
  try {
    token ??= localStorage.getItem(TOKEN_KEY);
    token ??= `browser-${crypto.getRandomValues(new Uint32Array(4)).join('-')}`;
    localStorage.setItem(TOKEN_KEY, token);
  } catch {
    // Not kept
  }
  return token ?? '';
}

/** A service that has no such stream answers with an error, and the browser gives up. */
function listen(serviceAddress: string, toldOf: PushListeners): () => void {
  const stream = new EventSource(`${serviceAddress}/__events?token=${encodeURIComponent(readToken())}`);
  stream.onmessage = ({ data }) => toldOf.onMessage(JSON.parse(data) as PushMessage);
  listeners = toldOf;
  return () => {
    stream.close();
    if (listeners === toldOf) listeners = undefined;
  };
}

export const loadPush: LoadPush = async (serviceAddress) => ({
  requestPermission: async () => true,
  getToken: async () => readToken(),
  deleteToken: async () => {
    token = null;
    try {
      localStorage.removeItem(TOKEN_KEY);
    } catch {
      // Was not kept
    }
  },
  listen: (toldOf) => listen(serviceAddress, toldOf),
  launchMessage: async () => null,
  show: async (message, closeLabel) =>
    showNotice(message.notification ?? {}, closeLabel, () => listeners?.onTap(message)),
  removeShown: async () => removeNotices(),
});
