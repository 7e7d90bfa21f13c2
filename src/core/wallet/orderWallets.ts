import { getName } from '../../foundation/formats/words';
import type { BlockchainWallet } from './records';

/** By the initial of the holder's last name part, Z first, with the selected profile's wallet in front. */
export function orderWallets(wallets: readonly BlockchainWallet[], selected?: BlockchainWallet): BlockchainWallet[] {
  const initial = (wallet: BlockchainWallet) => getName(wallet.name).charCodeAt(0) || 0;
  const isSelected = (wallet: BlockchainWallet) => Number(wallet.key === selected?.key);
  return [...wallets].sort((one, other) => isSelected(other) - isSelected(one) || initial(other) - initial(one));
}
