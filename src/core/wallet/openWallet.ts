import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { NavigationHelper } from '../navigation/NavigationHelper';
import type { BlockchainWallet } from './records';

export function openWallet(profile: BlockchainWallet): void {
  NavigationHelper.navigate('MyWalletScreen', { profile });
  logEvent(AnalyticTracking.myWallet.VIEWED_SNFT, { tessaron_id: profile.key });
}
