import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import TextField from '../../../components/inputs/TextField';
import FormPage from '../../../components/page/FormPage';
import { orderTotal } from '../../../core/advocate/orders';
import type { LeadShoppingProfile } from '../../../core/advocate/records';
import type { RouteParams } from '../../../core/navigation/routes';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useRequiresCif } from '../../leads/leadForm/useRequiresCif';
import { buysNew } from '../../leads/orderPerson/orderTypeOf';
import AddLink from '../../leads/rows/AddLink';
import { useLeadOrderEditor, useOpening } from './useLeadOrderEditor';

const events = AnalyticTracking.advocate;

type Params = RouteParams['EditOderLead'];

export default function EditOrderLead({ route }: NativeStackScreenProps<RouteParams, 'EditOderLead'>) {
  const opened = useOpening(route.params);
  const { leadDetail, payment_order } = opened;
  return <OrderPage key={`${leadDetail.id} ${payment_order?.id}`} params={route.params} opened={opened} />;
}

/** An order for a lead: who gets what, where it goes, and what it costs. */
function OrderPage({ params, opened }: { params: Params; opened: Params }) {
  const { fromCreate } = params;
  const { t } = useTexts();
  const { Fonts, Common } = useTheme();
  const asksAssociate = useRequiresCif();
  const editor = useLeadOrderEditor(params, opened, asksAssociate);
  const { form, profiles, isBusy, isMade } = editor;
  // Nothing opens over another screen that has come in front meanwhile
  const isFocused = useIsFocused();

  return (
    <>
      <FormPage
        toEdge
        title={t(fromCreate ? 'affiliate.create_order' : 'affiliate.edit_order')}
        busy={isBusy}
        button={{
          title: t(fromCreate ? 'affiliate.submit_order' : 'done'),
          disabled: !profiles.length || isMade,
          onPress: editor.submit,
          eventName: fromCreate ? events.SUBMIT_CREATE_ORDER : events.SUBMIT_EDIT_ORDER,
          testID: 'submit-order',
        }}
      >
        <View style={styles.persons}>
          {profiles.map((profile) => (
            <PersonCard
              key={profile.id}
              profile={profile}
              disabled={isBusy}
              onEdit={() => editor.editProfile(profile)}
            />
          ))}
        </View>
        <View style={styles.details}>
          <TextField
            label={t('affiliate.redeem_code')}
            form={form}
            field="redeem_code"
            placeholder={t('affiliate.enter_redeem_code')}
            autoCapitalize="characters"
          />
          <View style={styles.total}>
            <Text style={[Fonts.text16Semi, styles.words]}>{t('total')}</Text>
            <Text style={Fonts.text24Semi} testID="order-total">
              {moneyText(orderTotal(profiles))}
            </Text>
          </View>
          <AddLink
            text={t('shop_for_advocate.and_other')}
            style={[Common.button.buttonOutline, styles.add]}
            onPress={editor.addAnother}
            eventName={events.ADD_ANORTHER_TO_ORDER}
            testID="add-another"
          />
          {profiles.some(buysNew) && (
            <TextField
              label={t('delivery_address')}
              form={form}
              field="delivery_address"
              placeholder={t('delivery_address')}
              height={scale(80)}
            />
          )}
          <TextField
            label={t('affiliate.note')}
            form={form}
            field="payment_note"
            placeholder={t('affiliate.enter_note_here')}
            height={scale(80)}
          />
          {asksAssociate && (
            <>
              <Text role="heading" aria-level={2} style={[Fonts.text18Semi, styles.heading]}>
                {t('affiliate.associate_information')}
              </Text>
              <TextField
                label={t('affiliate.associate_name')}
                form={form}
                field="associate_name"
                placeholder={t('affiliate.associate_name')}
              />
              <TextField
                label={t('affiliate.associate_bank_staff_code')}
                form={form}
                field="associate_bank_staff_code"
                placeholder={t('affiliate.associate_bank_staff_code')}
              />
            </>
          )}
        </View>
      </FormPage>
      <Dialog
        isOpen={isMade && !isBusy && isFocused}
        sign={Images.IC_CREATE_SUCCESSFUL}
        title={t('affiliate.order_created')}
        text={t('affiliate.order_request_has_created')}
        buttons={[
          { title: t('ok'), kind: 'outline', onPress: editor.leave, testID: 'order-ok' },
          { title: t('affiliate.bank_transfer_now'), onPress: editor.transfer, testID: 'order-transfer' },
        ]}
        testID="order-created"
      />
    </>
  );
}

interface PersonProps {
  profile: LeadShoppingProfile;
  disabled: boolean;
  onEdit: () => void;
}

/** What one person gets: new tests first, then further results. */
function PersonCard({ profile, disabled, onEdit }: PersonProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { name } = profile;
  const items = arrayFormat(profile.items);
  const lines = [...items.filter(({ is_unlock }) => !is_unlock), ...items.filter(({ is_unlock }) => is_unlock)];
  return (
    <Card testID="order-person">
      <Text nOfLines={1} style={[Fonts.text18Semi, styles.name]}>
        {name}
      </Text>
      {lines.map(({ test_category, is_unlock, amount }, index) => {
        const service = test_category?.display_name || test_category?.name;
        return (
          <View key={index} style={styles.line}>
            <Text nOfLines={1} style={[Fonts.text16, styles.words]}>
              {is_unlock ? `${t('unlock')} ${service}` : service}
            </Text>
            <Text style={Fonts.text16Semi}>{moneyText(amount, ' đ')}</Text>
          </View>
        );
      })}
      <Touchable
        style={styles.edit}
        disabled={disabled}
        onPress={onEdit}
        eventName={events.EDIT_TEST_CATEGOTY_SHOPPING}
        eventParams={{ name }}
        testID="edit-person"
      >
        <Text style={[Fonts.text14Semi, styles.link]}>{t('shop_for_advocate.edit')}</Text>
      </Touchable>
    </Card>
  );
}

const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  persons: { paddingTop: scale(16), paddingHorizontal: SIDE, backgroundColor: Colors.azure },
  name: { marginBottom: scale(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(36) },
  words: { flex: 1 },
  edit: {
    justifyContent: 'center',
    minHeight: scale(44),
    marginTop: scale(8),
    marginBottom: -scale(8),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  link: { color: themeColors.janitor },
  details: { paddingTop: scale(16), paddingHorizontal: SIDE },
  total: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
  add: { height: scale(44), minHeight: 0, marginTop: scale(8), marginBottom: scale(16) },
  heading: { marginTop: scale(12), marginBottom: scale(8) },
});
