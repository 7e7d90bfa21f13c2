import type { StyleProp, ViewStyle } from 'react-native';
import Labelled from './Labelled';
import PhoneInput from './PhoneInput';
import { type PhoneValues, useDialCode } from './useDialCode';
import type { Form } from './useForm';

interface Props<Values extends PhoneValues> {
  form: Form<Values>;
  label: string;
  isRequired?: boolean;
  placeholder?: string;
  /** A hint under the field while no message stands there. */
  desText?: string;
  /** Of the field with its label. */
  style?: StyleProp<ViewStyle>;
}

/** The phone number of a form under its name. */
export default function PhoneField<Values extends PhoneValues>(props: Props<Values>) {
  const { form, label, isRequired, placeholder = '987 654 321', desText, style } = props;
  const dialCode = useDialCode(form);
  return (
    <Labelled label={label} isRequired={isRequired} style={style}>
      <PhoneInput
        {...dialCode}
        form={form}
        field="phone"
        placeholder={placeholder}
        accessibilityLabel={label}
        desText={desText}
      />
    </Labelled>
  );
}
