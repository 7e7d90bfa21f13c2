/*
 * Builds the notifications of a sample account: texts in three languages, an age in days, and a
 * detail whose action_type says what a press opens while its other fields say which record.
 * usualNotifications puts together a plausible feed, and eachNotification makes one entry for each
 * action code. Both get the data of a report from reportData, the first by way of readyNotice. The
 * account is only read, and each call returns a new list.
 */
import type { NotificationRecord } from '../../src/core/account/records';
import { notiActionType } from '../../src/foundation/constants/actions';
import type { Person } from '../state/people';
import { type Wording, words } from '../words';
import type { Account } from '../world';
import { productOf } from './products';

export interface SampleNotification {
  title: Wording;
  content: Wording;
  /** Days since it came. */
  age: number;
  isRead?: boolean;
  detail: NonNullable<NotificationRecord['detail']>;
}

const {
  OPEN_REPORT_ISSUANCE,
  OPEN_PROFILE,
  OPEN_E2E_PROCESS,
  OPEN_VOUCHER_DETAIL,
  OPEN_ORDER_DETAIL,
  OPEN_BOOKING_DETAIL,
  OPEN_LINK,
  OPEN_TEST_CATEGORY_DETAIL,
} = notiActionType;

/** The data by which a report opens. */
function reportData({ id, product }: Person['tests'][number]) {
  // If productOf finds nothing, the empty object leaves the service fields undefined instead of
  // throwing, and the report's id is still passed on.
  const { name, report } = productOf(product) ?? {};
  return {
    action_type: OPEN_REPORT_ISSUANCE,
    test_report_id: id,
    service_id: report?.code,
    score_mapper_id: report?.code,
    service_type: report?.type,
    service_name: name?.en,
  };
}

/**
 * The age comes from issued: 12 gives a notice 12 days old. Only a missing issued becomes 1, since
 * ?? lets 0 stand.
 */
export function readyNotice({ name }: Person, report: Person['tests'][number]): SampleNotification {
  // Defaults are worked out from left to right, so en must come before zh, which falls back to it.
  const { en = '', vi = '', zh = en } = productOf(report.product)?.name ?? {};
  return {
    title: words('Your report is ready', 'Báo cáo của bạn đã sẵn sàng', '您的报告已出具'),
    content: words(
      `${en}: the results for ${name} can be read now.`,
      `${vi}: kết quả của ${name} đã có thể xem.`,
      `${zh}：${name} 的结果现在可以查看了。`,
    ),
    age: report.issued ?? 1,
    detail: reportData(report),
  };
}

/** Promised to whoever answers the questions that not everybody is asked. */
export const WELCOME_VOUCHER = 901;
/**
 * usualNotifications does not include this one. It is a single shared object, so copy it before
 * changing anything, such as its age.
 */
export const welcomeGift: SampleNotification = {
  title: words('Thank you for your answers', 'Cảm ơn bạn đã trả lời', '感谢您的回答'),
  content: words(
    'Your gift is a voucher for your first order. It is taken off by itself.',
    'Quà tặng bạn là voucher cho đơn hàng đầu tiên, được trừ tự động.',
    '您的礼物是一张首单优惠券，下单时自动抵扣。',
  ),
  age: 0,
  detail: { action_type: OPEN_VOUCHER_DETAIL, voucher_id: WELCOME_VOUCHER },
};

/**
 * Both the check of the account's vouchers and the notice use this id, so the notice appears only
 * if the account has the voucher that it opens.
 */
const FAMILY_VOUCHER = 902;

/** What a customer finds in the feed; the records that they open are the account's own. */
export const usualNotifications = ({
  people,
  vouchers,
  sample,
}: Pick<Account, 'people' | 'vouchers' | 'sample'>): SampleNotification[] => {
  const [person] = people;
  // Takes the first issued report in the order of tests, whatever its age. Comparing with
  // undefined lets an issued of 0 count, which a plain truth test would skip.
  const report = person?.tests.find(({ issued }) => issued !== undefined);
  const familyWeek: SampleNotification[] = [
    {
      title: words('Family week has begun', 'Tuần lễ gia đình đã bắt đầu', '家庭周开始了'),
      content: words(
        'Tests from 2.000.000đ now cost 500.000đ less, for you and your family.',
        'Giảm 500.000đ cho xét nghiệm từ 2.000.000đ, áp dụng cho bạn và người thân.',
        '2.000.000đ 起的检测立减 500.000đ，本人或家人均可使用。',
      ),
      age: 1,
      detail: { action_type: OPEN_VOUCHER_DETAIL, voucher_id: FAMILY_VOUCHER },
    },
  ];
  // Serves twice: as the whole feed of a new account, and, copied with age 400 and marked as read,
  // as the oldest entry of the others. In that copy the new values must follow the spread, or age
  // 0 would win.
  const welcome: SampleNotification = {
    title: words('Good to have you with us', 'Chào mừng bạn đến với Tessaron', '欢迎加入 Tessaron'),
    content: words(
      'Your account is ready. Register your kit to begin.',
      'Tài khoản của bạn đã sẵn sàng. Hãy đăng ký bộ kit để bắt đầu.',
      '您的账户已就绪，注册采样盒即可开始。',
    ),
    age: 0,
    detail: { action_type: OPEN_PROFILE },
  };
  // Somebody who has just signed up
  if (sample.hasOnboarding) return [welcome];
  const news: SampleNotification[] = [
    ...(vouchers.some(({ id }) => id === FAMILY_VOUCHER) ? familyWeek : []),
    {
      title: words('New: the sleep test', 'Mới: xét nghiệm giấc ngủ', '全新睡眠检测'),
      content: words(
        'Find out what your inner clock wants. More at https://example.com/sleep',
        'Tìm hiểu đồng hồ sinh học của bạn. Xem thêm tại https://example.com/sleep',
        '了解您的生物钟。更多信息：https://example.com/sleep',
      ),
      age: 3,
      isRead: true,
      detail: { action_type: OPEN_TEST_CATEGORY_DETAIL, test_category_id: 213 },
    },
    { ...welcome, age: 400, isRead: true },
  ];
  // The report goes first even if it is older than the news; nothing is sorted here. A report
  // implies a person, but the compiler cannot infer that, hence both checks.
  return person && report ? [readyNotice(person, report), ...news] : news;
};

/** One for each thing that a notification can open, to try them all by hand. */
export const eachNotification = ({
  people,
  carts,
  payments,
}: Pick<Account, 'people' | 'carts' | 'payments'>): SampleNotification[] => {
  const [person] = people;
  // Without a person there is no list to destructure, and the empty array keeps that from
  // throwing.
  const [report] = person?.tests.filter(({ issued }) => issued !== undefined) ?? [];
  const payment_request_id = payments[0]?.id;
  // Fields to add to detail, by action code. A code with no entry, such as OPEN_PROFILE, or with
  // an undefined one, such as OPEN_E2E_PROCESS without a person, adds nothing, because spreading
  // undefined is harmless. Empty carts fall back to id 1. The gene_test text is written like a
  // Python dict, with single quotes, True and None, so JSON.parse would reject it; person 7 gets
  // id 70 in it.
  const opens: Partial<Record<string, object>> = {
    [OPEN_REPORT_ISSUANCE]: { ...(report && reportData(report)) },
    [OPEN_E2E_PROCESS]: person && {
      customer_id: person.id,
      name: person.name,
      gender: person.gender,
      gene_test: `{'id': ${person.id * 10}, 'apply_new_external_states': True, 'received_sample_kit_at': None}`,
    },
    [OPEN_VOUCHER_DETAIL]: { voucher_id: 901 },
    [OPEN_ORDER_DETAIL]: { affiliate_order_id: carts.prepared[0]?.id ?? 1 },
    [OPEN_BOOKING_DETAIL]: {},
    [notiActionType.CARD_UNLOCK]: { cart_pay_later_id: carts.payLater[0]?.id ?? 1 },
    [notiActionType.OPEN_TRANSACTION_DETAIL]: { uuid: payments[0]?.uuid, status: String(payments[0]?.status) },
    [notiActionType.TESSARONAN_INFO_UPDATE]: { payment_request_id },
    [OPEN_LINK]: { url: 'https://example.com' },
    [notiActionType.OPEN_PAYMENT_REQUEST]: { payment_request_id },
    [OPEN_TEST_CATEGORY_DETAIL]: { test_category_id: 211 },
    [notiActionType.OPEN_WALLET]: { tessaron_id: person?.tessaron_id },
    [notiActionType.OPEN_DETAIL_VELUNOR_DAO]: { project_id: 1 },
    [notiActionType.OPEN_CLAIM_CAMPAIGN_DETAIL]: { campaign_code: 'SPRING', score_mapper_ids: '[35]' },
    '20': { customer_id: person?.id, appointment_id: 1 },
  };
  // Code '20' is appended by hand and comes last. Ages rise by one from 1, so no two entries share
  // an age and sorting by age keeps this order.
  return [...Object.values(notiActionType), '20'].map((action_type, index) => ({
    title: words(`Code ${action_type}`, `Mã ${action_type}`, `代码 ${action_type}`),
    content: words('A press opens what belongs to it.', 'Nhấn để mở nội dung tương ứng.', '点击即可打开相应内容。'),
    age: index + 1,
    detail: { action_type, ...opens[action_type] },
  }));
};
