import { requireOptionalNativeModule } from 'expo';
import { openExternal } from '../openExternal';
import { momoPage, zaloPage } from './testPage';
import type { ConnectWalletApps, MomoRequest, WalletAppListeners, WithWalletApp } from './types';

/**
 * The makers' kits are no packages: who builds for the stores wraps them in a native module of this name and shape.
 * Its events have the names of the listeners.
 */
interface WalletAppsModule {
  requestMomo: (request: MomoRequest) => Promise<void>;
  payZalo: (orderToken: string) => Promise<void>;
  addListener: <Name extends keyof WalletAppListeners>(
    name: Name,
    listener: WalletAppListeners[Name],
  ) => { remove: () => void };
}

async function openPage(address: string | undefined): Promise<void> {
  if (!(await openExternal(address))) throw new Error('This build has no wallet applications');
}

export const withWalletApp: WithWalletApp = (pay) => pay();

export const connectWalletApps: ConnectWalletApps = (listeners, testPage) => {
  const apps = requireOptionalNativeModule<WalletAppsModule>('TessaronWalletApps');
  if (!apps) {
    return {
      requestMomo: (request) => openPage(testPage && momoPage(testPage, request)),
      payZalo: (token) => openPage(testPage && zaloPage(testPage, token)),
      close: () => undefined,
    };
  }
  const subscriptions = [
    apps.addListener('onMomoResult', listeners.onMomoResult),
    apps.addListener('onMomoStatus', listeners.onMomoStatus),
    apps.addListener('onZaloResult', listeners.onZaloResult),
  ];
  return {
    requestMomo: (request) => apps.requestMomo(request),
    payZalo: (token) => apps.payZalo(token),
    close: () => {
      for (const subscription of subscriptions) subscription.remove();
    },
  };
};
