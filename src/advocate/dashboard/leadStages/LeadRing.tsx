import type { LeadTally } from '../../../core/advocate/tallies';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import RingWithLegend from './RingWithLegend';

interface Props {
  tally: LeadTally;
  /** How the leads are classified. */
  group?: string;
  testID?: string;
}

/** Leads by type: new and expiring ones for the service's own advocates, adopters for those of partner banks. */
export default function LeadRing({ tally, group, testID }: Props) {
  const { t } = useTexts();
  const { numberLead, numberLeadNew, numberLeadExpring } = tally;
  if (group === leadDefinitionGroup.BASIC) {
    return (
      <RingWithLegend
        parts={[
          {
            text: `${numberLeadNew} ${t(numberLeadNew === 1 ? 'affiliate.new_lead' : 'affiliate.new_leads')}`,
            value: numberLeadNew,
            color: Colors.advocatePrimaryColor,
          },
          {
            text: `${numberLeadExpring} ${t('affiliate.expiring')}`,
            value: numberLeadExpring,
            color: Colors.riskColor,
          },
        ]}
        total={numberLead}
        caption={t(numberLead === 1 ? 'affiliate.one_lead' : 'affiliate.lead')}
        testID={testID}
      />
    );
  }

  const { numberLeadActive, numberLeadNonActive, numberLeadNonQualified } = tally;
  // These texts begin with a blank of their own
  const parts = [
    {
      text: numberLeadActive + t(numberLeadActive === 1 ? 'affiliate.early_adopter' : 'affiliate.early_adopters'),
      value: numberLeadActive,
      color: Colors.greenApple,
    },
    {
      text: numberLeadNonActive + t(numberLeadNonActive === 1 ? 'affiliate.late_adopter' : 'affiliate.late_adopters'),
      value: numberLeadNonActive,
      color: Colors.riskColor,
    },
    {
      text:
        numberLeadNonQualified +
        t(numberLeadNonQualified === 1 ? 'affiliate.non_qualified_lead' : 'affiliate.non_qualified_leads'),
      value: numberLeadNonQualified,
      color: Colors.pathogenicColor,
    },
  ];
  return (
    <RingWithLegend
      parts={parts}
      total={numberLead}
      caption={t(numberLead === 1 ? 'affiliate.potential_customer' : 'affiliate.potential_customers')}
      testID={testID}
    />
  );
}
