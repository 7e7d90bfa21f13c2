/*
 * Draws one row with a single line of text and a hairline below. A list of questions is made by
 * repeating it, and each copy calls useSpokenLoading for itself.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { useSpokenLoading } from '../loading/useSpokenLoading';
import { Fading, TextBlock } from './blocks';

/** A question of the help pages. */
export default function FAQPlaceHolder() {
  useSpokenLoading();
  return (
    <Fading style={styles.row}>
      <TextBlock width="80%" line={22} />
    </Fading>
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: percentOfWidth(5),
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
});
