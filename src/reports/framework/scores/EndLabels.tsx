import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { ChartModel } from './chartModel';

interface Props {
  model: ChartModel;
  left: string;
  right: string;
  /** From the sides of the chart. */
  inset?: number;
  hasArrows?: boolean;
  hasScores?: boolean;
}

const SHORT = 7;
const ARROW = 12;
/** The width of a letter, as a share of its size. */
const LETTER = 0.55;

/** What the two ends of the scale mean, and the scores between them as far as there is room. */
export default function EndLabels({ model, left, right, inset = 6, hasArrows, hasScores = true }: Props) {
  const { Fonts } = useTheme();
  const { width, height, palette } = model;
  const room = (2 * width) / 5 - 20;
  const isRoomy = left.length <= SHORT && right.length <= SHORT;
  const scores = !hasScores ? [] : isRoomy ? [2, 4, 6, 8] : [4, 6];
  const [first = '', last = ''] = [palette[0], palette.at(-1)].map((colour) => colour && readable(colour));
  const sizeOf = (label: string) =>
    label.length * LETTER * scale(12) > room - ARROW ? [Fonts.text10, styles.small] : Fonts.text12;

  return (
    <View style={[styles.strip, { top: height, width }]}>
      {scores.map((score) => (
        <Text key={score} style={[Fonts.text12, Fonts.textDimGray, styles.score, { left: (width * score) / 10 - 15 }]}>
          {score}
        </Text>
      ))}
      <View style={[styles.end, { left: inset, maxWidth: room }]}>
        {hasArrows && (
          <Image source={Images.IC_CHART_LEFT} tintColor={first} style={styles.arrow} resizeMode="contain" />
        )}
        <Text nOfLines={2} style={[sizeOf(left), styles.label, { color: first }]}>
          {left}
        </Text>
      </View>
      <View style={[styles.end, { right: inset, maxWidth: room }]}>
        <Text nOfLines={2} style={[sizeOf(right), styles.label, Fonts.textRight, { color: last }]}>
          {right.trim()}
        </Text>
        {hasArrows && (
          <Image source={Images.IC_CHART_RIGHT} tintColor={last} style={styles.arrow} resizeMode="contain" />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, height: 30 },
  score: { position: 'absolute', top: 6, width: 30, textAlign: 'center' },
  end: { position: 'absolute', top: 6, flexDirection: 'row', alignItems: 'center', gap: 3 },
  label: { flexShrink: 1 },
  // Two lines have room below the chart
  small: { lineHeight: scale(12) },
  arrow: { width: ARROW, height: 7 },
});
