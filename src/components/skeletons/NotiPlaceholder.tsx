/*
 * Draws one entry as a round icon beside three blocks of text, above a hairline. A list repeats
 * it, and each copy calls useSpokenLoading.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useSpokenLoading } from '../loading/useSpokenLoading';
import { Fading, Media, TextBlock } from './blocks';

/** An entry of the feed. */
export default function NotiPlaceholder() {
  useSpokenLoading();
  return (
    <Fading style={styles.row}>
      <Media style={styles.icon} />
      <View style={styles.text}>
        <TextBlock width="60%" line={scale(20)} />
        <TextBlock width="95%" line={scale(21)} lines={2} style={styles.next} />
        <TextBlock width="25%" line={scale(15)} style={styles.next} />
      </View>
    </Fading>
  );
}

/**
 * The text column takes what the icon leaves, and its lines are shares of that. With a row 375
 * wide and an icon of 32, 375 - 2 × 21 - 32 - 10 = 291 remain.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: 21,
    paddingVertical: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.lightGray,
  },
  icon: { width: scale(32), height: scale(32), borderRadius: scale(16), marginTop: 3, marginRight: 10 },
  text: { flex: 1 },
  next: { marginTop: 5 },
});
