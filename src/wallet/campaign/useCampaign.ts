import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { campaignClaimed } from '../../core/dao/confirmed';
import { claimAirdrop } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { useAirdropCampaign } from '../../core/dao/loads';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { CampaignParams } from '../../core/navigation/params/wallet';
import { checkExistsTestReports } from '../../core/reports/endpoints';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { type IsWanted, useOneAtATime } from '../../core/request/useOneAtATime';
import { writeResult } from '../../core/request/writeResult';
import { useWallets } from '../../core/wallet/loads';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { logEvent } from '../../foundation/logEvent';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { idsFrom, walletOf } from './campaignRules';

const events = AnalyticTracking.VelunorDAO;

const arrivals: Record<string, string> = {
  NOTIFICATION: events.TAPPED_T_VASO_AIRDROP_NOTIFICATION,
  BANNER_HOME: events.TAPPED_T_VASO_AIRDROP_BANNER,
};

/** A campaign that gives DORU away, and whether the user may take part. */
export function useCampaign({ campaign_code = '', score_mapper_ids, from }: CampaignParams) {
  const { t } = useTexts();
  const wallets = useWallets();
  const navigation = useNavigation();
  const { run, isBusy } = useOneAtATime();
  const log = (event: string, more: object) =>
    logEvent(`V1_${event}`, getEvenTrackingParamsDao({ campaign_code, ...more }));

  const campaign = useAirdropCampaign(campaign_code);
  const eligibility = useLoaded(['eligible', campaign_code, score_mapper_ids], async () =>
    bodyOf(await checkExistsTestReports({ score_mapper_ids: idsFrom(score_mapper_ids) })),
  );

  const arrive = useEffectEvent(() => log(arrivals[from ?? ''] ?? events.VIEWED_CAMPAIGN_DETAIL, { from }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each campaign
  useEffect(() => arrive(), [campaign_code]);
  const isShown = campaign.content !== undefined;
  const show = useEffectEvent(() =>
    log(events.VIEWED_NOTIFICATION_DETAIL_SCREEN, { is_claimed: campaign.content?.is_claimed }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each campaign
  useEffect(() => {
    if (isShown) show();
  }, [isShown, campaign_code]);

  const { exists = false, reports } = eligibility.content ?? {};
  const openWallet = () => {
    const profile = walletOf(arrayFormat(reports)[0]?.tessaron_id, wallets);
    if (profile) NavigationHelper.navigate('MyWalletScreen', { profile });
  };

  const claim = async (isWanted: IsWanted) => {
    const { is, text } = await writeResult(claimAirdrop(campaign_code));
    if (is === 'ended') return;
    // No answer is not a no: the campaign itself tells whether it has been claimed
    const now = is === 'accepted' ? undefined : await campaign.read();
    const isClaimed = is === 'accepted' || now?.is_claimed;
    log(isClaimed ? events.CLAIM_AIRDROP_CAMPAIGN_SUCCESS : events.CLAIM_AIRDROP_CAMPAIGN_FAILED, { from });
    if (!isClaimed) return showAlert('', is === 'unclear' && !now ? t('may_have_been_sent') : text);
    // Whoever has left the page isn't led away from where he is
    if (isWanted() && navigation.isFocused()) openWallet();
    campaignClaimed(campaign_code);
  };

  return {
    campaign,
    eligibility,
    isEligible: exists,
    isClaiming: isBusy,
    press: () => (campaign.content?.is_claimed ? openWallet() : run(claim)),
    eventParams: getEvenTrackingParamsDao({ campaign_code, from: 'Notification Detail Screen' }),
  };
}
