import { momoPage, zaloPage } from './testPage';
import type { ConnectWalletApps, WalletAppListeners } from './types';

/** The test page posts `{name: 'onMomoResult', value: {status: 0, …}}` to the window that opened it. */
interface Told<Name extends keyof WalletAppListeners = keyof WalletAppListeners> {
  name: Name;
  value: Parameters<WalletAppListeners[Name]>[0];
}

/** The test page that was opened last. A client that was loaded anew meanwhile doesn't know it. */
let page: Window | null = null;

export const connectWalletApps: ConnectWalletApps = (listeners, testPage) => {
  const hear = ({ source, origin, data }: MessageEvent<Told | undefined>) => {
    if ((page && source !== page) || !testPage || origin !== new URL(testPage, location.href).origin) return;
    if (data && Object.hasOwn(listeners, data.name)) (listeners[data.name] as (value: unknown) => void)(data.value);
  };
  window.addEventListener('message', hear);

  const open = async (address: string | undefined) => {
    page = address ? window.open(address, '_blank') : null;
    if (!page) throw new Error('Browsers have no wallet applications');
  };
  return {
    requestMomo: (request) => open(testPage && momoPage(testPage, request)),
    payZalo: (token) => open(testPage && zaloPage(testPage, token)),
    close: () => window.removeEventListener('message', hear),
  };
};
