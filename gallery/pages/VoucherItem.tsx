import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import VoucherItem from '../../src/components/vouchers/VoucherItem';
import type { Voucher } from '../../src/core/payments/records';
import { State, States } from '../States';

const value_by_currencies = { VND: { value: 500_000, formatted: '500.000đ' } };
const LONG = 'Ưu đãi 500.000đ cho gói xét nghiệm tầm soát nguy cơ ung thư di truyền của cả gia đình';

const vouchers: Record<string, Voucher & { count: number }> = {
  valid: {
    id: 1,
    count: 3,
    expired_at: '31/12/2030',
    campaign: { voucher_title: 'Family week: 500.000đ off', voucher_highlight: 'For tests from 2.000.000đ' },
  },
  'without a title': { id: 2, count: 1, value_by_currencies, expired_at: '5/3/2030', campaign: {} },
  'long texts': {
    id: 3,
    count: 12,
    expired_at: '05/03/2030',
    campaign: { voucher_title: LONG, highlight: `<p><b>${LONG}</b></p>`, preview_image_title: 'Tessaron' },
  },
  expired: { id: 4, count: 2, is_valid: false, value_by_currencies, expired_at: '05/03/2020' },
  used: { id: 5, count: 1, is_valid: false, used_at: '2024-03-05T08:07:00Z', value_by_currencies },
};

export default function VoucherItemPage() {
  const [pressed, setPressed] = useState('');
  return (
    <States>
      {Object.entries(vouchers).map(([name, item]) => (
        <State key={name} name={name}>
          <VoucherItem
            item={item}
            text="Details"
            onClickItem={() => setPressed(`card ${name}`)}
            onTextPress={() => setPressed(`link ${name}`)}
          />
        </State>
      ))}
      <Text testID="pressed">{pressed}</Text>
    </States>
  );
}
