import type { ConnectWalletApps, MomoRequest, WalletAppListeners } from './types';

/** What tests look at, and through which they answer as the applications do. */
export const walletPhone = {
  momo: [] as MomoRequest[],
  zalo: [] as string[],
  isMissing: false,
  listeners: undefined as WalletAppListeners | undefined,
};

function reach(): void {
  if (walletPhone.isMissing) throw new Error('This phone has no wallet applications');
}

export const connectWalletApps: ConnectWalletApps = (listeners) => {
  walletPhone.listeners = listeners;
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
      walletPhone.listeners = undefined;
    },
  };
};
