import type { OrderTally } from '../../../core/advocate/tallies';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import RingWithLegend from '../leadStages/RingWithLegend';

/** Orders by state: the legend begins with the good news, the ring with what is still open. */
export default function OrderRing({ tally, testID }: { tally: OrderTally; testID?: string }) {
  const { t } = useTexts();
  const { numberOrder, numberSuccess, numberPending, numberFail, numberCancel } = tally;
  const success = {
    text: `${numberSuccess} ${t('referral_update_success')}`,
    value: numberSuccess,
    color: Colors.eucalyptus,
  };
  const pending = {
    text: `${numberPending} ${t('payment_new')}`,
    value: numberPending,
    color: Colors.advocatePrimaryColor,
  };
  const failed = { text: `${numberFail} ${t('failed')}`, value: numberFail, color: Colors.pathogenicColor };
  const cancelled = { text: `${numberCancel} ${t('payment_cancelled')}`, value: numberCancel, color: Colors.raven };
  return (
    <RingWithLegend
      parts={[success, pending, failed, cancelled]}
      ring={[pending, success, failed, cancelled]}
      total={numberOrder}
      caption={t(numberOrder === 1 ? 'affiliate.order' : 'affiliate.orders')}
      look="thick"
      testID={testID}
    />
  );
}
