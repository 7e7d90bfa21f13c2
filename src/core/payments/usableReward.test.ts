import type { ReferralReward } from '../account/records';
import { isOldReward, usableReward } from './usableReward';

const now = new Date(2026, 2, 12, 10, 30, 30);
const at = (hours: number, minutes: number, seconds = 0) =>
  new Date(2026, 2, 12, hours, minutes, seconds).toISOString();
const reward: ReferralReward = { state: 1, expired_date: at(10, 31), reward_rate: 5 };

test.each<[string, ReferralReward | null, number, boolean]>([
  ['usable', reward, 5, false],
  ['given up by the friend', { ...reward, reward_type: { type: 3 } }, 10, false],
  ['shared with charity', { ...reward, reward_type: { type: 1 } }, 5, false],
  ['in its last minute', { ...reward, expired_date: at(10, 30, 59) }, 0, true],
  ['used', { ...reward, state: 2 }, 0, true],
  ['in a state that nobody knows', { ...reward, state: undefined }, 0, false],
  ['without a rate', { ...reward, reward_rate: undefined }, 0, false],
  ['undated', { ...reward, expired_date: undefined }, 0, true],
  ['unreadable', { ...reward, expired_date: 'never' }, 0, true],
  ['none', null, 0, false],
])('%s', (_, referral_reward, rate, isOld) => {
  expect(usableReward({ referral_reward }, now)).toBe(rate);
  expect(Boolean(referral_reward && isOldReward(referral_reward, now))).toBe(isOld);
});
