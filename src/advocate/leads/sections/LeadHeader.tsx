/*
 * Draws the top of a lead's page: name, status, days left and the button for an order. Each part
 * after the name depends on the lead's data, and the button also on the caller. Nothing is loaded
 * or kept here, so a fuller record in `lead` is enough to fill the gaps.
 */
import { StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import { daysLeftText, leadEventParams, leadName, leadStageText } from '../../../core/advocate/leads';
import type { Lead } from '../../../core/advocate/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { STATUS_OF_STAGE } from '../../../foundation/constants/leads';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  lead: Lead;
  /** As the list knows it that has led here: what is missing isn't told as such. */
  isPartial?: boolean;
  /** For whoever may, once it is known whether there is one already. */
  onCreateOrder?: () => void;
}

/** Who it is, how far they have come, and the next step with them. */
export default function LeadHeader({ lead, isPartial = false, onCreateOrder }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // A key for t(), or nothing. Without a stage, a partial lead gets no status line at all, while a
  // complete one gets MISSING_TEXT.
  const stage = leadStageText(lead.status_of_stage);
  // Has to be a number to be shown, so null and undefined give no line, but 0 does. With 3 days
  // the label stands before the text; with 0 or fewer the text stands alone. Once the stage is
  // PAYMENT_DONE the days are left out whatever they are.
  const { remaining_days: days } = lead;
  // Without a label only the value is written, with no colon before it.
  const line = (label: string | undefined, value: string) => (
    <Text style={[Fonts.text16, Fonts.textDimGray, styles.line]}>
      {label && `${label}: `}
      <Text style={Fonts.text16Semi}>{value}</Text>
    </Text>
  );

  // The button needs both `onCreateOrder` and no pending order. A missing
  // `has_pending_affiliate_orders` counts as none, so the caller has to hold `onCreateOrder` back
  // until the answer is there.
  return (
    <View style={styles.head}>
      <Text role="heading" aria-level={1} style={[Fonts.text30Bold, styles.name]}>
        {leadName(lead) || t('name_is_not_available')}
      </Text>
      {(stage || !isPartial) && line(t('status'), stage ? t(stage) : MISSING_TEXT)}
      {lead.status_of_stage !== STATUS_OF_STAGE.PAYMENT_DONE &&
        typeof days === 'number' &&
        line(days > 0 ? t('affiliate.expired_in') : undefined, daysLeftText(days, t))}
      {onCreateOrder && !lead.has_pending_affiliate_orders && (
        <Button
          title={t('affiliate.create_order')}
          onPress={onCreateOrder}
          eventName={AnalyticTracking.advocate.CLICK_CREATE_ORER_LEAD}
          eventParams={leadEventParams(lead)}
          style={styles.button}
          testID="create-order"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(20), backgroundColor: Colors.white },
  name: { lineHeight: scale(40), marginBottom: scale(8) },
  line: { lineHeight: scale(27) },
  button: { marginTop: scale(15) },
});
