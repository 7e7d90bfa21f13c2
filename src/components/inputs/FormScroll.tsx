import type { ComponentRef, Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import { useNoFloatingButtons } from '../floating/freeScreens';

/** A page of fields. It ends above the keyboard, and the field that is typed into stays in view. */
export default function FormScroll({
  style,
  ...others
}: ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) {
  const keyboard = useKeyboardHeight();
  useNoFloatingButtons();
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // iPhones make the room themselves and bring the field there
      automaticallyAdjustKeyboardInsets
      style={[style, Platform.OS !== 'ios' && { marginBottom: keyboard }]}
      {...others}
    />
  );
}
