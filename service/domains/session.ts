/*
 * Gives the client its configuration and currencies, tells it which offers to open, and keeps
 * track of its push tokens and signed-in devices. Most of this reads or changes the account of the
 * call; signing in and out goes through the world, which holds the sessions. Two of the logged
 * events change the account, and later replies depend on that.
 */
import type { Page } from '../../src/core/request/types';
import type {
  CurrencyConfig,
  EventRecord,
  MobileConfig,
  OpeningOffers,
  SignedInDevice,
  SignInTokens,
} from '../../src/core/session/records';
import { USER_PEMISSION } from '../../src/foundation/constants/permissions';
import { accountOf, bodyOf, notFound, page, Refusal, routes, tell, worldOf } from '../http';
import { strip } from '../pictures';
import { birthdayGift } from '../state/vouchers';
import { words } from '../words';

/** The configuration of the client, its devices and logs. */
export const session = routes()
  .get('/api/v1/mobile-config/', (c) => {
    const { permissions, profile } = accountOf(c).sample;
    // A language that was offered before signing in still is
    const granted = new Set([USER_PEMISSION.CAN_ACCESS_CHINESE_LANGUAGE, ...permissions]);
    // The set removes doubles, so a permission that the account has already isn't listed twice.
    // Only granted features are listed; there are no entries with false.
    return c.json(
      tell<MobileConfig>(c, {
        features_access: [...granted].map((type) => ({ type, can_you_access_feature: true })),
        latest_version: { request_update: 0 },
        current_version: { all_services_for_sale: !profile?.mobile_app_reviewer },
        global_config: {
          enable_share_and_receive: true,
          nearest_days_after_today_user_can_book: 1,
          furthest_days_after_today_user_can_book: 30,
          voucher_banner: strip(
            'gift',
            '2158C8',
            words('Vouchers for you', 'Ưu đãi cho bạn', '您的优惠券'),
            words('Save on your next test', 'Tiết kiệm cho lần xét nghiệm tới', '下次检测更优惠'),
          ),
          share_and_receive_section_banner: strip(
            'empathy',
            'E8590C',
            words('Share and receive', 'Chia sẻ và nhận quà', '分享有礼'),
            words('A gift for your friends and you', 'Quà cho bạn bè và cho bạn', '好友与您都有礼物'),
          ),
        },
      }),
    );
  })
  .get('/api/v1/currency-configs/', (c) =>
    c.json({
      results: [
        { code: 'VND', is_default: true },
        { code: 'USD', is_default: false },
      ],
    } satisfies Page<CurrencyConfig>),
  )
  /** Staff open another account by its phone number or e-mail address. */
  .get('/api/v1/god-hand/', (c) => {
    const other = worldOf(c).find(c.req.query('key') ?? '');
    // An unknown key and a caller who isn't staff get the same answer. It is checked before
    // signIn, so no tokens are made for a refused call.
    if (!other || !accountOf(c).profile.god) throw notFound();
    const { accessToken, sessionToken } = worldOf(c).signIn(other);
    return c.json({ key: accessToken, session_token: sessionToken } satisfies SignInTokens);
  })
  .post('/api/v1/event-log/', async (c) => {
    const { event_name } = await bodyOf<EventRecord>(c);
    const account = accountOf(c);
    // These events are handled before the reply is put together, so it already reflects them: once
    // the questions are accepted, can_open_q_and_a is false. Other events only fetch the current
    // offers.
    if (event_name === 'RECEIVED_Q_AND_A') account.freeQuestions = 'accepted';
    if (event_name === 'RECEIVED_VOUCHER_BIRTHDAY') account.hasOpenedGift = true;
    const { onboarding } = account.questions;
    // The survey may open while fewer than two types are finished: with one it is true, with two
    // false, and without onboarding also false. If birthdayGift gives null or undefined, false is
    // sent.
    return c.json(
      {
        can_open_voucher_birthday: birthdayGift(account) ?? false,
        can_open_survey: Boolean(onboarding && onboarding.finished.size < 2),
        can_open_q_and_a: account.freeQuestions === 'offered',
      } satisfies OpeningOffers,
      201,
    );
  })
  .post('/api/v1/activity-log/', (c) => c.json({}, 201))
  .post('/api/v1/devices/', async (c) => {
    const { registration_id } = await bodyOf<{ registration_id: string }>(c);
    // An empty or missing id is not kept, but the call still succeeds.
    if (registration_id) accountOf(c).pushTokens.add(registration_id);
    return c.json({});
  })
  .put('/api/v1/devices/information/', (c) => c.json({}))
  .delete('/api/v1/devices/delete/', async (c) => {
    // A missing id becomes an empty string. Since the route above never stores one, nothing is
    // removed then.
    const { registration_id = '' } = await bodyOf<{ registration_id: string }>(c);
    accountOf(c).pushTokens.delete(registration_id);
    return c.json({});
  })
  .get('/api/v1/security-track/', (c) => c.json(tell<Page<SignedInDevice>>(c, page(c, accountOf(c).devices))))
  .post('/api/v1/security-track/logout-all-device/', async (c) => {
    const { is_confirm } = await bodyOf<{ is_confirm: boolean }>(c);
    // Without the confirmation nothing is signed out.
    if (!is_confirm) throw new Refusal(400, words('Please confirm.', 'Vui lòng xác nhận.', '请确认。'));
    // Covers the account's sessions as a whole, so the device that asks should expect to sign in
    // again.
    worldOf(c).signOutEverywhere(accountOf(c));
    return c.json({});
  });
