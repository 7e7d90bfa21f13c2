import type { Lead } from '../../../core/advocate/records';
import { marriageStatus } from '../../../foundation/constants/leads';
import PersonFacts from './PersonFacts';

const isMarried: Record<number, boolean> = { [marriageStatus.single]: false, [marriageStatus.married]: true };

export default function LeadPerson({ lead }: { lead: Lead }) {
  const { cif, age, marital_status, number_children, contact_type, note } = lead;
  const { phone, address, email, gender, dob } = lead.userprofile ?? {};
  return (
    <PersonFacts
      person={{
        contact_phone: phone,
        contact_address: address,
        contact_email: email,
        age,
        gender,
        dob,
        has_married: isMarried[marital_status ?? -1],
        number_of_children: number_children,
        customer_type: contact_type,
        cif,
        note,
      }}
    />
  );
}
