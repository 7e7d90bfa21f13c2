/*
 * Lays a fading layer with the loading picture over everything at dialog level. `showModal` drives
 * the fade, the spoken words and `isLeaving`, but `isPresent` from `useFade` decides whether
 * anything is drawn.
 */
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { useFade } from '../motion';
import LoadingPicture from './LoadingPicture';
import { useSpokenLoading } from './useSpokenLoading';

interface Props {
  showModal?: boolean;
  /** Called by the Back key; without it the layer stays. */
  closeModal?: () => void;
}

/** Covers the whole window while a request runs. */
export default function LoadingModal({ showModal = true, closeModal }: Props) {
  const { opacity, isPresent } = useFade(showModal);
  const words = useSpokenLoading(showModal);
  // Asks `isPresent` and not `showModal`, or the layer would vanish before it could fade out. It
  // has to stay below the hooks, which React needs in every render.
  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!showModal} onBack={closeModal}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}
        role="progressbar"
        accessible
        aria-label={words}
      >
        <LoadingPicture />
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: Colors.lightFade, justifyContent: 'center', alignItems: 'center' },
});
