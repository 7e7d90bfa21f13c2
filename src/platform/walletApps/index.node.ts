import type { ConnectWalletApps, MomoRequest, WalletAppListeners, WithWalletApp } from './types';

/** What tests look at, and through which they answer as the applications do. */
export const walletPhone = {
  momo: [] as MomoRequest[],
  zalo: [] as string[],
  isMissing: false,
  /** All that listen. */
  listeners: {
    onMomoResult: (result) => tell((one) => one.onMomoResult(result)),
    onMomoStatus: (status) => tell((one) => one.onMomoStatus(status)),
    onZaloResult: (result) => tell((one) => one.onZaloResult(result)),
  } satisfies WalletAppListeners as WalletAppListeners,
};

const listening = new Set<WalletAppListeners>();
const tell = (to: (one: WalletAppListeners) => void) => [...listening].forEach(to);

function reach(): void {
  if (walletPhone.isMissing) throw new Error('This phone has no wallet applications');
}

export const withWalletApp: WithWalletApp = (pay) => pay();

export const connectWalletApps: ConnectWalletApps = (listeners) => {
  listening.add(listeners);
  return {
    requestMomo: async (request) => {
      reach();
      walletPhone.momo.push(request);
    },
    payZalo: async (token) => {
      reach();
      walletPhone.zalo.push(token);
    },
    close: () => {
      listening.delete(listeners);
    },
  };
};
