import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, link, points, term } from '../markup';

const mail = link(`mailto:${operator.supportEmail}`, operator.supportEmail);

export default [
  {
    title: '1. 定义与简称',
    content: [
      term('更换', '用另一项服务替代已订购的服务'),
      term('取消', '在服务完成之前，终止全部或部分订单'),
      term('退款', '客户收回为服务支付的款项'),
      term('分析', '实验室的检测工作，自样本通过质量检查时开始'),
      term('工作日', '周一至周五，越南法定节假日除外'),
    ].join(''),
  },
  {
    title: '2. 服务更换',
    content: clauses(
      2,
      '在分析开始之前，检测可更换为另一项检测，每个订单限一次。',
      '新检测价格较高的，客户须先补足差额；价格较低的，退还差额。',
      '除非新检测需要不同的采样盒，否则继续使用原采样盒。需要更换时，原采样盒须在未使用的状态下退回。',
      '解锁的检测会立即开始分析，因此不能更换。',
      `如需更换，请致电 ${operator.hotline}，或发送邮件至 ${mail}，并注明订单。`,
    ),
  },
  {
    title: '3. 服务取消',
    content: clauses(
      3,
      `客户可随时取消检测，退款金额视进度而定：${points(
        '<strong>采样盒寄出之前</strong>：全额退款；',
        '<strong>采样盒寄出之后、分析开始之前</strong>：扣除订单中列明的采样盒及运送费用后退款；',
        '<strong>分析开始之后</strong>：不予退款。如客户提出要求，Tessaron 将按知情同意书所述停止使用并删除数据。',
      )}`,
      '单独购买的咨询，在应用允许取消的期限内可免费取消。',
      '如因 Tessaron 自身原因取消服务，客户可获全额退款。',
    ),
  },
  {
    title: '4. 退款',
    content: clauses(
      4,
      'Tessaron 在收到申请后 3 个工作日内确认退款，并在其后 10 个工作日内付款。',
      '款项按原付款方式退回：原银行卡、电子钱包或银行账户。银行可能需要更长时间入账。',
      '退款金额为客户实际支付的金额。已使用的优惠券和奖励如仍在有效期内，将退回账户。',
      '分期付款的订单，银行收取的分期手续费不予退还。',
    ),
  },
  {
    title: '5. 生效',
    content:
      '<p>本政策适用于自<strong> 2026 年 1 月 1 日</strong>起下达的所有订单。此前的订单适用下单当日有效的政策。如有变更，Tessaron 会在生效前至少 7 天在应用中公布。</p>',
  },
] satisfies PolicySection[];
