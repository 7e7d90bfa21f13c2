import { curveBasis, line } from 'd3-shape';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import Text from '../../../components/elements/Text';
import type { Point } from '../../../core/reports/records';
import { scoreColor } from '../../../core/reports/scoreColor';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { curveBox, heightAt, palette } from './thumbnailCurve';

interface Props {
  width: number;
  height: number;
  series: readonly Point[];
  score: number;
  /** As for `scoreColor`. */
  direction?: number;
  /** The height that the top of the axis stands for. */
  top: number;
  /** Of a risk, whose curve only climbs: the score stands above it. */
  isRisk?: boolean;
}

const STROKE = 2.4;

/** A score on its curve, small enough for a card. */
export default function ScoreThumbnail({ width, height, series, score, direction = 0, top, isRisk }: Props) {
  const { Common, Fonts } = useTheme();
  const box = curveBox(series, { width, height, top });
  const path = line<Point>(
    ([x]) => box.x(x),
    ([, y]) => box.y(y),
  )
    .curve(curveBasis)
    .digits(3)([...series]);
  const colour = scoreColor(score, direction);
  const colours = palette(direction);
  const gradient = `score${colours.join('')}`.replaceAll('#', '');
  const x = (width * Math.min(score, 10)) / 10;
  const y = height - box.height + heightAt(series, score, box.y);
  const isRaised = isRisk || score > 7;
  const aside = isRaised ? 0 : percentOfWidth(score > 5 ? 5 : -5);

  return (
    <View style={{ width, height }}>
      <View style={[styles.axes, { width, height }]}>
        <Image source={Images.chart_graph_axis} style={styles.up} />
        <Image source={Images.chart_graph_axisx} style={styles.right} />
      </View>
      <Svg width={width} height={box.height} style={styles.curve}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
            {colours.map((stop, index) => (
              <Stop key={stop} offset={`${(100 * index) / (colours.length - 1)}%`} stopColor={stop} />
            ))}
          </LinearGradient>
        </Defs>
        <Path d={path ?? ''} stroke={`url(#${gradient})`} strokeWidth={STROKE} fill="none" />
      </Svg>
      <View style={[styles.halo, { left: x - HALO / 2, top: y - HALO / 2, backgroundColor: `${colour}4d` }]}>
        <View style={[styles.dot, { backgroundColor: colour }]} />
      </View>
      <View
        style={[
          Common.shadowAround,
          styles.badge,
          {
            left: x - BADGE.width / 2 + aside,
            top: y - BADGE.height / 2 - (isRaised ? percentOfWidth(5) : 0),
            backgroundColor: colour,
          },
        ]}
      >
        <Text style={[Fonts.text14Semi, Fonts.textWhite, styles.score]}>{score}</Text>
      </View>
    </View>
  );
}

const HALO = 14;
const BADGE = { width: percentOfWidth(8.5), height: percentOfWidth(5.4) };

const styles = StyleSheet.create({
  axes: {
    position: 'absolute',
    left: -scale(2),
    top: scale(2),
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#d1d1d1',
  },
  up: { position: 'absolute', top: -scale(6), left: -3, width: 5, height: 3 },
  right: { position: 'absolute', right: -scale(5), bottom: -3, width: 3, height: 5 },
  curve: { position: 'absolute', bottom: 0 },
  halo: {
    position: 'absolute',
    width: HALO,
    height: HALO,
    borderRadius: HALO / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  badge: { position: 'absolute', ...BADGE, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  score: { lineHeight: BADGE.height, color: Colors.white },
});
