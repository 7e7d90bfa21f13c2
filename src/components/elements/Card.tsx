import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Touchable, { type TouchableProps } from './Touchable';

interface Props extends TouchableProps {
  /** The one among several that holds now. */
  isChosen?: boolean;
}

/**
 * A white card with the distance to the next one below it. With `onPress` it is pressed as a whole. No card stands in
 * another: lines part what is inside.
 */
export default function Card({ isChosen = false, style, ...others }: Props) {
  const { Common } = useTheme();
  const look = [Common.shadowReport, styles.card, isChosen && styles.chosen, style];
  if (others.onPress || others.onLongPress) return <Touchable style={look} {...others} />;
  return (
    <View style={look} testID={others.testID} onLayout={others.onLayout}>
      {others.children}
    </View>
  );
}

const BORDER = 0.4;
const CHOSEN_BORDER = 1;

const styles = StyleSheet.create({
  card: {
    marginBottom: scale(16),
    padding: scale(16),
    borderWidth: BORDER,
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  // What is inside stays in its place
  chosen: {
    padding: scale(16) + BORDER - CHOSEN_BORDER,
    borderWidth: CHOSEN_BORDER,
    borderColor: Colors.lightBlue,
  },
});
