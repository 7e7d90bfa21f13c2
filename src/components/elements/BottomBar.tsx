import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import { useNoFloatingButtons } from '../floating/freeScreens';

/**
 * The next step of a page, as a rule a `Button`, above it perhaps a price. It stands below what scrolls, and above the
 * keyboard; no button floats beside it.
 */
export default function BottomBar({ children }: { children: ReactNode }) {
  const keyboard = useKeyboardHeight();
  useNoFloatingButtons();
  return <View style={[styles.bar, keyboard > 0 && { marginBottom: keyboard, paddingBottom: SPACE }]}>{children}</View>;
}

const SPACE = scale(12);

const styles = StyleSheet.create({
  bar: {
    paddingTop: SPACE,
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: Dimens.tabBarPaddingBottom + SPACE,
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
    backgroundColor: Colors.white,
  },
});
