import { momoPage, zaloPage } from './testPage';
import type { ConnectWalletApps, WalletAppListeners, WithWalletApp } from './types';

/** The test page posts `{name: 'onMomoResult', value: {status: 0, …}}` to the window that opened it. */
interface Told<Name extends keyof WalletAppListeners = keyof WalletAppListeners> {
  name: Name;
  value: Parameters<WalletAppListeners[Name]>[0];
}

/** The test page that was opened last. A client that was loaded anew meanwhile doesn't know it. */
let page: Window | null = null;

/** Opened with the press, and still empty. */
let held: Window | null = null;

/** By then the screen that hands the payment over has opened. */
const HANDED_OVER = 3000;

export const withWalletApp: WithWalletApp = async (pay, testPage) => {
  const opened = testPage ? window.open('', '_blank') : null;
  held = opened;
  try {
    return await pay();
  } finally {
    setTimeout(() => {
      if (held !== opened) return;
      opened?.close();
      held = null;
    }, HANDED_OVER);
  }
};

export const connectWalletApps: ConnectWalletApps = (listeners, testPage) => {
  const hear = ({ source, origin, data }: MessageEvent<Told | undefined>) => {
    if ((page && source !== page) || !testPage || origin !== new URL(testPage, location.href).origin) return;
    if (data && Object.hasOwn(listeners, data.name)) (listeners[data.name] as (value: unknown) => void)(data.value);
  };
  window.addEventListener('message', hear);

  const open = async (address: string | undefined) => {
    page = address ? (held ?? window.open('', '_blank')) : null;
    held = null;
    if (!page || !address) throw new Error('Browsers have no wallet applications');
    page.location.replace(address);
  };
  return {
    requestMomo: (request) => open(testPage && momoPage(testPage, request)),
    payZalo: (token) => open(testPage && zaloPage(testPage, token)),
    close: () => window.removeEventListener('message', hear),
  };
};
