import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import type { InputHandle } from '../inputs/inputProps';
import { testSelector } from '../testSelector';
import Caret from './Caret';

const LENGTH = 6;
const CELLS = Array.from({ length: LENGTH }, (_, position) => position);

interface CodeInputProps {
  value: string;
  onChangeText: (code: string) => void;
  /** Called with the whole code whenever its last digit has been entered. */
  onComplete: (code: string) => void;
  cellWidth: number;
  /** Keeps the code as it is, while it is being checked. */
  disabled?: boolean;
  ref?: Ref<InputHandle>;
}

/**
 * The field for a one-time code. It is one input, so that a code can be pasted or taken over from the message that
 * brought it; the cells only show what it holds.
 */
export default function CodeInput({ value, onChangeText, onComplete, cellWidth, disabled, ref }: CodeInputProps) {
  const { t } = useTexts();
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    const added = digits.startsWith(value) ? digits.slice(value.length) : '';
    // A whole code that is pasted takes the place of what was typed before
    const code = (added.length >= LENGTH ? added : digits).slice(0, LENGTH);
    if (code === value) return;
    onChangeText(code);
    if (code.length === LENGTH) onComplete(code);
  };

  return (
    <View style={styles.field}>
      <View style={styles.cells} aria-hidden importantForAccessibility="no-hide-descendants">
        {CELLS.map((position) => {
          const isNext = isFocused && position === Math.min(value.length, LENGTH - 1);
          return (
            <View key={position} style={[styles.cell, { width: cellWidth }, isNext && styles.next]}>
              {isNext && !value[position] ? <Caret /> : <Text style={styles.digit}>{value[position]}</Text>}
            </View>
          );
        })}
      </View>
      <TextInput
        ref={input}
        autoFocus
        style={styles.input}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        editable={!disabled}
        inputMode="numeric"
        autoComplete="one-time-code"
        accessibilityLabel={t('enter_code')}
        caretHidden
        allowFontScaling={false}
        {...testSelector('input-otp')}
      />
    </View>
  );
}

/** Wide enough for the digits, which stand beside the cells: wherever the field is touched, typing goes on after them. */
const beside = scale(120);

const styles = StyleSheet.create({
  field: { alignSelf: 'center', overflow: 'hidden' },
  cells: { flexDirection: 'row', gap: scale(8) },
  cell: {
    height: scale(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.transparent,
    backgroundColor: 'rgba(204, 204, 204, 0.3)',
  },
  next: { borderColor: Colors.colorGray },
  digit: { paddingTop: 0, fontFamily: Fonts.SEMI_BOLD_FONT, fontSize: scale(22), lineHeight: scale(30) },
  input: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -beside,
    right: 0,
    padding: 0,
    // Smaller ones make phone browsers zoom in
    fontSize: 16,
    color: Colors.transparent,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
