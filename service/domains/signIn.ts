/*
 * Signs a user in with a one-time code and creates the account if there is none yet. Asking for a
 * code stores a flow_id in `world.flows` under the phone number or address; verification compares
 * the submitted id with the stored one, then answers with the two tokens. A request for a code
 * must therefore come first, with exactly the same otp_key.
 */
import type { MobileConfig, SignInTokens } from '../../src/core/session/records';
import { USER_PEMISSION } from '../../src/foundation/constants/permissions';
import { bodyOf, type Call, Refusal, routes, worldOf } from '../http';
import { ONE_TIME_CODE } from '../samples/accounts/sampleAccount';
import { SAIGON } from '../state/devices';

interface Attempt {
  otp_key: string;
  otp: string;
  flow_id: string;
}

/** A phone number with its dial code, or an e-mail address. */
const REACHABLE = /^\+\d{8,15}$|^[^@\s]+@[^@\s]+\.\w+$/;

/** Each request for a code starts an attempt of its own and ends the former one. */
async function sendCode(c: Call) {
  const { otp_key = '' } = await bodyOf<Attempt>(c);
  const world = worldOf(c);
  if (!REACHABLE.test(otp_key)) {
    throw new Refusal(400, {
      en: 'This number or address can’t be reached.',
      vi: 'Không gửi được mã đến số điện thoại hoặc email này.',
      zh: '无法向此号码或邮箱发送验证码。',
    });
  }
  const flow_id = `flow-${world.nextNumber()}`;
  // Setting the key replaces an earlier flow_id, so after a resend the former id no longer passes
  // verification.
  world.flows.set(otp_key, flow_id);
  return c.json({ data: { data: { flow_id } } });
}

/** Reached without a token. */
export const signIn = routes()
  .get('/api/v1/mobile-config/public-settings/', (c) =>
    c.json({
      features_access: [{ type: USER_PEMISSION.CAN_ACCESS_CHINESE_LANGUAGE, can_you_access_feature: true }],
    } satisfies MobileConfig),
  )
  .post('/api/v1/mobile-auth/signup/', sendCode)
  .post('/api/v1/mobile-auth/signup/resend-otp/', sendCode)
  .post('/api/v1/mobile-auth/signup/otp-verify/', async (c) => {
    const { otp_key = '', otp, flow_id } = await bodyOf<Attempt>(c);
    const world = worldOf(c);
    // The test for a missing flow_id matters: for a key without an attempt the lookup gives
    // undefined, which would equal an absent id.
    if (otp !== ONE_TIME_CODE || !flow_id || world.flows.get(otp_key) !== flow_id) {
      throw new Refusal(400, {
        en: 'The code is wrong or has expired.',
        vi: 'Mã không đúng hoặc đã hết hạn.',
        zh: '验证码错误或已过期。',
      });
    }
    // An accepted attempt is used up. A wrong code throws before this and leaves the attempt open
    // for another try.
    world.flows.delete(otp_key);
    const account = world.find(otp_key) ?? world.signUp(otp_key);
    account.devices.unshift({
      device_id: c.req.header('Device-ID'),
      device_type: 'Mobile',
      device_name: c.req.header('device-name'),
      geo_ip: SAIGON,
      created_at: new Date().toISOString(),
    });
    const { accessToken, sessionToken } = world.signIn(account);
    return c.json({ key: accessToken, session_token: sessionToken } satisfies SignInTokens);
  });
