import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import type { RaisedCardProps } from './RaisedCardProps';

/** A white card with a soft blue shadow, as high as what it holds. */
export default function RaisedCard({ width, style, children }: RaisedCardProps) {
  return <View style={[styles.card, { width }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    backgroundColor: Colors.white,
    shadowColor: 'rgba(43, 115, 179, 0.2)',
    shadowOffset: { width: 2, height: 3 },
    shadowOpacity: 1,
    shadowRadius: 10,
  },
});
