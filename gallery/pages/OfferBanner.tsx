/*
 * Shows the offer banner in both of its forms, a code to redeem and friends to invite.
 */
import OfferBanner from '../../src/components/vouchers/OfferBanner';
import { State, States } from '../States';

export default function OfferBannerPage() {
  return (
    <States>
      <State name="a code to redeem">
        <OfferBanner offer="code" />
      </State>
      <State name="friends to invite">
        <OfferBanner offer="referral" />
      </State>
    </States>
  );
}
