import type { ReferralReward } from '../account/records';
import { usableReward } from './usableReward';

const now = new Date(2026, 2, 12, 10, 30, 30);
const at = (hours: number, minutes: number, seconds = 0) =>
  new Date(2026, 2, 12, hours, minutes, seconds).toISOString();
const reward: ReferralReward = { state: 1, expired_date: at(10, 31), reward_rate: 5 };

test.each<[string, ReferralReward | null, number]>([
  ['usable', reward, 5],
  ['given up by the friend', { ...reward, reward_type: { type: 3 } }, 10],
  ['shared with charity', { ...reward, reward_type: { type: 1 } }, 5],
  ['in its last minute', { ...reward, expired_date: at(10, 30, 59) }, 0],
  ['used', { ...reward, state: 2 }, 0],
  ['undated', { ...reward, expired_date: undefined }, 0],
  ['unreadable', { ...reward, expired_date: 'never' }, 0],
  ['none', null, 0],
])('%s', (_, referral_reward, rate) => {
  expect(usableReward({ referral_reward }, now)).toBe(rate);
});
