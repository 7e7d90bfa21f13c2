import type { UserProfile } from '../../core/account/records';
import type { PaymentRequest } from '../../core/payments/records';

/** The text by which a transfer is known: that of the payment, else phone number and test, else the payment's code. */
export function transferText(
  request: PaymentRequest,
  opened: PaymentRequest,
  { phone, contact_phone_national_number, phone_country_code: code }: UserProfile,
): string {
  const message = request.message || opened.message;
  if (message) return message;
  const number = phone || contact_phone_national_number || '';
  if (!number) return request.uuid ?? opened.uuid ?? '';
  const national = code && number.startsWith(code) ? number.slice(code.length) : number;
  return `${national.startsWith('0') ? '' : '0'}${national} ${request.test_category?.name ?? ''}`.trim();
}
