import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { arriving } from './arriving';

interface Props {
  content: ReactNode;
  /** Laid over the card, which may fill the window that way. */
  cardStyle?: StyleProp<ViewStyle>;
  appearance: Animated.Value;
}

export default function ModalCard({ content, cardStyle, appearance }: Props) {
  return (
    <Animated.View style={[styles.card, arriving(appearance), cardStyle]} role="dialog" aria-modal>
      {content}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white, borderRadius: 10, marginHorizontal: percentOfWidth(5) },
});
