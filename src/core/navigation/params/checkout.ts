import type { Id } from '../../request/types';

export interface CheckoutParams {
  EnterReferralCodeScreen: { code?: string; referral_type?: Id; fromTabStack?: boolean };
}
