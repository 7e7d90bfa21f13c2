import { useContext, useEffect, useRef } from 'react';
import { type Text as PlatformText, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import { PageMessages } from './firstMessage';

interface Props {
  /** By which the field names it as its description. */
  id: string;
  /** What is wrong with the value. */
  message?: string;
  /** Stands there while nothing is wrong. */
  hint?: string;
}

/** The line under a field. */
export default function FieldMessage({ id, message, hint }: Props) {
  const shown = useRef<PlatformText>(null);
  const messages = useContext(PageMessages);
  const isWrong = Boolean(message);
  useEffect(() => {
    const line = shown.current;
    if (!isWrong || !line || !messages) return undefined;
    messages.add(line);
    return () => void messages.delete(line);
  }, [isWrong, messages]);

  return message ? (
    <Text ref={shown} id={id} style={[styles.line, styles.message]} role="alert" accessibilityLiveRegion="polite">
      {message}
    </Text>
  ) : (
    // Without a hint a blank keeps the field's height
    <Text id={id} style={[styles.line, styles.hint]}>
      {hint || ' '}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { marginVertical: 5, fontSize: scale(12) },
  message: { color: Colors.brickRed },
  hint: { color: readable(Colors.gray66), fontFamily: Fonts.ITALIC_FONT },
});
