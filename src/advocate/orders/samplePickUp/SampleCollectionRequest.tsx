import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import OptionModal from '../../../components/choices/OptionModal';
import Dialog from '../../../components/dialog/Dialog';
import Labelled from '../../../components/inputs/Labelled';
import PhoneField from '../../../components/inputs/PhoneField';
import PickerField from '../../../components/inputs/PickerField';
import TextField from '../../../components/inputs/TextField';
import FormPage from '../../../components/page/FormPage';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import PageTitle from '../../../components/titles/PageTitle';
import { getListCity, getListDistrict } from '../../../core/account/endpoints';
import type { GeoDivision } from '../../../core/account/records';
import { useDivisions } from '../../../core/account/useDivisions';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { typeAddress } from '../../../foundation/constants/persons';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { type Level, levels, useSampleCollection } from './useSampleCollection';

const fields: Record<Level, { label: TextKey; type: number }> = {
  province: { label: 'province_city', type: typeAddress.Province },
  district: { label: 'district', type: typeAddress.District },
  ward: { label: 'ward', type: typeAddress.Ward },
};

/** Where the samples of a paid order are fetched. */
export default function SampleCollectionRequest({
  route,
}: NativeStackScreenProps<RouteParams, 'SampleCollectionRequest'>) {
  const { t } = useTexts();
  const { form, choose, send, isBusy, isSent, closeSent } = useSampleCollection(route.params);
  const { province, district } = form.values;
  const lists = useDivisions(getListCity, getListDistrict, [province?.id, district?.id]);
  const sheet = useRef<SheetHandle>(null);
  const [picked, setPicked] = useState<Level>('province');
  const isFocused = useIsFocused();

  const open = (level: Level) => {
    setPicked(level);
    lists[levels.indexOf(level)]?.reload();
    sheet.current?.open();
  };
  const close = () => {
    closeSent();
    NavigationHelper.goBack();
  };

  return (
    <>
      <FormPage
        toEdge
        busy={isBusy}
        button={{ title: t('affiliate.request_sample_collection'), onPress: send, testID: 'send-request' }}
      >
        <View style={styles.fields}>
          <PageTitle title={t('affiliate.sample_collection_request')} />
          <TextField
            label={t('contact_name')}
            isRequired
            form={form}
            field="contact_name"
            placeholder={t('contact_name')}
            autoCapitalize="words"
          />
          <PhoneField form={form} label={t('contact_phone_number')} isRequired />
          {levels.map((level, place) => {
            const { label, type } = fields[level];
            const above = levels[place - 1];
            return (
              <Labelled key={level} label={t(label)} isRequired>
                <PickerField
                  label={t(label)}
                  placeholder={t('select')}
                  value={form.values[level]?.name}
                  message={form.isChanged || form.touched[level] ? form.errors[level] : undefined}
                  disabled={above !== undefined && !form.values[above]}
                  onPress={() => open(level)}
                  testID={`address${type}`}
                />
              </Labelled>
            );
          })}
          <TextField
            label={t('affiliate.address_receive')}
            isRequired
            form={form}
            field="delivery_address"
            placeholder={t('affiliate.address_receive')}
            height={scale(80)}
          />
          <TextField
            label={t('cart_and_shop.note')}
            form={form}
            field="note"
            placeholder={t('cart_and_shop.note')}
            height={scale(80)}
          />
        </View>
      </FormPage>
      <OptionModal
        hasSearch
        refOption={sheet}
        title={t(fields[picked].label)}
        listOption={lists[levels.indexOf(picked)]?.list as (GeoDivision & { id: string | number })[] | undefined}
        optionSelect={form.values[picked]}
        onSelectOption={(division) => {
          choose(picked, division);
          sheet.current?.close();
        }}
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
