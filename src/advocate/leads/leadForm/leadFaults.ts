import { phoneFault } from '../../../components/inputs/phoneFault';
import type { Faults } from '../../../components/inputs/useForm';
import type { LeadValues } from '../../../core/advocate/leads';
import { emailValidation } from '../../../foundation/validators';

export type LeadFormKind = 'lead' | 'relative' | 'edited';

/** A relative may have no number of their own; that of a lead can't be changed any more. */
export function leadFaults(values: LeadValues, kind: LeadFormKind, requiresCif: boolean): Faults<LeadValues> {
  const { name, phone, email, cif } = values;
  return {
    name: name.trim() || kind === 'edited' ? undefined : 'field_blank',
    phone: kind === 'edited' ? undefined : kind === 'lead' && !phone ? 'please_enter_phone' : phoneFault(phone),
    email: !email || emailValidation(email) ? undefined : 'invalid_email',
    cif: requiresCif && !cif.trim() ? 'field_blank' : undefined,
  };
}
