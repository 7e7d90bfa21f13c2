import { NavigationContext } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import BottomBar from '../elements/BottomBar';
import { useNoFloatingButtons } from '../floating/freeScreens';
import { onRefusal, PageMessages } from './firstMessage';
import { showFocused } from './showFocused';

interface Props extends ScrollViewProps {
  /** The next step. It stands in a bar below the fields, and at their end while somebody types. */
  footer?: ReactNode;
}

/** The library has it, its types don't. */
type Scrolled = ComponentRef<typeof ScrollView> & { getInnerViewRef: () => HostInstance | null };

/** A field with its name stands above its message. */
const FIELD = scale(120);

/**
 * A page of fields. It ends above the keyboard, and the field that is typed into stays in view. When a form can't be
 * sent, its first message comes into view.
 */
export default function FormScroll({ footer, style, children, ...others }: Props) {
  const keyboard = useKeyboardHeight();
  const isTyping = keyboard > 0;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const [messages] = useState(() => new Set<HostInstance>());
  const screen = useContext(NavigationContext);
  const isStill = useReducedMotion();
  useNoFloatingButtons();

  useEffect(() => {
    if (isTyping) showFocused();
  }, [isTyping]);

  const showFirst = useEffectEvent(() => {
    const content = (page.current as Scrolled | null)?.getInnerViewRef();
    if (!content || screen?.isFocused() === false) return;
    let first = Number.POSITIVE_INFINITY;
    for (const message of messages) {
      message.measureLayout(content, (_x, top) => {
        if (top >= first) return;
        first = top;
        page.current?.scrollTo({ y: Math.max(top - FIELD, 0), animated: !isStill });
      });
    }
  });
  // The messages are drawn first
  useEffect(() => onRefusal(() => setTimeout(showFirst, 0)), []);

  const { padding = 0, paddingHorizontal = padding } = StyleSheet.flatten(others.contentContainerStyle) ?? {};
  return (
    <PageMessages value={messages}>
      <ScrollView
        ref={page}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // iPhones make the room themselves and bring the field there
        automaticallyAdjustKeyboardInsets
        // A browser brings no more than the cursor of a large field into view
        onFocus={() => isTyping && showFocused()}
        style={[style, Platform.OS !== 'ios' && { marginBottom: keyboard }]}
        {...others}
      >
        {children}
        {footer && isTyping && <View style={[styles.inPage, paddingHorizontal === 0 && styles.inset]}>{footer}</View>}
      </ScrollView>
      {footer && !isTyping && <BottomBar>{footer}</BottomBar>}
    </PageMessages>
  );
}

const styles = StyleSheet.create({
  inPage: { marginVertical: scale(20) },
  inset: { marginHorizontal: percentOfWidth(5) },
});
