import { StyleSheet } from 'react-native';
import { useSpokenLoading } from '../../components/loading/useSpokenLoading';
import { Fading, Media, TextBlock } from '../../components/skeletons/blocks';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

const ROWS = [1, 2, 3, 4];

/** The movements of an account. */
export default function TransactionHolder() {
  useSpokenLoading();
  return ROWS.map((row) => (
    <Fading key={row} style={styles.row}>
      <Media style={styles.mark} />
      <TextBlock width="90%" line={scale(20)} lines={2} style={styles.text} />
    </Fading>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: percentOfWidth(5), marginBottom: scale(24) },
  mark: { width: scale(40), height: scale(40), borderRadius: scale(20), marginRight: scale(12) },
  text: { flex: 1 },
});
