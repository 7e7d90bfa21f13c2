/*
 * Shows the received gift popup for a single voucher and for a long code with five vouchers. The
 * cases are a table keyed by the name of the state, so a new entry becomes a new state by itself.
 */
import ModalGiftReceived from '../../src/components/vouchers/ModalGiftReceived';
import type { GiftReceived } from '../../src/core/payments/giftReceived';
import { State, States } from '../States';

/**
 * The id doubles as the count, so voucher(3) is three pieces of 500,000 VND.
 */
const voucher = (id: number): GiftReceived['vouchers'][number] => ({
  id,
  count: id,
  expired_at: '31/12/2030',
  value_by_currencies: { VND: { value: 500_000, formatted: '500.000đ' } },
});

const gifts: Record<string, GiftReceived> = {
  'one voucher': { rfCode: 'GIFT901', vouchers: [voucher(1)] },
  'more than fit': { rfCode: 'CHAO-MUNG-GIA-DINH-BAN-2030', vouchers: [1, 2, 3, 4, 5].map(voucher) },
};

export default function ModalGiftReceivedPage() {
  return (
    <States>
      {Object.entries(gifts).map(([name, gift]) => (
        <State key={name} name={name}>
          <ModalGiftReceived {...gift} hideModalReceived={() => undefined} />
        </State>
      ))}
    </States>
  );
}
