import { Animated, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { useFade } from '../motion';
import LoadingPicture from './LoadingPicture';

interface Props {
  showModal?: boolean;
  /** Called by the Back key; without it the layer stays. */
  closeModal?: () => void;
}

/** Covers the whole window while a request runs. */
export default function LoadingModal({ showModal = true, closeModal }: Props) {
  const { opacity, isPresent } = useFade(showModal);
  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!showModal} onBack={closeModal}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.layer, { opacity }]} role="progressbar">
        <LoadingPicture />
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: Colors.lightFade, justifyContent: 'center', alignItems: 'center' },
});
