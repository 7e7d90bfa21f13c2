import type { Lead } from '../../../core/advocate/records';
import { marriageStatus } from '../../../foundation/constants/leads';
import { gender } from '../../../foundation/constants/persons';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import PersonFacts from './PersonFacts';

export default function LeadPerson({ lead }: { lead: Lead }) {
  const { t } = useTexts();
  const { marital_status } = lead;
  const userprofile = lead.userprofile ?? {};
  const married =
    marital_status === marriageStatus.married
      ? t('affiliate.married')
      : marital_status === marriageStatus.single
        ? t('affiliate.single')
        : '';
  const sex = userprofile.gender === gender.MALE ? t('male') : userprofile.gender === gender.FEMALE ? t('female') : '';
  return (
    <PersonFacts
      facts={[
        [t('phone_number'), formatPhoneNumber(userprofile.phone)],
        [t('affiliate.cif_code'), lead.cif],
        [t('delivery_address'), userprofile.address],
        ['Email', userprofile.email],
        [t('age'), lead.age],
        [t('gender'), sex],
        [t('dob'), userprofile.dob],
        [t('affiliate.customer_type'), lead.contact_type],
        [t('affiliate.marriage_status'), married],
        [t('affiliate.number_of_children'), lead.number_children],
        [t('affiliate.note'), lead.note],
      ]}
    />
  );
}
