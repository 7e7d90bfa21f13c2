import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import OptionModal from '../../components/choices/OptionModal';
import Text from '../../components/elements/Text';
import AuthInput from '../../components/inputs/AuthInput';
import PickerField from '../../components/inputs/PickerField';
import type { Form } from '../../components/inputs/useForm';
import LoadingPicture from '../../components/loading/LoadingPicture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { Country } from '../../core/account/records';
import { isDeliverable, isHome, type useCountries } from '../../core/account/useCountries';
import { openFor } from '../../core/navigation/openFor';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import type { AddressValues } from './addressRules';

interface Props<Values extends AddressValues> {
  form: Form<Values>;
  /** The countries to choose from, which the screen also needs for its first choice. */
  countries: ReturnType<typeof useCountries>;
  /** It has been sent: nothing can be changed any more. */
  is_submitted?: boolean;
  /** Of the title, among the headings of the page. */
  level?: number;
  /** Of the title. */
  style?: StyleProp<TextStyle>;
}

type Choosable = Country & { id: NonNullable<Country['id']> };
const isChoosable = (country: Country): country is Choosable => country.id !== undefined;

const Loading = () => (
  <View style={styles.loading}>
    <LoadingPicture />
  </View>
);

/** The address of a delivery, as part of a form that has `AddressValues` among its values. */
export default function DeliveryAddressView<Values extends AddressValues>(props: Props<Values>) {
  const { form, countries, is_submitted: isReadOnly = false, level = 3, style } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  const { delivery_country: country, delivery_province: province, delivery_ward: ward } = form.values;
  const message = (field: keyof AddressValues) =>
    form.touched[field] ? (form.errors[field] as string | undefined) : undefined;

  const set = (changes: Partial<AddressValues>) => {
    for (const [field, value] of Object.entries(changes)) form.setFieldValue(field, value);
  };
  const chooseCountry = (chosen: Country) => {
    sheet.current?.close();
    if (chosen.id === country?.id) return;
    // What belongs to the former country, and nothing else
    set({
      delivery_country: chosen,
      delivery_province: null,
      delivery_district: null,
      delivery_ward: null,
      delivery_postal_code: '',
      address: '',
    });
  };
  const chooseWard = async () => {
    const choice = await openFor('AddressSelectionScreen', {});
    if (!choice) return;
    set({
      delivery_country: choice.delivery_country ?? country,
      delivery_province: choice.delivery_province ?? null,
      delivery_district: null,
      delivery_ward: choice.delivery_ward ?? null,
    });
  };

  return (
    <View>
      <Text role="heading" aria-level={level} style={[Fonts.text18Semi, styles.title, style]}>
        {t('delivery_address')}
      </Text>
      <PickerField
        label={t('select_country')}
        value={country?.name}
        placeholder={t('select_country')}
        message={country ? undefined : message('delivery_country')}
        isReadOnly={isReadOnly}
        onPress={() => {
          if (!countries.countries.length) countries.reload();
          sheet.current?.open();
        }}
        testID="address-country"
      />
      {country && !isDeliverable(country) && (
        <HtmlParagraph
          htmlContent={t('we_do_not_deliver_to', { name: escapeHtml(country.name) })}
          FontStyle={styles.notice}
          containerStyle={styles.noticeBox}
        />
      )}
      {/* There before the country, too: coming with it, it would move the field below */}
      {(!country || isHome(country)) && (
        <PickerField
          label={t('cart_and_shop.province_district_ward')}
          value={ward?.name && `${ward.name}, ${province?.name ?? ''}`}
          placeholder={t('cart_and_shop.province_district_ward')}
          message={message('delivery_ward')}
          disabled={!country}
          isReadOnly={isReadOnly}
          onPress={chooseWard}
          testID="address-ward"
        />
      )}
      {country && isDeliverable(country) && !isHome(country) && (
        <AuthInput
          form={form}
          field="delivery_postal_code"
          placeholder={t('postal_code')}
          accessibilityLabel={t('postal_code')}
          autoComplete="postal-code"
          maxLength={20}
          editable={!isReadOnly}
          wrapInputStyle={[styles.field, isReadOnly && styles.readOnly]}
          testID="input-postal-code"
        />
      )}
      <AuthInput
        form={form}
        field="address"
        placeholder={t('cart_and_shop.detailed_address')}
        accessibilityLabel={t('cart_and_shop.detailed_address')}
        autoComplete="street-address"
        maxLength={250}
        multiline
        editable={!isReadOnly}
        wrapInputStyle={[styles.tall, isReadOnly && styles.readOnly]}
        style={styles.lines}
        testID="input-address"
      />
      <OptionModal
        refOption={sheet}
        title={t('select_country')}
        hasSearch
        listOption={countries.countries.filter(isChoosable)}
        optionSelect={country as Partial<Choosable> | null}
        onSelectOption={chooseCountry}
        EmptyComponent={countries.isLoading ? Loading : undefined}
      />
    </View>
  );
}

const TALL = scale(80);

const styles = StyleSheet.create({
  title: { marginTop: scale(12), marginBottom: scale(12) },
  notice: { fontSize: scale(14), lineHeight: scale(20), color: Colors.red },
  noticeBox: { marginBottom: scale(12) },
  field: { height: scale(50), paddingTop: 0, paddingBottom: 0, paddingHorizontal: scale(10) },
  tall: { height: TALL, paddingTop: scale(12), paddingHorizontal: scale(10) },
  lines: { height: TALL - scale(24), textAlignVertical: 'top' },
  loading: { alignItems: 'center' },
  readOnly: { backgroundColor: Colors.lightGray },
});
