import type { Corporation } from '../../core/account/records';
import { PaymentStatus } from '../../foundation/constants/commerce';
import type { TextKey } from '../../foundation/texts/keys';

interface Bought {
  status: number | undefined;
  /** Consultations and partners' products alone. */
  hasOnlyProducts: boolean;
  /** No kit is sent. */
  hasOnlyUnlocks: boolean;
  /** The employer whose checkout it was. */
  employer?: Corporation;
}

/** What whoever has paid is told; employers have words of their own. */
export function successText({ status, hasOnlyProducts, hasOnlyUnlocks, employer }: Bought): {
  key?: TextKey;
  text?: string;
} {
  if (status !== PaymentStatus.PAID) return { key: 'payment_pending' };
  if (hasOnlyProducts) return { key: 'booking.you_can_book_consultation' };
  if (hasOnlyUnlocks) return { key: 'your_reports_will_be_issued' };
  return employer ? { text: employer.online_payment_success_message ?? '' } : { key: 'tessaron_will_send' };
}
