import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../foundation/theme/useTheme';
import type { RaisedCardProps } from './RaisedCardProps';

/** A white card as high as what it holds. */
export default function RaisedCard({ width, style, children }: RaisedCardProps) {
  const { Common } = useTheme();
  return <View style={[Common.shadowReport, Common.backgroundWhite, styles.card, { width }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { borderRadius: 10 } });
