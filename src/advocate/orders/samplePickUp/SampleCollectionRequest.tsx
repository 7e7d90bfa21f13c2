import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import OptionModal from '../../../components/choices/OptionModal';
import Dialog from '../../../components/dialog/Dialog';
import Labelled from '../../../components/inputs/Labelled';
import PhoneField from '../../../components/inputs/PhoneField';
import PickerField from '../../../components/inputs/PickerField';
import { phoneFault } from '../../../components/inputs/phoneFault';
import TextField from '../../../components/inputs/TextField';
import { type Faults, useForm } from '../../../components/inputs/useForm';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import PageTitle from '../../../components/titles/PageTitle';
import { getListCity, getListDistrict } from '../../../core/account/endpoints';
import type { GeoDivision } from '../../../core/account/records';
import { useDivisions } from '../../../core/account/useDivisions';
import { advocateRequestCollection } from '../../../core/advocate/endpoints';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { useOneAtATime } from '../../../core/request/useOneAtATime';
import { useSentOnce } from '../../../core/request/useSentOnce';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { typeAddress } from '../../../foundation/constants/persons';
import { normalizePhone } from '../../../foundation/formats/phone';
import { logEvent } from '../../../foundation/logEvent';
import { showAlert } from '../../../foundation/popup';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import FormPage from '../../leads/leadForm/FormPage';

const events = AnalyticTracking.advocate;

interface Values {
  contact_name: string;
  phone: string;
  dialCode: string;
  province: GeoDivision | null;
  district: GeoDivision | null;
  ward: GeoDivision | null;
  delivery_address: string;
  note: string;
}

const empty: Values = {
  contact_name: '',
  phone: '',
  dialCode: '+84',
  province: null,
  district: null,
  ward: null,
  delivery_address: '',
  note: '',
};

const check = (values: Values): Faults<Values> => ({
  contact_name: values.contact_name.trim() ? undefined : 'full_name_is_required',
  phone: values.phone ? phoneFault(values.phone) : 'please_enter_phone',
  province: values.province ? undefined : 'please_select_province',
  district: values.district ? undefined : 'please_select_district',
  ward: values.ward ? undefined : 'please_select_ward',
  delivery_address: values.delivery_address.trim() ? undefined : 'address_is_required',
});

type Level = 'province' | 'district' | 'ward';

/** From the largest to the smallest; each lies in the one before. */
const levels: readonly { level: Level; label: TextKey; type: number }[] = [
  { level: 'province', label: 'province_city', type: typeAddress.Province },
  { level: 'district', label: 'district', type: typeAddress.District },
  { level: 'ward', label: 'ward', type: typeAddress.Ward },
];

/** Where the samples of a paid order are fetched. */
export default function SampleCollectionRequest({
  route,
}: NativeStackScreenProps<RouteParams, 'SampleCollectionRequest'>) {
  const { orderID, readOrder } = route.params;
  const { t } = useTexts();
  const ownId = useAppSelector(({ userprofile }) => userprofile.userprofile.id);
  const form = useForm<Values>(empty, check);
  const { values, setFieldValue } = form;
  const lists = useDivisions(getListCity, getListDistrict, [values.province?.id, values.district?.id]);
  const sheet = useRef<SheetHandle>(null);
  const [picked, setPicked] = useState(0);
  const [isSent, setSent] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const sendOnce = useSentOnce();
  const isFocused = useIsFocused();

  const open = (place: number) => {
    setPicked(place);
    lists[place]?.reload();
    sheet.current?.open();
  };
  const choose = (division: GeoDivision) => {
    levels.forEach(({ level }, place) => {
      if (place === picked) setFieldValue(level, division);
      // What was chosen below lies elsewhere
      else if (place > picked && values[levels[picked]?.level ?? level]?.id !== division.id) setFieldValue(level, null);
    });
    sheet.current?.close();
  };

  const send = () =>
    form.submit(({ contact_name, phone, dialCode: code, ward, delivery_address, note }) =>
      run(async () => {
        if (isSent || ward?.id === undefined) return;
        const body = {
          method: 2 as const,
          contact_name,
          phone_number: code + normalizePhone(phone),
          requested_by: ownId ?? '',
          customer_location: ward.id,
          customer_address: delivery_address,
          note,
        };
        const { is, text, error } = await sendOnce(
          () => advocateRequestCollection(orderID, body),
          async () => {
            const order = await readOrder?.();
            return order?.is_sample_collection_request_saved ? order : order && null;
          },
        );
        if (is === 'accepted') {
          setSent(true);
          logEvent(`V1_${events.SUBMIT_REQUEST_SAMPLE_COLLECTION}`, { ...body, order_id: orderID });
        } else if (is !== 'ended') {
          showAlert('', text);
          logEvent(`V1_${events.REQUEST_SAMPLE_COLLECTION_FAILED}`, { ...body, order_id: orderID, error });
        }
      }),
    );
  const close = () => {
    setSent(false);
    NavigationHelper.goBack();
  };

  return (
    <>
      <FormPage
        isBusy={isBusy}
        isValid={form.isValid}
        button={{ title: t('affiliate.request_sample_collection'), onPress: send, testID: 'send-request' }}
      >
        <View style={styles.fields}>
          <PageTitle title={t('affiliate.sample_collection_request')} />
          <TextField
            label={t('contact_name')}
            isRequired
            formikProps={form}
            formikKey="contact_name"
            placeholder={t('contact_name')}
            autoCapitalize="words"
          />
          <PhoneField form={form} label={t('contact_phone_number')} isRequired />
          {levels.map(({ level, label, type }, place) => {
            const above = levels[place - 1]?.level;
            return (
              <Labelled key={level} label={t(label)} isRequired>
                <PickerField
                  label={t(label)}
                  value={values[level]?.name}
                  message={form.isChanged || form.touched[level] ? form.errors[level] : undefined}
                  disabled={above !== undefined && !values[above]}
                  onPress={() => open(place)}
                  testID={`address${type}`}
                />
              </Labelled>
            );
          })}
          <TextField
            label={t('affiliate.address_receive')}
            isRequired
            formikProps={form}
            formikKey="delivery_address"
            placeholder={t('affiliate.address_receive')}
            height={scale(80)}
          />
          <TextField
            label={t('cart_and_shop.note')}
            formikProps={form}
            formikKey="note"
            placeholder={t('cart_and_shop.note')}
            height={scale(80)}
          />
        </View>
      </FormPage>
      <OptionModal
        hasSearch
        refOption={sheet}
        title={t(levels[picked]?.label ?? 'province_city')}
        listOption={lists[picked]?.list as (GeoDivision & { id: string | number })[] | undefined}
        optionSelect={values[levels[picked]?.level ?? 'province']}
        onSelectOption={choose}
      />
      <Dialog
        isOpen={isSent && isFocused}
        onClose={close}
        sign={Images.IC_CREATE_SUCCESSFUL}
        title={t('homepage.request_successfully')}
        text={t('homepage.tessaron_will_come_to_take')}
        buttons={[{ title: t('ok'), onPress: close, testID: 'request-ok' }]}
        testID="request-sent"
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginHorizontal: percentOfWidth(5) } });
