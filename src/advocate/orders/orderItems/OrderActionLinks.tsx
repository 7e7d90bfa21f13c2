import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { type OrderViewer, orderActions } from '../../../core/advocate/orders';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { type OrderHolder, useOrderActions } from './useOrderActions';

const events = AnalyticTracking.advocate;

interface Props extends OrderHolder {
  viewer: OrderViewer;
}

/** What can be done with an order, from the quietest step to the one that it waits for. */
export default function OrderActionLinks({ viewer, ...holder }: Props) {
  const { order } = holder;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const actions = useOrderActions(holder);
  const { isByLead, canCancel, canEdit, canOrderAnew, payment, canCollect } = orderActions(order, viewer);
  const [asksDelete, setAsksDelete] = useState(false);
  const params = viewer.isInLead ? undefined : { id: order.id };

  return (
    <View>
      {isByLead && (
        <Text style={[Fonts.text14, Fonts.textDimGray, styles.text]}>{t('affiliate.the_lead_cread_himself')}</Text>
      )}
      {canCancel && (
        <Touchable style={styles.cancel} onPress={actions.cancel} testID="cancel-order">
          <Text style={[Fonts.text14Semi, styles.danger]}>{t('affiliate.cancel_this_order')}</Text>
        </Touchable>
      )}
      {canEdit && (
        <View style={styles.row}>
          <Touchable
            style={styles.edit}
            onPress={actions.edit}
            eventName={events.EDIT_ORDER_LEAD}
            eventParams={params}
            testID="edit-order"
          >
            <Text style={[Fonts.text16Semi, styles.link]}>{t('affiliate.edit_order')}</Text>
          </Touchable>
          <Touchable
            style={styles.delete}
            onPress={() => setAsksDelete(true)}
            eventName={events.DELETE_ORDER_LEAD}
            eventParams={params}
            accessibilityLabel={t('affiliate.delete_payment_order')}
            testID="delete-order"
          >
            <Image source={Images.ic_delete} style={styles.icon} resizeMode="contain" alt="" />
          </Touchable>
        </View>
      )}
      {canOrderAnew && (
        <Button
          kind="outline"
          title={t('affiliate.create_new_order')}
          onPress={actions.orderAnew}
          style={styles.button}
          testID="order-anew"
        />
      )}
      {payment && (
        <Button
          kind={viewer.isInLead ? 'outline' : 'main'}
          title={t(payment === 'request' ? 'affiliate.bank_transfer_now' : 'affiliate.bank_transfer_info')}
          onPress={actions.pay}
          style={styles.button}
          testID="pay-order"
        />
      )}
      {canCollect && (
        <Touchable
          style={styles.collect}
          onPress={actions.collect}
          eventName={events.CLICK_REQUEST_SAMPLE_COLLECTION}
          eventParams={{ orderID: order.id }}
          testID="collect-sample"
        >
          <Text style={[Fonts.text14Semi, styles.link]}>{t('affiliate.sample_collection_request')}</Text>
        </Touchable>
      )}
      <Dialog
        isOpen={asksDelete}
        onClose={() => setAsksDelete(false)}
        sign={Images.ic_delete_oder}
        title={t('affiliate.delete_payment_order')}
        text={t('affiliate.woulld_like_delete_order')}
        buttons={[
          { title: t('no'), kind: 'outline', onPress: () => setAsksDelete(false) },
          {
            title: t('yes'),
            kind: 'danger',
            onPress: () => {
              setAsksDelete(false);
              actions.remove();
            },
            testID: 'confirm-delete',
          },
        ]}
        testID="delete-order-dialog"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: scale(12), lineHeight: scale(22) },
  cancel: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: scale(44) },
  danger: { color: Colors.brickRed },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(48),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  edit: { justifyContent: 'center', minHeight: scale(48) },
  link: { color: themeColors.janitor },
  delete: { alignItems: 'flex-end', justifyContent: 'center', width: scale(44), height: scale(48) },
  icon: { width: scale(20), height: scale(20) },
  button: { marginTop: scale(8) },
  collect: { justifyContent: 'center', alignSelf: 'flex-start', minHeight: scale(44) },
});
