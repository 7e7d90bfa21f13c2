import { StyleSheet, View } from 'react-native';
import { useSpokenLoading } from '../../components/loading/useSpokenLoading';
import { Fading, Media, TextBlock } from '../../components/skeletons/blocks';
import { useActivePayment } from '../../core/store/hooks';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

/** A product that is loading: its price and its text, below the picture. */
export default function ProductHolder() {
  const isActivePayment = useActivePayment();
  useSpokenLoading();
  return (
    <>
      {isActivePayment && (
        <Fading style={styles.block}>
          <TextBlock width="70%" line={scale(32)} />
          <TextBlock width="50%" line={scale(24)} style={styles.price} />
          <Media style={styles.note} />
        </Fading>
      )}
      <View style={styles.block}>
        <Fading>
          <TextBlock width="100%" line={scale(24)} lines={8} />
        </Fading>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: percentOfWidth(5), paddingVertical: scale(20), backgroundColor: Colors.white },
  price: { marginTop: scale(4) },
  note: { height: scale(110), marginTop: scale(20), borderRadius: scale(8) },
});
