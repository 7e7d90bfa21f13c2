/*
 * Shows a user's referral code, history and choice of reward, and redeems codes. A code sent for
 * use is first compared with the referral codes of all accounts; if none has it, it is tried as
 * the code of a sample voucher. The outcome is kept on the accounts of the world, and the replies
 * are built from them after the change.
 */
import type {
  MyReferralCode,
  RedeemedCode,
  ReferralHistory,
  ReferralRewardOption,
} from '../../src/core/payments/records';
import { ReferralRewardType } from '../../src/foundation/constants/commerce';
import type { Id } from '../../src/foundation/id';
import { accountOf, bodyOf, type Call, Refusal, routes, tell, worldOf } from '../http';
import { sampleVouchers } from '../samples/vouchers';
import { codeRecord, invite, referralCode, referralHistory, rewardOptions } from '../state/referral';
import { voucherCode, voucherRecord } from '../state/vouchers';
import { words } from '../words';

/**
 * The options are built from the user's own code; redeeming builds them from the code that was
 * entered instead.
 */
const optionsOf = (c: Call) => rewardOptions(referralCode(accountOf(c).sample));
const refuse = (...text: Parameters<typeof words>) => new Refusal(400, words(...text));

/** Each voucher's own code works once. */
function redeemGift(c: Call, code: string) {
  const { vouchers } = accountOf(c);
  // includes compares by identity, so the sample object itself must be pushed below. A copy would
  // let the same code work again.
  const gift = sampleVouchers.find((voucher) => voucherCode(voucher) === code && !vouchers.includes(voucher));
  if (!gift) throw refuse('This code doesn’t work any more.', 'Mã này không còn dùng được.', '此代码已失效。');
  vouchers.push(gift);
  return c.json(tell<RedeemedCode>(c, { vouchers: [voucherRecord(gift)] }));
}

/** Codes that users give to each other, and what comes of them. */
export const referral = routes()
  .get('/api/v1/referral-code/my-ref-code/', (c) => c.json(tell<MyReferralCode>(c, codeRecord(accountOf(c)))))
  .get('/api/v1/referral-code/referral-reward-type/', (c) => c.json(tell<ReferralRewardOption[]>(c, optionsOf(c))))
  .get('/api/v1/referral-code/:id/histories/', (c) =>
    c.json(tell<{ result: ReferralHistory }>(c, { result: referralHistory(worldOf(c), accountOf(c)) })),
  )
  .post('/api/v1/referral-code/:id/default-reward-type/', async (c) => {
    const { reward_type_id } = await bodyOf<{ reward_type_id: Id }>(c);
    const account = accountOf(c);
    // Compared as text, so 2 and "2" are the same choice. A missing id matches nothing and is
    // refused.
    const option = optionsOf(c).find(({ id }) => String(id) === String(reward_type_id));
    if (!option) throw refuse('Please choose a reward.', 'Vui lòng chọn phần thưởng.', '请选择奖励。');
    account.rewardType = option.type;
    return c.json(tell<MyReferralCode>(c, codeRecord(account)));
  })
  .post('/api/v2/referral-code/use/', async (c) => {
    const { code = '', reward_type } = await bodyOf<{ code: string; reward_type: Id }>(c);
    const account = accountOf(c);
    // An empty code skips the search and ends in redeemGift.
    const owner = code ? worldOf(c).accounts.find((each) => referralCode(each.sample) === code) : undefined;
    if (!owner) return redeemGift(c, code);

    if (owner === account) {
      throw refuse('This is your own code.', 'Đây là mã của chính bạn.', '这是您自己的推荐码。');
    }
    // Has to come before invite, since a user can be invited only once.
    if (account.profile.referral_reward) {
      throw refuse(
        'You have used a referral code before.',
        'Bạn đã dùng mã giới thiệu trước đó.',
        '您已使用过推荐码。',
      );
    }
    // The type in the request goes first, then the owner's default, then RECEIVE.
    const type = Number(reward_type ?? owner.rewardType ?? ReferralRewardType.RECEIVE);
    const option = rewardOptions(code).find((each) => each.type === type);
    // The last argument tells whether the request itself named a type or a default was used.
    invite(account, owner, type, Boolean(reward_type));
    // Read after invite, so that the reply shows what invite left in the profile. Its fields
    // override reward_type if they share that name.
    const { personal_ref_code } = account.profile;
    return c.json(tell<RedeemedCode>(c, { reward_type: option, ...personal_ref_code }));
  });
