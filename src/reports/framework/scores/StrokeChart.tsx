/*
 * Draws the chart of a stroke's risk from a finished chartModel, whose path, ticks and score are
 * already set for its width and height. The Svg holds the grid, the filled area, the dividers
 * between bands and the curve; the words, the average and the score are native views laid over it.
 * Both layers share one scale, a tenth of the width for each point of score, so they fit only
 * while they count from the same upper left corner. Without a score the curve, the bands and the
 * average are still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import Text from '../../../components/elements/Text';
import { Defs, LinearGradient, Path, Stop, Svg } from '../../../components/shadow/svgShapes';
import { useSvgId } from '../../../components/shadow/useSvgId';
import { type RiskLevel, riskBands, riskGroup } from '../../../core/reports/risks';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Svgxmls } from '../../../foundation/theme/Svgxmls';
import { verticleSale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { ChartModel } from './chartModel';
import { heightAt } from './curvePath';

interface Props {
  model: ChartModel;
  /**
   * Feeds both riskBands and riskGroup, so the dividers, the words below the chart and the colour
   * of the score rest on the same levels.
   */
  riskLevels?: readonly RiskLevel[];
}

type Stops = readonly [offset: string, colour: string][];

const areaStops: Stops = [
  ['19.83%', '#DEF1DC'],
  ['50.56%', '#FFF7D5'],
  ['67.01%', '#FADED7'],
  ['82.64%', '#F7D2D2'],
  ['95.47%', '#E5CCCC'],
];
const lineStops: Stops = [
  ['24.96%', '#5CB850'],
  ['52.07%', '#FFD301'],
  ['67.14%', '#E4583A'],
  ['82.28%', '#D61F1F'],
  ['100%', '#7B0202'],
];

/**
 * Runs from left to right over the painted shape, so a colour follows the score and not the height
 * of the curve. The offsets serve as keys, so two stops of one list must not share an offset.
 */
const gradient = (id: string, stops: Stops) => (
  <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
    {stops.map(([offset, colour]) => (
      <Stop key={offset} offset={offset} stopColor={colour} />
    ))}
  </LinearGradient>
);

/**
 * Must stay a whole number, as the label adds ".0" to it: 5 gives "5.0/10".
 */
const AVERAGE = 5;

/** The risk of a stroke among other people’s, with the bands that it falls into. */
export default function StrokeChart({ model, riskLevels = [] }: Props) {
  const bands = riskBands(riskLevels);
  const { t, tServer } = useTexts();
  const { Fonts } = useTheme();
  // Begins the names of both gradients. The fill and the stroke find them through url(#…), so a
  // changed suffix has to change in both places.
  const id = useSvgId();
  // The peak counts from the top, so height - peak is how far the curve rises. With a height of
  // 120 and a peak of 40, the marker is 80 high and the pill stands on top of it, level with the
  // highest point of the curve whatever the score.
  const { width, height, ticks, path, peak, score } = model;
  // Turns a score into a distance from the left: on a width of 300 it is 30, so a score of 7
  // stands at 210.
  const unit = width / 10;
  const colour = riskGroup(riskLevels, score)?.color ?? Colors.darkGray;
  // One share for each tick, the lowest line being the lower edge. With a height of 120 and six
  // ticks the lines stand at 120, 100 and so on up to 20; the share above stays free, and the
  // sides of the grid begin at that top line too.
  const row = height / ticks.length;
  const grid = ticks.map((_, index) => `M0 ${height - index * row}H${width}`).join('');
  // Centred on the score, but kept within the chart. For a width of 300 and a pill of 78, a score
  // of 5 gives 111, while 0.5 would give -24 and becomes 0, and 10 would give 261 and becomes 222.
  const pillLeft = Math.min(Math.max(unit * (score ?? 0) - PILL.width / 2, 0), width - PILL.width);

  return (
    <>
      <Svg width={width} height={height} style={styles.drawing}>
        <Defs>
          {gradient(`${id}Area`, areaStops)}
          {gradient(`${id}Line`, lineStops)}
        </Defs>
        <Path d={`${grid}M0 ${row}V${height}M${width} ${row}V${height}`} stroke={Colors.brightGray} strokeWidth={1} />
        <Path d={`${path}L${width},${height}L1,${height}Z`} fill={`url(#${id}Area)`} />
        {bands.map(({ end }) => {
          // Undefined beyond the curve, which ends a little before the right edge; a band that
          // ends at 10 therefore gets no divider there. The test below is against undefined, since
          // a height of 0 is a valid place.
          const top = heightAt(path, unit * end);
          return (
            top !== undefined && (
              <Path key={end} d={`M${unit * end} ${top}V${height}`} stroke="#FEF8EB" strokeWidth={1} />
            )
          );
        })}
        <Path d={path} stroke={`url(#${id}Line)`} strokeWidth={3} fill="none" />
      </Svg>

      {bands.map(({ start, end, NAME = '' }) => (
        <Text
          key={start}
          nOfLines={1}
          style={[Fonts.text10, styles.band, { top: height + 4, left: unit * start, width: unit * (end - start) }]}
        >
          {tServer(NAME)}
        </Text>
      ))}
      <Text style={[Fonts.text10, styles.band, { top: height + 18, left: 0, width }]}>
        {t('test_report.risk_level')}
      </Text>
      <View style={[styles.up, { width: height, top: height / 2 - 8, left: -height / 2 - 14 }]}>
        <Text nOfLines={1} style={[Fonts.text10, styles.title]}>
          {t('test_report.asian_population')}
        </Text>
      </View>

      <View style={[styles.averageMark, { left: unit * AVERAGE }]} />
      <View style={[styles.average, { left: unit * AVERAGE - AVERAGE_PILL / 2 }]}>
        <Text style={[Fonts.text8, styles.averageText]}>{`${AVERAGE}.0/10`}</Text>
      </View>

      {score !== undefined && (
        <>
          <View
            style={[styles.marker, { left: unit * score - 1, height: height - peak, backgroundColor: colour }]}
            testID="score"
          />
          <View style={[styles.pill, { left: pillLeft, bottom: height - peak, borderColor: colour }]}>
            <SvgXml
              xml={`<svg viewBox="0 0 17 17">${Svgxmls.icon_avatar.replace('#E4583A', colour)}</svg>`}
              width={verticleSale(17)}
              height={verticleSale(17)}
            />
            <Text style={[Fonts.text14Semi, styles.figure]}>{`${score}/10`}</Text>
          </View>
        </>
      )}
    </>
  );
}

/**
 * Has to stand above the styles, which spread it while the module loads. The component reads it
 * only when it is drawn.
 */
const PILL = { width: verticleSale(78), height: verticleSale(30) };
const AVERAGE_PILL = verticleSale(34);

/**
 * The upright title is laid out flat, as long as the chart is high, and then turned about its
 * centre. For a height of 120 its left is -74 and its top 52, which puts the centre at -14 and 60:
 * beside the chart, halfway down.
 */
const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: 0, overflow: 'visible' },
  band: { position: 'absolute', textAlign: 'center', color: Colors.raven },
  up: { position: 'absolute', height: 16, justifyContent: 'center', transform: [{ rotate: '90deg' }] },
  title: { textAlign: 'center', color: Colors.raven },
  marker: { position: 'absolute', bottom: 0, width: 2 },
  pill: {
    position: 'absolute',
    ...PILL,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: PILL.height / 2,
    backgroundColor: Colors.white,
  },
  figure: { color: Colors.rhino1 },
  averageMark: { position: 'absolute', bottom: 0, width: 1, height: verticleSale(10), backgroundColor: Colors.hotSun },
  average: {
    position: 'absolute',
    bottom: 14,
    width: AVERAGE_PILL,
    height: verticleSale(15),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.hotSun,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  averageText: { color: Colors.rhino1 },
});
