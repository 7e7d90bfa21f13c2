import { KeyboardAvoidingView, type ViewProps } from 'react-native';

/** What fills the window and ends above the keyboard. */
export default function AboveKeyboard(props: ViewProps) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
