import { buildKeys } from '../../foundation/config';
import { connectWalletApps } from '../../platform/walletApps';

/**
 * MoMo may tell of a payment when no page waits for it any more: the customer has left it, or signed out, or the phone
 * had ended the client meanwhile.
 */
export function listenToMomo(): void {
  connectWalletApps(
    {
      onMomoResult: async (result) => (await import('./confirmMomo')).heardFromMomo(result),
      onMomoStatus: () => undefined,
      onZaloResult: () => undefined,
    },
    buildKeys.WALLET_TEST_PAGE || undefined,
  );
}
