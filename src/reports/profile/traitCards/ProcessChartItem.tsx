import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /** Where the mark stands, 0 to 100. */
  percent?: number;
  /** Its first letter stands before the track. */
  txtLeft?: string;
  /** Larger, in the card of a trait. */
  isTrait?: boolean;
  hideCurrent?: boolean;
}

/** A track between two ends, with a mark on it. */
export default function ProcessChartItem({ percent = 0, txtLeft = ' ', isTrait, hideCurrent }: Props) {
  const { Common, Fonts } = useTheme();
  const left = `${Math.min(Math.max(percent, 0), 100)}%` as const;
  if (isTrait) {
    return (
      <View style={[styles.track, styles.large]}>
        {!hideCurrent && <View style={[Common.shadowAround, styles.knob, { left }]} testID="score" />}
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {txtLeft !== '' && <Text style={[Fonts.text10, Fonts.textDardGray, styles.letter]}>{txtLeft.charAt(0)}</Text>}
      <View style={[styles.track, styles.small]}>{!hideCurrent && <View style={[styles.dot, { left }]} />}</View>
    </View>
  );
}

const KNOB = scale(20);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  letter: { width: scale(10), lineHeight: scale(12) },
  track: { flexGrow: 1, justifyContent: 'center' },
  small: { height: 2, backgroundColor: Colors.whisperGrey },
  large: { height: scale(8), borderRadius: scale(4), backgroundColor: 'rgba(80, 134, 242, 0.3)' },
  dot: {
    position: 'absolute',
    width: 6,
    height: 6,
    marginLeft: -3,
    borderRadius: 3,
    backgroundColor: Colors.lightBlue,
  },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    marginLeft: -KNOB / 2,
    borderWidth: 2,
    borderRadius: KNOB / 2,
    borderColor: Colors.lightBlue,
    backgroundColor: Colors.white,
  },
});
