import type { GiftBox, UserProfile, WalletInfo } from '../../src/core/account/records';
import type { Page } from '../../src/core/request/types';
import type { CountData } from '../../src/core/store/sharedActions';
import { accountOf, bodyOf, type Call, notFound, routes, tell } from '../http';
import { sampleVouchers } from '../samples/vouchers';
import { voucherRecord } from '../state/catalogue';
import { reportRecord, reportsOf } from '../state/people';
import { words } from '../words';

/** What a user may change of the own profile. */
const editable = ['name', 'gender', 'dob', 'address', 'contact_phone'] as const;

const VOUCHER_IN_GIFT = 902;

/** The gift that the path names: it exists until it is claimed. */
function giftFor(c: Call) {
  const account = accountOf(c);
  const id = account.profile.gift_box?.id;
  if (!id || c.req.param('id') !== String(id)) throw notFound();
  return { account, id };
}

export const account = routes()
  .get('/api/v1/user-profile/', (c) => c.json({ results: [accountOf(c).profile] } satisfies Page<UserProfile>))
  .patch('/api/v1/user-profile/:id/', async (c) => {
    const { profile } = accountOf(c);
    if (c.req.param('id') !== String(profile.id)) throw notFound();
    const changes = await bodyOf<UserProfile>(c);
    for (const name of editable) if (name in changes) Object.assign(profile, { [name]: changes[name] });
    return c.json(profile satisfies UserProfile);
  })
  .get('/api/v1/user-profile/:id/count-data/', (c) => {
    const { notifications, vouchers, carts } = accountOf(c);
    return c.json({
      pending_notifications: notifications.filter(({ is_pending }) => is_pending).length,
      vouchers: vouchers.filter(({ endsIn }) => endsIn >= 0).length,
      cart_items: carts.own.lines.length,
    } satisfies CountData);
  })
  .get('/api/v1/wallet/my-wallet/', (c) => {
    const { balance = 0 } = accountOf(c).sample;
    return c.json({ balance, had_change: balance > 0 } satisfies WalletInfo);
  })
  .get('/api/v1/gift-box/:id/', (c) => {
    const { account: owner, id } = giftFor(c);
    const [person] = owner.people;
    const [report] = person ? reportsOf(person) : [];
    return c.json(
      tell<GiftBox>(c, {
        id,
        watched: false,
        thank_you_message: words(
          '<p>Happy birthday! With love from <b>Mai</b>.</p>',
          '<p>Chúc mừng sinh nhật! Thương gửi từ <b>Mai</b>.</p>',
          '<p>生日快乐！爱你的 <b>Mai</b>。</p>',
        ),
        voucher_items: sampleVouchers
          .filter((voucher) => voucher.id === VOUCHER_IN_GIFT)
          .map((voucher) => ({ gifted_voucher: voucherRecord(voucher) })),
        test_report_items: person && report ? [{ gifted_report: reportRecord(person, report) }] : [],
      }),
    );
  })
  .get('/api/v1/gift-box/:id/claim/', (c) => {
    const { account: owner } = giftFor(c);
    owner.profile.gift_box = null;
    const isNew = !owner.vouchers.some(({ id }) => id === VOUCHER_IN_GIFT);
    if (isNew) owner.vouchers.push(...sampleVouchers.filter(({ id }) => id === VOUCHER_IN_GIFT));
    return c.json({});
  });
