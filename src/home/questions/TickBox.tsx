import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  isChosen: boolean;
  /** Of several choices one can be taken. */
  isRound?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The mark before an answer. What is pressed, and tells screen readers about it, is the row around it. */
export default function TickBox({ isChosen, isRound = false, style }: Props) {
  return (
    <View style={[styles.box, isRound && styles.round, style, isChosen && styles.chosen]}>
      {/* Loaded before the first tap, which otherwise shows an empty box for a moment */}
      <Image source={Images.ic_correct} style={[styles.tick, !isChosen && styles.hidden]} resizeMode="contain" />
    </View>
  );
}

const SIDE = scale(20);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderWidth: 1,
    borderColor: Colors.colorDarkGray,
    borderRadius: scale(4),
  },
  round: { borderRadius: SIDE / 2 },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.lightBlue },
  tick: { width: scale(10), height: scale(8) },
  hidden: { opacity: 0 },
});
