/*
 * Shows the text fields, the phone and picker fields and the search on one page, most of them
 * bound to a single form. `useForm` holds the values, and a field finds its own by the name in
 * `field`. A second object, `form`, shares those values but has its own errors, so that one
 * message can be seen. The search stands apart: its text is in a state of its own and also picks
 * the words to highlight.
 */
import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import AuthInput from '../../src/components/inputs/AuthInput';
import HighlightText from '../../src/components/inputs/HighlightText';
import PhoneField from '../../src/components/inputs/PhoneField';
import PhoneInput from '../../src/components/inputs/PhoneInput';
import PickerField from '../../src/components/inputs/PickerField';
import SearchField from '../../src/components/inputs/SearchField';
import TextBox from '../../src/components/inputs/TextBox';
import TextField from '../../src/components/inputs/TextField';
import { useDialCode } from '../../src/components/inputs/useDialCode';
import { useForm } from '../../src/components/inputs/useForm';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { Colors } from '../../src/foundation/theme/Colors';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { Images } from '../../src/foundation/theme/Images';
import { State, States } from '../States';

/**
 * The keys are the names that `field` refers to. Amount and name start filled, so their looks can
 * be seen without typing; the amount has a dot between the thousands, as `formatMoney` is to show
 * it.
 */
const initialValues = {
  email: '',
  phone: '',
  dialCode: '+44',
  amount: '1.500',
  voucher: '',
  name: 'Công Tằng Tôn Nữ Ngọc Bích Phương',
};
/**
 * Long enough to run over several lines, to show what a message does to the fields below it.
 */
const LONG_MESSAGE =
  'Vui lòng nhập địa chỉ email mà bạn dùng hằng ngày, vì báo cáo sẽ được gửi đến địa chỉ này trong vòng một giờ.';

/**
 * Two inputs are bound to 'voucher': the one labelled as the address and the one with capitals.
 * They share a value, so typing in one changes the other too. The pickers hold no value in the
 * form; theirs are constants, and pressing them does nothing.
 */
export default function InputsPage() {
  const { t } = useTexts();
  // Starts with 'gen', so that there is something to highlight at first sight. The same text fills
  // the search field and, as a list of one, `searchWords`.
  const [search, setSearch] = useState('gen');
  // The validation returns no errors whatever the values are; the one message on this page is
  // added to `form` below.
  const plain = useForm(initialValues, () => ({}));
  // Works on `plain`, as `PhoneField` does. Its result is spread into `PhoneInput` before `form`
  // and `field`, so those two win if a name occurs twice.
  const dialCode = useDialCode(plain);
  // `errors` comes after the spread and replaces the form's own. It is worked out anew in each
  // render: '' and 'anna' give the long message for `email`, 'anna@' gives none, as nothing but
  // the @ is looked for. The message is there from the start, so holding it back until the first
  // change is up to the field. The values and handlers remain those of `plain`, which keeps both
  // objects in step.
  const form = { ...plain, errors: plain.values.email.includes('@') ? {} : { email: LONG_MESSAGE } };

  return (
    <States>
      <State name="Message from the first change on">
        <AuthInput form={form} field="email" placeholder={t('email')} testID="email" />
      </State>
      <State name="Digits, with something before them and a hint">
        <AuthInput
          form={form}
          field="phone"
          onlyNumber
          placeholder={t('phone_number')}
          desText="An SMS will be sent to this number"
          componentLeft={<Text style={GlobalStyles.text14}>+84 </Text>}
          testID="phone"
        />
      </State>
      <State name="Phone number">
        <PhoneInput {...dialCode} form={form} field="phone" placeholder={t('phone_number')} />
      </State>
      <State name="Under their names">
        <TextField label={t('full_name')} isRequired form={form} field="name" />
        <PhoneField label={t('phone_number')} form={plain} />
        <TextField label={t('address')} form={form} field="voucher" height={80} />
      </State>
      <State name="Chosen elsewhere: chosen, wrong, not yet open, fixed">
        <PickerField label={t('province_city')} value="Thừa Thiên Huế" onPress={() => undefined} />
        <PickerField
          label={t('district')}
          value={undefined}
          placeholder={t('district')}
          message={t('please_select_district')}
          onPress={() => undefined}
        />
        <PickerField label={t('ward')} value={undefined} placeholder={t('ward')} disabled onPress={() => undefined} />
        <PickerField label={t('ward')} value="Phú Hội" isReadOnly onPress={() => undefined} />
      </State>
      <State name="Amount">
        <AuthInput
          form={form}
          field="amount"
          accessibilityLabel="Amount"
          formatMoney
          componentRight={<Text>đ</Text>}
          testID="amount"
        />
      </State>
      <State name="Capitals and a button">
        <AuthInput
          form={form}
          field="voucher"
          autoUpperCase
          placeholder="ABC123"
          rightButtonTitle="Apply"
          rightButtonIcon={Images.IC_RIGHT_CHEVRON}
          testID="voucher"
        />
      </State>
      <State name="Long, not editable">
        <AuthInput
          form={form}
          field="name"
          accessibilityLabel="Name"
          editable={false}
          style={{ color: Colors.darkGray }}
        />
      </State>
      <State name="Plain input, several lines">
        <TextBox placeholder={t('search_input')} testID="plain" />
      </State>
      <State name="Words that stand out">
        <SearchField value={search} onChange={setSearch} testID="search" />
        <HighlightText
          textToHighlight="Genes, genomes and what a genetic test can tell"
          searchWords={[search]}
          highlightStyle={GlobalStyles.boldFont}
        />
      </State>
    </States>
  );
}
