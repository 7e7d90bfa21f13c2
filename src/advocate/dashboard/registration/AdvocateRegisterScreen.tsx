import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import OptionModal from '../../../components/choices/OptionModal';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import FieldMessage from '../../../components/inputs/FieldMessage';
import Labelled from '../../../components/inputs/Labelled';
import TextField from '../../../components/inputs/TextField';
import FormPage from '../../../components/page/FormPage';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { type Field, needsBranch, needsDepartment } from './registrationRules';
import { useRegistration } from './useRegistration';

/** Partner organisations share this page with their staff: its words are the same in every language. */
const words = {
  title: 'Đăng kí làm Advocate',
  intro: 'Vui lòng điền đầy đủ thông tin bên dưới để đăng ký tài khoản bán hàng (advocate) của Tessaron.',
  required: ' Biểu thị câu hỏi bắt buộc',
  person: 'Thông tin cá nhân',
  bank: 'Thông tin tài khoản ngân hàng',
  submit: 'Submit',
};

interface TypedField {
  field: Field;
  label: string;
  placeholder?: string;
  testID: string;
  keyboardType?: 'email-address' | 'phone-pad';
}

const personFields: readonly TypedField[] = [
  { field: 'employee_code', label: 'Mã nhân viên', testID: 'input-employee-code' },
  { field: 'name', label: 'Họ và tên', testID: 'input-name' },
  { field: 'email', label: 'Email', testID: 'input-email', keyboardType: 'email-address' },
  { field: 'phone', label: 'Số điện thoại', testID: 'input-phone', keyboardType: 'phone-pad' },
  { field: 'employee_title', label: 'Chức vụ', testID: 'input-employee_title' },
];

const bankFields: readonly TypedField[] = [
  { field: 'bank_number', label: 'Số tài khoản ngân hàng', placeholder: 'Bank number', testID: 'input-bank-number' },
  { field: 'bank_name', label: 'Tên ngân hàng', testID: 'input-bank-name' },
  { field: 'bank_account_owner', label: 'Chủ tài khoản', testID: 'input-bank-account-owner' },
  { field: 'bank_branch', label: 'Chi nhánh ngân hàng', testID: 'input-bank-branch' },
];

const pickers = [
  { field: 'permission', label: 'Quyền tài khoản', placeholder: 'Chọn quyền tài khoản', testID: 'input-permission' },
  { field: 'area_id', label: 'Khu vực', placeholder: 'Chọn khu vực', testID: 'input-area' },
  { field: 'branch_id', label: 'Chi nhánh', placeholder: 'Chọn chi nhánh', testID: 'input-branch' },
  { field: 'department_id', label: 'Phòng', placeholder: 'Chọn phòng', testID: 'input-department' },
] as const;
type Picker = (typeof pickers)[number];

/** The application of somebody who wants to sell for a partner organisation. */
export default function AdvocateRegisterScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'AdvocateRegisterScreen'>) {
  const organization = route.params?.organization_slug ?? '';
  // Units belong to their organisation: the link of another one begins a new application
  return <Application key={organization} organization={organization} />;
}

function Application({ organization }: { organization: string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  const [picker, setPicker] = useState<Picker>(pickers[0]);
  const registration = useRegistration(organization);
  const { form, lists, choose } = registration;
  const isRequired = {
    permission: true,
    area_id: true,
    branch_id: needsBranch(form.values),
    department_id: needsDepartment(form.values),
  };

  const open = (wanted: Picker) => {
    registration.reloadTop();
    if (lists[wanted.field].hasFailed) lists[wanted.field].reload();
    Keyboard.dismiss();
    setPicker(wanted);
    sheet.current?.open();
  };

  const textField = ({ field, label, placeholder = label, ...input }: TypedField, isNeeded: boolean) => (
    <TextField
      {...input}
      key={field}
      label={label}
      isRequired={isNeeded}
      form={form}
      field={field}
      placeholder={placeholder}
      maxLength={100}
      onBlur={() => form.setFieldTouched(field)}
      style={styles.field}
    />
  );

  return (
    <>
      <FormPage
        title={words.title}
        busy={registration.isBusy}
        button={{
          title: words.submit,
          disabled: !registration.isValid,
          onPress: registration.submit,
          eventName: AnalyticTracking.advocate.CLICK_REGISTER_ADVOCATE,
          testID: 'submit-registration',
        }}
      >
        <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{words.intro}</Text>
        <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.hint]}>
          <Text style={[Fonts.text14, styles.star]}>{'(*)'}</Text>
          {words.required}
        </Text>
        <SectionTitle title={words.person} />
        {personFields.map((field) => textField(field, true))}
        {pickers.map((each) => {
          const { field, label, placeholder, testID } = each;
          const value = form.values[field];
          const chosen = value === '' ? undefined : lists[field].content?.find(({ id }) => id === value);
          const message = form.touched[field] ? form.errors[field] : undefined;
          return (
            <Labelled style={styles.field} key={field} label={label} isRequired={isRequired[field]}>
              <View>
                <Touchable
                  style={[styles.box, styles.picker, Boolean(message) && styles.faulty]}
                  onPress={() => open(each)}
                  accessibilityLabel={`${label}: ${chosen?.name ?? placeholder}`}
                  testID={testID}
                >
                  <Text nOfLines={2} style={[Fonts.text16, styles.chosen, !chosen && Fonts.textNobelGrey]}>
                    {chosen?.name ?? placeholder}
                  </Text>
                  <Image source={Images.IC_DOWN_CHEVRON} style={styles.icon} resizeMode="contain" alt="" />
                </Touchable>
                {chosen && (
                  <Touchable
                    style={styles.clear}
                    onPress={() => choose(field, '')}
                    accessibilityLabel={`${t('affiliate.clear')}: ${label}`}
                    testID={`${testID}-clear`}
                  >
                    <Image source={Images.IC_CLOSE} style={styles.icon} resizeMode="contain" alt="" />
                  </Touchable>
                )}
              </View>
              <FieldMessage id={testID} message={message} />
            </Labelled>
          );
        })}
        <SectionTitle title={words.bank} />
        {bankFields.map((field) => textField(field, false))}
      </FormPage>
      <OptionModal
        hasSearch
        refOption={sheet}
        title={picker.label}
        listOption={lists[picker.field].content}
        optionSelect={{ id: form.values[picker.field] }}
        onSelectOption={({ id }) => {
          choose(picker.field, id);
          sheet.current?.close();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: scale(8) },
  field: { marginTop: 0, marginBottom: scale(12) },
  star: { color: Colors.crimsonColor },
  box: { paddingHorizontal: scale(10) },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(51),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  faulty: { borderBottomColor: Colors.red },
  chosen: { flex: 1, marginRight: scale(44) },
  clear: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: scale(22),
    width: scale(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scale(12), height: scale(12) },
});
