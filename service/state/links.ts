/*
 * Builds the payloads with which links open the client, filled from what the account holds.
 * eachLink first picks one person, report, payment and so on, then spreads them over the list, so
 * links about the same record agree on its id. Where a record is absent its field is undefined but
 * the link stays, so the list has the same length and order for every account.
 */
import type { DeepLinkPayload } from '../../src/core/push/records';
import { DeepLinkAction as Code } from '../../src/foundation/constants/actions';
import { sampleAccounts } from '../samples/accounts';
import { productOf } from '../samples/products';
import { sampleVouchers } from '../samples/vouchers';
import type { Account } from '../world';
import { consultationToken } from './bookings';
import { reportsOf, walletAddress } from './people';
import { referralCode } from './referral';
import { voucherCode } from './vouchers';

/** One link into the client for each code; they lead to records of the account's own. */
export function eachLink(account: Account, accessToken = ''): DeepLinkPayload[] {
  const { people, carts, payments, vouchers, profile } = account;
  const [person] = people;
  // Locked tests and those without an issue day don't count, so somebody who still waits for the
  // first report gives none here, and both report links go without an id.
  const [report] = person ? reportsOf(person) : [];
  const { type: service_type, code: score_mapper_id } = productOf(report?.product)?.report ?? {};
  const friend = sampleAccounts.find(({ id, friends }) => friends && id !== profile.id);
  const gift = sampleVouchers.find((voucher) => !vouchers.includes(voucher));
  // New payments are put in front, so this is the newest one, whatever its status.
  const payment_request_id = payments[0]?.id;
  // Without any appointment the id falls back to 1, while customer_id stays undefined without a
  // person.
  const form = {
    customer_id: person?.id,
    appointment_id: account.bookings.appointments[0]?.id ?? 1,
    main_user_id: profile.id,
  };
  return [
    { action_type: Code.SHOP_ITEM_DETAIL, id: 211 },
    { action_type: Code.REPORT_DETAIL, id: report?.id, service_type, score_mapper_id },
    { action_type: Code.SAMPLE_REPORT_DETAIL, id: report?.id, service_type, score_mapper_id },
    { action_type: Code.CONSULTATION_BOOKING, token: consultationToken(account) },
    { action_type: Code.REFERRAL_CODE, code: friend && referralCode(friend), referral_type: 1 },
    { action_type: Code.CARD_UNLOCK, cart_id: carts.payLater[0]?.id, token: accessToken },
    { action_type: Code.FEEDBACK_FORM, ...form },
    { action_type: Code.PRE_SURVEY_CONSULTATION, ...form },
    { action_type: Code.TESSARONAN_INFO_UPDATE, payment_request_id },
    { action_type: Code.REDEEM_CODE, code: gift && voucherCode(gift) },
    { action_type: Code.OPEN_PAYMENT_REQUEST, payment_request_id },
    {
      action_type: Code.OPEN_WALLET,
      blockchain_account_address: person && walletAddress(person),
      tessaron_id: person?.tessaron_id,
    },
    { action_type: Code.OPEN_CLAIM_CAMPAIGN_DETAIL, campaign_code: 'SPRING', score_mapper_ids: '[35]' },
    { action_type: Code.REGISTER_ADVOCATE, organization_slug: 'an-binh' },
  ];
}
