import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, details, note, points } from '../markup';

export default [
  {
    title: '1. 付款安全',
    content: clauses(
      1,
      '银行卡和电子钱包付款在持牌支付机构的页面上完成，这些机构符合 PCI DSS 卡数据安全标准，连接经过加密。',
      'Tessaron 不会看到也不会保存卡号、卡片安全码或一次性验证码。',
      'Tessaron 的工作人员绝不会通过电话、电子邮件或聊天索要验证码、卡片安全码或密码。',
      `如发现不明付款，请立即联系银行，并致电 ${operator.hotline}。`,
    ),
  },
  {
    title: '2. 付款说明',
    content: [
      '<p><strong>付款方式</strong></p>',
      points(
        '转账至下列任一银行账户；',
        '开通网上支付的越南国内银行卡；',
        '信用卡或借记卡，可一次付清；银行支持时也可分期付款；',
        '电子钱包，或用银行应用扫描二维码。',
      ),
      '<margin8></margin8><p><strong>银行转账</strong></p>',
      details(
        ['户名', operator.companyName],
        ['Vietcombank', `${operator.vietcombankAccount}，${operator.vietcombankBranch.zh}`],
        ['RiVOruv', `${operator.rivoruvAccount}，${operator.rivoruvBranch.zh}`],
      ),
      '<p><strong>银行卡付款</strong></p>',
      details(
        ['户名', operator.companyName],
        ['Vietcombank', `${operator.cardPaymentsAccount}，${operator.vietcombankBranch.zh}`],
      ),
      '<p><strong>转账附言</strong></p>',
      '<p>请准确填写应用中金额旁显示的附言，即一个电话号码加三个字符，以便将款项与订单对应。款项到账后，我们会立即处理订单。所有付款均以越南盾（VND）结算。</p>',
      note('示例：<em>0901234567 A1B</em>'),
    ].join(''),
    image: 'policy_payment_method_en',
    steps: [
      { title: '1. 核对订单', text: '应用显示服务、优惠券和总金额。' },
      { title: '2. 选择付款方式', text: '银行转账、ATM 卡、信用卡或借记卡，或电子钱包。' },
      { title: '3. 付款', text: '按显示的金额和附言转账，或在银行或电子钱包的页面上确认。' },
      { title: '4. 款项已到账？', text: 'Tessaron 与银行核对款项。如未到账，请重新选择付款方式。' },
      { title: '5. 确认', text: '应用中显示收据，订单开始处理。' },
    ],
  },
] satisfies PolicySection[];
