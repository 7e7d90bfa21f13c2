import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';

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
  return message ? (
    <Text id={id} style={[styles.line, styles.message]} role="alert" accessibilityLiveRegion="polite">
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
  message: { color: Colors.red },
  hint: { color: readable(Colors.gray66), fontFamily: Fonts.ITALIC_FONT },
});
