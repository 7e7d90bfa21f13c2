import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { LeadRelative } from '../../../core/advocate/records';
import { genders } from '../../../foundation/constants/persons';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import FoldingSection from './FoldingSection';

type Fact = [label: string, value: string | number | null | undefined];

interface Props {
  person: LeadRelative;
  /** What they are to the lead stands there, too. */
  isRelative?: boolean;
}

/** What is known of a lead or a relative of one; what isn't keeps its place. */
export default function PersonFacts({ person, isRelative = false }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sex = genders.find(({ value }) => value === person.gender)?.label;
  // Nobody is single because the answer is missing
  const married =
    typeof person.has_married === 'boolean'
      ? t(person.has_married ? 'affiliate.married' : 'affiliate.single')
      : undefined;
  const relationship: Fact = [t('shop_for_advocate.relationship_wlead'), person.relationship_to_lead?.name];
  const facts: Fact[] = [
    [t('phone_number'), formatPhoneNumber(person.contact_phone)],
    [t('affiliate.cif_code'), person.cif],
    [t('delivery_address'), person.contact_address],
    ...(isRelative ? [relationship] : []),
    ['Email', person.contact_email],
    [t('age'), person.age],
    [t('gender'), sex && t(sex)],
    [t('dob'), person.dob],
    [t('affiliate.customer_type'), person.customer_type],
    [t('affiliate.marriage_status'), married],
    [t('affiliate.number_of_children'), person.number_of_children],
    [t('affiliate.note'), person.note],
  ];
  return (
    <FoldingSection title={t('personal_information')} testID="person-facts">
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text style={Fonts.text14Semi}>{label}</Text>
            <Text style={[Fonts.text14, Fonts.textDimGray, styles.value]}>
              {value || value === 0 ? value : MISSING_TEXT}
            </Text>
          </View>
        ))}
      </View>
    </FoldingSection>
  );
}

const styles = StyleSheet.create({
  facts: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(8) },
  fact: { marginTop: scale(4), marginBottom: scale(12) },
  value: { minHeight: scale(22), lineHeight: scale(22) },
});
