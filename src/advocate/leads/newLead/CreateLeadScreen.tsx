import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import { useDraft } from '../../../components/inputs/useDraft';
import { useForm } from '../../../components/inputs/useForm';
import FormPage from '../../../components/page/FormPage';
import SectionTitle from '../../../components/titles/SectionTitle';
import { type LeadValues, valuesOf } from '../../../core/advocate/leads';
import { useSoldServices } from '../../../core/advocate/loads';
import type { RouteParams } from '../../../core/navigation/routes';
import { getRelationship } from '../../../core/profiles/endpoints';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import type { Id } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import ServicesOfInterest from '../../dashboard/leadStages/ServicesOfInterest';
import LeadFields from '../leadForm/LeadFields';
import { leadFaults } from '../leadForm/leadFaults';
import { useRequiresCif } from '../leadForm/useRequiresCif';
import { useNewLead } from './useNewLead';

const events = AnalyticTracking.advocate;
const empty: LeadValues = { ...valuesOf({ id: '' }), dialCode: '+84' };

/** Where a lead is entered, or somebody else for whom a lead has something ordered. */
export default function CreateLeadScreen({ route }: NativeStackScreenProps<RouteParams, 'CreateLeadScreen'>) {
  const params = route.params ?? {};
  const isRelative = Boolean(params.createProfile);
  const kind = isRelative ? 'relative' : 'lead';
  const { t } = useTexts();
  const requiresCif = useRequiresCif();
  const form = useForm<LeadValues>(empty, (values) => leadFaults(values, kind, requiresCif));
  const [interests, setInterests] = useState<Id[]>([]);
  const services = useSoldServices();
  const relationships = useLoaded('relationships', async () => bodyOf(await getRelationship())?.results, isRelative);
  const draft = isRelative ? `relative/${params.lead?.id}` : 'lead';
  const sentValues = useDraft(draft, form, empty);
  const chosen = { values: { interests }, setFieldValue: (_: string, ids: unknown) => setInterests(ids as Id[]) };
  const sentInterests = useDraft(`${draft}/interests`, chosen, { interests: [] });
  const { isBusy, asksOrder, createLead, createRelative, openLead } = useNewLead(params, () => {
    sentValues();
    sentInterests();
  });
  const isFocused = useIsFocused();

  return (
    <>
      <FormPage
        toEdge
        title={t(isRelative ? 'shop_for_advocate.create_user_profile' : 'affiliate.create_lead')}
        busy={isBusy}
        button={{
          title: t(isRelative ? 'next_profile' : 'affiliate.create_lead'),
          onPress: () => form.submit((values) => (isRelative ? createRelative(values) : createLead(values, interests))),
          eventName: events.CLICK_CREATE_LEAD,
          testID: 'create-lead',
        }}
      >
        <View style={styles.part}>
          <SectionTitle title={t('customer_information')} style={styles.title} />
          <LeadFields
            form={form}
            kind={kind}
            requiresCif={requiresCif}
            relationships={relationships.content}
            onPickRelationship={relationships.hasFailed ? relationships.reload : undefined}
          />
        </View>
        {!isRelative && (
          <>
            <View style={styles.band} />
            <View style={styles.part}>
              <ServicesOfInterest
                listServices={services}
                listServicesID={interests}
                setListServiceID={setInterests}
                isCollapsed
              />
            </View>
          </>
        )}
      </FormPage>
      <Dialog
        isOpen={asksOrder && isFocused}
        sign={Images.IC_CREATE_SUCCESSFUL}
        title={t('affiliate.lead_created')}
        text={t('affiliate.create_order_now')}
        buttons={[
          {
            title: t('no'),
            kind: 'outline',
            onPress: () => openLead(false),
            eventName: events.CANCEL_CREATE_ORDER_LEAD,
            testID: 'no-order',
          },
          {
            title: t('yes'),
            onPress: () => openLead(true),
            eventName: events.CLICK_CREATE_ORER_LEAD,
            testID: 'order-now',
          },
        ]}
        testID="lead-created"
      />
    </>
  );
}

const styles = StyleSheet.create({
  part: { marginHorizontal: percentOfWidth(5) },
  title: { marginTop: scale(16), marginBottom: scale(16) },
  band: { height: 10, marginTop: scale(12), marginBottom: scale(20), backgroundColor: Colors.azure },
});
