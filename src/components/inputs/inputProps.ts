import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export interface InputHandle {
  /** Moves the keyboard to this input. */
  focus: () => void;
}

export interface InputTextProps extends Omit<TextInputProps, 'style' | 'ref'> {
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<InputHandle>;
}

/** What a field needs of the screen's form, which `useForm` keeps. */
export interface FormHandle<Values extends object> {
  values: Values;
  errors: { [Field in keyof Values]?: unknown };
  touched: { [Field in keyof Values]?: unknown };
  setFieldValue: (field: string, value: string, shouldValidate?: boolean) => unknown;
  setFieldTouched: (field: string, isTouched?: boolean, shouldValidate?: boolean) => unknown;
  keepField?: (field: string) => void;
}

export interface AuthInputProps<Values extends object> extends Omit<InputTextProps, 'onChangeText'> {
  form: FormHandle<Values>;
  field: keyof Values & string;
  /** Shown in place of the form's value while it isn't empty. */
  value?: string;
  /** Gets the text exactly as it was typed. */
  onChangeText?: (text: string) => void;
  /** Keeps digits only. */
  onlyNumber?: boolean;
  /** Keeps the value as an amount, "1.500". */
  formatMoney?: boolean;
  autoUpperCase?: boolean;
  /** What the form keeps of a typed text, in place of these three rules. */
  read?: (text: string) => string;
  onEnter?: () => void;
  /** A hint under the field while no message stands there. */
  desText?: string;
  /** Of a line elsewhere that shows the message, so that none stands under the field. */
  messageId?: string;
  /** The border still turns red. */
  hideErr?: boolean;
  componentLeft?: ReactNode;
  componentRight?: ReactNode;
  rightButtonTitle?: string;
  rightButtonIcon?: ImageSourcePropType;
  onRightButton?: () => void;
  wrapInputStyle?: StyleProp<ViewStyle>;
}
