import type { ReactNode } from 'react';
import { type Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth } from '../../foundation/theme/sizes';
import DialogBox from '../layers/DialogBox';
import { arriving } from './arriving';

interface Props {
  /** Begins with a `LayerTitle`, which names the card. */
  content: ReactNode;
  /** Laid over the card, which may fill the window that way. */
  cardStyle?: StyleProp<ViewStyle>;
  appearance: Animated.Value;
}

export default function ModalCard({ content, cardStyle, appearance }: Props) {
  return <DialogBox style={[styles.card, arriving(appearance), cardStyle]}>{content}</DialogBox>;
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white, borderRadius: 10, marginHorizontal: percentOfWidth(5) },
});
