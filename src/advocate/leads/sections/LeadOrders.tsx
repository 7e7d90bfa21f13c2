import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { profilesOf } from '../../../core/advocate/orders';
import type { AdvocateOrder, Lead } from '../../../core/advocate/records';
import type { useOneAtATime } from '../../../core/request/useOneAtATime';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import OrderActionLinks from '../../orders/orderItems/OrderActionLinks';
import OrderItemsCard from '../../orders/orderItems/OrderItemsCard';
import OrderState from '../../orders/orderItems/OrderState';
import FoldingSection from './FoldingSection';

interface Props {
  orders: readonly AdvocateOrder[];
  lead: Lead;
  notEdit: boolean;
  run: ReturnType<typeof useOneAtATime>['run'];
}

/** All that was ordered for a lead, and what can be done with it. */
export default function LeadOrders({ orders, lead, notEdit, run }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  if (!orders.length) return null;
  return (
    <FoldingSection title={t('affiliate.order_history')} testID="lead-orders">
      {orders.map((order, index) => {
        const { associate_name, associate_bank_staff_code } = order;
        return (
          <View key={order.id} style={[styles.order, index > 0 && styles.next]} testID={`lead-order-${order.id}`}>
            {Boolean(associate_name || associate_bank_staff_code) && (
              <View style={styles.associate}>
                <Text style={Fonts.text14Semi}>{t('affiliate.associate_information')}</Text>
                <Text
                  style={[Fonts.text14, styles.line]}
                >{`${t('affiliate.associate_name')}: ${associate_name ?? ''}`}</Text>
                <Text style={[Fonts.text14, styles.line]}>
                  {`${t('affiliate.associate_bank_staff_code')}: ${associate_bank_staff_code ?? ''}`}
                </Text>
              </View>
            )}
            <OrderState order={order} />
            {profilesOf(order).length > 0 && (
              <View style={styles.card}>
                <OrderItemsCard order={order} noteLines={3} />
              </View>
            )}
            <OrderActionLinks order={order} lead={lead} viewer={{ mayChange: !notEdit, isInLead: true }} run={run} />
          </View>
        );
      })}
    </FoldingSection>
  );
}

const styles = StyleSheet.create({
  order: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(16) },
  next: { paddingTop: scale(16), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  associate: { marginBottom: scale(8) },
  line: { lineHeight: scale(22) },
  card: { marginTop: scale(10), marginBottom: scale(4) },
});
