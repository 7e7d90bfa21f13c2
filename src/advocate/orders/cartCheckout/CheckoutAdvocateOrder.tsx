import { useIsFocused } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import FieldMessage from '../../../components/inputs/FieldMessage';
import TextBox from '../../../components/inputs/TextBox';
import { useDraft } from '../../../components/inputs/useDraft';
import { type Faults, useForm } from '../../../components/inputs/useForm';
import Band from '../../../components/page/Band';
import FormPage from '../../../components/page/FormPage';
import SectionTitle from '../../../components/titles/SectionTitle';
import { phoneOf, phoneText } from '../../../core/advocate/leads';
import type { Lead } from '../../../core/advocate/records';
import { openFor } from '../../../core/navigation/openFor';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import OrderProduct from './OrderProduct';
import { useLeadOrder } from './useLeadOrder';

const events = AnalyticTracking.advocate;
/** The same in every language. */
const OK = 'OK';
const MESSAGE = 'lead-message';

interface Values {
  lead: Lead | null;
  address: string;
}

const empty: Values = { lead: null, address: '' };

const faultsOf = ({ lead }: Values): Faults<Values> => ({
  lead: lead ? undefined : 'affiliate.please_seclect_lead',
});

/** The advocate's cart becomes an order that one of the leads pays. */
export default function CheckoutAdvocateOrder() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const form = useForm(empty, faultsOf);
  const { lead, address } = form.values;
  const order = useLeadOrder(form.reset);
  // What is ordered next is for somebody else
  useDraft(`cartOrder/${order.lines.map(({ id }) => id).join()}`, form, empty);
  // Nothing opens over another screen that has come in front meanwhile
  const isFocused = useIsFocused();
  const message = form.isChanged || form.touched.lead ? form.errors.lead : undefined;

  const chooseLead = async () => {
    const chosen = await openFor('LeadSelection', {});
    if (chosen) form.setFieldValue('lead', chosen);
  };

  return (
    <>
      <FormPage
        title={t('check_out')}
        busy={order.isBusy}
        button={{
          title: t('create_payment_order'),
          disabled: !order.canCreate,
          onPress: () => form.submit((values) => values.lead && order.create(values.lead, values.address)),
          eventName: events.CREATE_ADVOCATE_PAYMENT_ORDER,
          testID: 'create-payment-order',
        }}
      >
        <OrderProduct lines={order.lines} />
        <Band />
        <SectionTitle title={t('customer')} style={styles.heading} />
        <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.hint]}>{t('select_lead_as_the_customer')}</Text>
        {lead ? (
          <View style={styles.lead} testID="chosen-lead">
            <View style={styles.person}>
              <Text nOfLines={1} style={Fonts.text16Semi}>
                {lead.contact_name || t('name_is_not_available')}
              </Text>
              <Text style={[Fonts.text14, Fonts.textDimGray]}>{phoneText(phoneOf(lead))}</Text>
            </View>
            <Touchable
              style={styles.clear}
              onPress={() => {
                form.setFieldTouched('lead');
                form.setFieldValue('lead', null);
              }}
              accessibilityLabel={t('affiliate.clear')}
              testID="clear-lead"
            >
              <Image source={Images.IC_CLOSE} style={styles.cross} resizeMode="contain" alt="" />
            </Touchable>
          </View>
        ) : (
          <Touchable
            style={[styles.picker, Boolean(message) && styles.faulty]}
            onPress={chooseLead}
            eventName={events.CLICK_SELECT_LEAD_FROM_CHECKOUT}
            aria-describedby={MESSAGE}
            testID="select-lead"
          >
            <Text style={[Fonts.text16, styles.person]}>{t('select_lead')}</Text>
            <Image source={Images.IC_DOWN_CHEVRON} style={styles.cross} resizeMode="contain" alt="" />
          </Touchable>
        )}
        <FieldMessage id={MESSAGE} message={message} />
        <SectionTitle title={t('delivery_address')} style={styles.title} />
        <TextBox
          value={address}
          onChangeText={(text) => form.setFieldValue('address', text)}
          placeholder={t('delivery_address')}
          accessibilityLabel={t('delivery_address')}
          testID="input-delivery-address"
        />
      </FormPage>
      <Dialog
        isOpen={order.isMade && isFocused}
        sign={Images.IC_CREATE_SUCCESSFUL}
        title={t('affiliate.order_created')}
        text={t('affiliate.order_request_has_created')}
        onClose={order.leave}
        buttons={[
          { title: OK, kind: 'outline', onPress: order.leave, testID: 'order-created-ok' },
          { title: t('affiliate.bank_transfer_now'), onPress: order.transfer, testID: 'order-transfer' },
        ]}
        testID="order-created"
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 0, marginBottom: scale(8) },
  title: { marginTop: scale(20), marginBottom: scale(8) },
  hint: { marginBottom: scale(12) },
  lead: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(68),
    paddingLeft: scale(16),
    borderWidth: 1,
    borderRadius: scale(8),
    borderColor: Colors.lightBlue,
    backgroundColor: themeColors.brilliantWhite,
  },
  person: { flex: 1 },
  clear: { width: scale(44), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  cross: { width: scale(14), height: scale(14) },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(51),
    paddingHorizontal: scale(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  faulty: { borderBottomColor: Colors.red },
});
