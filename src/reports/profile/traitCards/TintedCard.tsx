import { StyleSheet } from 'react-native';
import Touchable, { type TouchableProps } from '../../../components/elements/Touchable';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import type { Tint } from './traitCard';

interface Props extends TouchableProps {
  tint: Tint;
}

/** A card whose edge and shadow tell a result; its face stays white. */
export default function TintedCard({ tint, style, ...others }: Props) {
  // The stronger colour comes with a weaker shadow, and its line must not stand out either
  const borderColor = tint.opacity < 0.3 ? `${tint.colour}66` : tint.colour;
  const look = { borderColor, shadowColor: tint.colour, shadowOpacity: tint.opacity * 2 };
  return <Touchable {...others} activeOpacity={others.onPress ? undefined : 1} style={[styles.card, look, style]} />;
}

const styles = StyleSheet.create({
  card: {
    marginBottom: scale(16),
    borderWidth: 1,
    borderRadius: scale(10),
    backgroundColor: Colors.white,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 6,
    elevation: 3,
  },
});
