import { type Wording, words } from '../words';
import type { Motif } from './motifs';

export interface SampleVoucher {
  id: number;
  title: Wording;
  terms: Wording;
  value: number;
  motif: Motif;
  colour: string;
  /** Days from today; negative: over. */
  endsIn: number;
}

export const sampleVouchers: SampleVoucher[] = [
  {
    id: 901,
    title: words('Welcome: 200.000đ off', 'Chào mừng: giảm 200.000đ', '新人礼：立减 200.000đ'),
    terms: words(
      '<p>For your first order of any test. One voucher per item.</p>',
      '<p>Áp dụng cho đơn hàng đầu tiên của bất kỳ xét nghiệm nào. Mỗi sản phẩm dùng một voucher.</p>',
      '<p>适用于首次购买任意检测。每件商品限用一张。</p>',
    ),
    value: 200_000,
    motif: 'gift',
    colour: '5086F2',
    endsIn: 45,
  },
  {
    id: 902,
    title: words('Family week: 500.000đ off', 'Tuần lễ gia đình: giảm 500.000đ', '家庭周：立减 500.000đ'),
    terms: words(
      '<p>For tests from 2.000.000đ, for yourself or your family.</p>',
      '<p>Áp dụng cho xét nghiệm từ 2.000.000đ, cho bạn hoặc người thân.</p>',
      '<p>适用于 2.000.000đ 起的检测，本人或家人均可使用。</p>',
    ),
    value: 500_000,
    motif: 'baby',
    colour: 'FA9939',
    endsIn: 6,
  },
  {
    id: 903,
    title: words('New year: 150.000đ off', 'Năm mới: giảm 150.000đ', '新年：立减 150.000đ'),
    terms: words('<p>For any test.</p>', '<p>Áp dụng cho mọi xét nghiệm.</p>', '<p>适用于任意检测。</p>'),
    value: 150_000,
    motif: 'sun',
    colour: 'F6B028',
    endsIn: -20,
  },
];
