import { dayFaults, type TypedDay, typedDay } from '../../../components/birthDate/typedDay';
import type { Faults } from '../../../components/inputs/useForm';
import type { UserProfile } from '../../../core/account/records';
import type { TestedPerson } from '../../../core/profiles/records';
import type { PdfRequest } from '../../../core/reports/records';
import type { Id } from '../../../foundation/id';
import { emailValidation } from '../../../foundation/validators';

type User = Pick<UserProfile, 'phone' | 'email' | 'contact_phone' | 'phone_country_code'>;

export interface PdfDetails extends TypedDay {
  email: string;
  fullname: string;
  /** 1 male, 2 female. */
  gender?: number;
}

export type Channel = 'email' | 'zalo' | undefined;

/** What the sheet begins with. */
export const detailsOf = (customer: TestedPerson | undefined, email: string | null | undefined): PdfDetails => ({
  email: String(email ?? ''),
  fullname: String(customer?.name ?? ''),
  gender: customer?.gender,
  ...typedDay(customer?.dob),
});

/** Only who confirms a person's details has to give all of them. */
export function faultsOf(details: PdfDetails, confirms: boolean): Faults<PdfDetails> {
  const email = !details.email ? 'field_blank' : emailValidation(details.email) ? undefined : 'invalid_email';
  if (!confirms) return { email };
  return { email, fullname: details.fullname.trim() ? undefined : 'field_blank', ...dayFaults(details) };
}

/** Where the signed-in user gets codes. */
export const codeAddress = ({ phone, email, contact_phone }: User): string => phone || email || contact_phone || '';

/** How a code reaches the user: only Vietnamese numbers have a choice. */
export function channelOf({ phone, email, phone_country_code }: User): { channel: Channel } | 'choice' {
  if (!phone && email) return { channel: 'email' };
  return phone && phone_country_code !== '+84' ? { channel: undefined } : 'choice';
}

/** An address other than the known one needs a code, unless the person has just confirmed it. */
export function pdfBody(test_report: Id, email: string, known: string | null | undefined, code?: string): PdfRequest {
  if (email === (known ?? '')) return { test_report, requested_email: email };
  return { test_report, requested_email: email, is_new_email: true, ...(code && { otp_number: code }) };
}

/** The details that a code confirms. */
export const confirmationBody = (
  user: User & Pick<UserProfile, 'id'>,
  customer: TestedPerson | undefined,
  { fullname, email, gender, day, month, year }: PdfDetails,
) => ({
  user_id: user.id ?? '',
  customer_id: customer?.id ?? '',
  user_profile_email: user.email,
  phone: user.phone || user.contact_phone || '',
  name: fullname.trim(),
  email,
  gender,
  dob: [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
});
