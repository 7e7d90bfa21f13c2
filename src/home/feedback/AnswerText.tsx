import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import InputText from '../../components/inputs/InputText';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { LONGEST_TEXT } from './answerRules';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** What is asked, for screen readers. */
  label?: string;
  /** It belongs to an answer, not to the question itself. */
  isDashed?: boolean;
  onFocusChange?: (isFocused: boolean) => void;
  testID?: string;
}

/** A text box that grows with its text, up to a few lines. */
export default function AnswerText({
  value,
  onChangeText,
  placeholder,
  label,
  isDashed,
  onFocusChange,
  testID,
}: Props) {
  const [isFocused, setFocused] = useState(false);
  const changeFocus = (next: boolean) => () => {
    setFocused(next);
    onFocusChange?.(next);
  };
  return (
    <View style={[styles.line, isDashed && styles.dashed, isFocused && styles.focused]}>
      <InputText
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        accessibilityLabel={label ?? placeholder}
        maxLength={LONGEST_TEXT}
        multiline
        onFocus={changeFocus(true)}
        onBlur={changeFocus(false)}
        style={styles.input}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', marginTop: scale(12), borderBottomWidth: 1, borderColor: Colors.disable },
  dashed: { borderStyle: 'dashed' },
  focused: { borderColor: Colors.lightBlue },
  input: {
    minHeight: scale(24),
    maxHeight: scale(80),
    paddingTop: 0,
    paddingBottom: scale(4),
    paddingHorizontal: 0,
    textAlignVertical: 'top',
    // Phones let the box grow by themselves, browsers only when told
    fieldSizing: 'content',
  } as TextStyle,
});
