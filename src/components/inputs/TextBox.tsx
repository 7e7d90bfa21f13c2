import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import InputText from './InputText';
import type { InputTextProps } from './inputProps';

/** Some lines of free text, outside of a form. */
export default function TextBox({ containerStyle, ...others }: Omit<InputTextProps, 'style' | 'multiline'>) {
  return <InputText multiline {...others} containerStyle={[styles.box, containerStyle]} style={styles.text} />;
}

const styles = StyleSheet.create({
  box: {
    flex: 0,
    minHeight: scale(80),
    paddingVertical: scale(12),
    paddingHorizontal: scale(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  text: { flex: 1, fontSize: scale(16), textAlignVertical: 'top' },
});
