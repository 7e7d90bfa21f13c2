import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import type { InputTextProps } from './inputProps';
import { keepCursor } from './keepCursor';

/** The client's text input, for one line or more. */
export default function InputText({ ref, style, containerStyle, onChange, ...others }: InputTextProps) {
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  useImperativeHandle(ref, () => ({ focus: () => inputRef.current?.focus() }), []);

  return (
    <View style={[styles.container, containerStyle]}>
      <TextInput
        placeholderTextColor={readable(Colors.nobelGrey)}
        spellCheck={false}
        // Like all text: a larger one would outgrow its box
        allowFontScaling={false}
        {...others}
        ref={inputRef}
        onChange={(event) => {
          keepCursor(event);
          onChange?.(event);
        }}
        // Names, addresses and codes are no words to be corrected
        autoCorrect={false}
        style={[styles.input, !others.multiline && styles.oneLine, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  // In the middle of its field, all of which can be pressed
  oneLine: { flexGrow: 1 },
  input: {
    // Android adds some of its own otherwise
    padding: 0,
    backgroundColor: Colors.transparent,
    color: Colors.black,
    fontFamily: Fonts.REGULAR_FONT,
    fontSize: scale(14),
    // Browsers would frame the text alone: the field around it is what the user sees
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Phones end a placeholder that is too long with dots by themselves
    ...({ textOverflow: 'ellipsis' } as TextStyle),
  },
});
