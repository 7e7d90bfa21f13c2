/*
 * Ties one text input to one field of a form. A typed text is cleaned, stored in the form and then
 * passed to the caller's listener; the form's check comes back as an error, which colours the
 * border, describes the input to screen readers and fills the line below. Focus is the one state
 * kept here. The props are split in steps, so that what is left in `others` goes to the input and
 * may replace the defaults set before it.
 */
import { useId, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { announce } from './announce';
import FieldMessage from './FieldMessage';
import { fieldValue } from './fieldValue';
import InputText from './InputText';
import type { AuthInputProps, InputHandle } from './inputProps';

/** A field of a form, with its message or a hint under it. */
export default function AuthInput<Values extends object>(props: AuthInputProps<Values>) {
  const { form, field, value, onChangeText, onlyNumber, formatMoney, autoUpperCase, read, ...further } = props;
  // These are taken out because they belong to the frame around the input or to the message, not
  // to the input itself.
  const { onEnter, desText, hideErr, componentLeft, componentRight, containerStyle, wrapInputStyle, ...shown } =
    further;
  // `onFocus` and `onBlur` are taken out so that they can be called from the handlers below. Left
  // in `others`, they would be overridden and never run.
  const { rightButtonTitle, rightButtonIcon, onRightButton, onFocus, onBlur, messageId, ref, style, ...others } = shown;
  const inputRef = useRef<InputHandle>(null);
  // The caller's ref gets nothing but `focus`. It looks up the input at the time of the call, so
  // the handle can be made once and does nothing while no input is mounted.
  useImperativeHandle(ref, () => ({ focus: () => inputRef.current?.focus() }), []);
  // Links the input to the message line below. With a `messageId` the message stands elsewhere:
  // that id is used instead and no line is drawn here.
  const ownId = useId();
  const [isFocused, setFocused] = useState(false);

  // An untouched field shows no error, so an empty form doesn't open full of messages. The first
  // change marks it as touched.
  const fault = form.touched[field] ? form.errors[field] : undefined;
  const message = fault ? String(fault) : undefined;

  const change = (text: string) => {
    // Goes by the field's name: ' a@b ' is stored as 'a@b' in `email`, while other fields keep
    // their blanks.
    const typed = field === 'email' ? text.trim() : text;
    // The value that follows is checked, this one is the former: its message would be a key late
    form.setFieldTouched(field, true, false);
    // A `read` function replaces the usual conversion altogether, so `onlyNumber`, `formatMoney`
    // and `autoUpperCase` have no effect on the stored value beside it.
    form.setFieldValue(field, read ? read(typed) : fieldValue(typed, { onlyNumber, formatMoney, autoUpperCase }));
    // Gets the raw text, before trimming and conversion, and after the form has been told.
    onChangeText?.(text);
  };

  return (
    <View style={containerStyle}>
      <View style={[styles.box, isFocused && styles.focused, Boolean(message) && styles.faulty, wrapInputStyle]}>
        {componentLeft}
        <InputText
          keyboardType={onlyNumber ? 'numeric' : 'default'}
          autoCapitalize="none"
          blurOnSubmit={false}
          onSubmitEditing={onEnter}
          // Browsers read the message as the field's description, phones as a hint
          aria-invalid={Boolean(message)}
          aria-describedby={messageId ?? ownId}
          accessibilityHint={message ?? desText}
          {...others}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            // Spoken on leaving the field, even with `hideErr`, which empties the visible line but
            // leaves the border, the hint for screen readers and this announcement.
            if (message) announce(message);
            onBlur?.(event);
          }}
          ref={inputRef}
          style={[styles.input, style]}
          value={value || String(form.values[field] ?? '')}
          onChangeText={change}
        />
        {componentRight}
        {Boolean(rightButtonTitle || rightButtonIcon) && (
          <Touchable style={styles.button} onPress={() => onRightButton?.()}>
            {Boolean(rightButtonTitle) && <Text style={styles.buttonTitle}>{rightButtonTitle}</Text>}
            {rightButtonIcon && (
              <Image
                source={rightButtonIcon}
                resizeMode="contain"
                tintColor="rgb(140, 147, 160)"
                style={styles.buttonIcon}
              />
            )}
          </Touchable>
        )}
      </View>
      {!messageId && <FieldMessage id={ownId} message={hideErr ? undefined : message} hint={desText} />}
    </View>
  );
}

/**
 * `faulty` comes after `focused` in the style list, so a wrong field stays red while it is typed
 * into.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: percentOfHeight(6.3),
    paddingTop: 18,
    paddingBottom: 10,
    paddingHorizontal: 3,
    backgroundColor: Colors.whiteSmoke,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
  },
  focused: { borderBottomColor: Colors.lightBlue },
  faulty: { borderBottomColor: 'red' },
  input: { width: '100%', height: percentOfHeight(6), marginTop: 0, fontSize: scale(16) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 53,
    paddingHorizontal: 10,
    marginRight: 0,
  },
  buttonTitle: { color: '#417505', fontSize: scale(12) },
  buttonIcon: { width: 15, height: 15 },
});
