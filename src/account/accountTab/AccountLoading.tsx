import { StyleSheet, View } from 'react-native';
import { useSpokenLoading } from '../../components/loading/useSpokenLoading';
import { Fading, TextBlock } from '../../components/skeletons/blocks';
import { scale } from '../../foundation/theme/sizes';
import { rowStyles } from './AccountRowItem';

const WIDTHS = [28, 40, 34, 24, 30, 44, 38, 20];

/** Which rows there are depends on what the user has: none shall push another away that is about to be pressed. */
export default function AccountLoading() {
  useSpokenLoading();
  return (
    <Fading>
      {WIDTHS.map((width) => (
        <View key={width} style={[rowStyles.row, rowStyles.border]}>
          <TextBlock width={`${width}%`} line={scale(24)} style={styles.text} />
        </View>
      ))}
    </Fading>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
