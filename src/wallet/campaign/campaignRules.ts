import type { AirdropCampaign } from '../../core/dao/records';
import type { BlockchainWallet } from '../../core/wallet/records';
import type { TextKey } from '../../foundation/texts/keys';

/** Push messages bring the list as text. */
export function idsFrom(ids: unknown): number[] {
  try {
    const list: unknown = typeof ids === 'string' ? JSON.parse(ids) : ids;
    return Array.isArray(list) ? list.map(Number).filter(Number.isFinite) : [];
  } catch {
    return [];
  }
}

type CampaignEnd = { button: TextKey } | { notice: TextKey };

/** The one thing that stands at the foot of the page. */
export function campaignEnd({ on_going, is_claimed }: AirdropCampaign, isEligible: boolean): CampaignEnd {
  // Where nothing tells that it is over, the claim itself does
  if (on_going === false) return { notice: 'velunor_dao.rewards_are_no_longer_available' };
  if (!isEligible) return { notice: 'velunor_dao.claim_content' };
  return { button: is_claimed ? 'velunor_dao.view_tessaron_wallet' : 'velunor_dao.claim_now' };
}

/** The wallet of the person whose report counts, and of nobody else. */
export function walletOf(holder: string | undefined, wallets: BlockchainWallet[]): BlockchainWallet | undefined {
  if (!holder) return undefined;
  return wallets.find(({ key }) => key === holder) ?? { key: holder };
}
