/*
 * Draws one test result as a two-coloured bar running from 0 to 10, with a heading above and the
 * names of both ends below. The score and the scale come from babyParts; from them follow one
 * horizontal position and one colour, on which the callout, its tip and the ring are all based. If
 * there is no score, those three marks are left out while heading, bar and end names remain.
 */
import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../../components/elements/SvgIcon';
import Text from '../../../components/elements/Text';
import { Path, Svg } from '../../../components/shadow/svgShapes';
import type { TestItem } from '../../../core/reports/records';
import { inBand } from '../../../core/reports/scores';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { capitalizeFirstLetter } from '../../../foundation/formats/words';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale, verticleSale as vs } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { scaleOf, scoreOf } from './babyParts';

/** Inside the box of results. */
const INSET = 12;
/**
 * The marks are placed by numbers, so the bar's width must be known here: both row margins of
 * INSET go off, and 2 more for the border of 1 on either side of the box in TestItemsOverview. The
 * bar itself stretches with left and right 0, so a changed margin or border that isn't repeated
 * here moves the marks away from it.
 */
const WIDTH = percentOfWidth(90) - 2 * INSET - 2;
const CALLOUT = vs(74);
const TIP = vs(8);
const RING = 12;

/** One result of a baby on its scale. Without a score the scale alone. */
export default function ScoreLine({ item }: { item: TestItem }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const score = scoreOf(item);
  const { ends, colours } = scaleOf(item.higher_is_better);
  const [low, high] = colours;
  const colour = inBand('half', score, colours) ?? high;
  // White letters stand on it
  const ground = readable(colour);
  // The 0 serves the arithmetic alone, as no mark is drawn without a score. With WIDTH 300,
  // CALLOUT 74 and TIP 8, a score of 10 gives x 300: the box is held at 232 instead of 263, and
  // its tip starts at 296, still under the box, which ends at 306.
  const x = ((score ?? 0) / 10) * WIDTH;
  // Near the ends the box stays in view; its tip stays at the score
  const left = Math.min(Math.max(x - CALLOUT / 2, -INSET / 2), WIDTH - CALLOUT + INSET / 2);

  // Marks are tested against undefined because 0 is a real score and must show as 0/10.
  return (
    <View style={styles.row} testID="baby-result">
      <Text style={Fonts.text14Semi}>
        {item.category?.name || MISSING_TEXT}
        {item.higher_is_better !== 0 && item.score_text && (
          <>
            <Text style={{ color: Colors.rockBlue }}>{' • '}</Text>
            {capitalizeFirstLetter(item.score_text)}
          </>
        )}
      </Text>
      <View style={styles.chart}>
        {score !== undefined && (
          <>
            <View style={[styles.callout, { left, backgroundColor: ground }]}>
              <SvgIcon name="icon_baby_face" width={vs(16)} />
              <Text style={[Fonts.text14vSemi, Fonts.textWhite, styles.score]}>{`${score}/10`}</Text>
            </View>
            <View style={[styles.tip, { left: x - TIP / 2 }]}>
              <Svg width={TIP} height={TIP / 2}>
                <Path d={`M0 0H${TIP}L${TIP / 2} ${TIP / 2}Z`} fill={ground} />
              </Svg>
            </View>
          </>
        )}
        <View style={styles.bar}>
          <View style={[styles.half, { backgroundColor: low }]} />
          <View style={[styles.half, { backgroundColor: high }]} />
        </View>
        {score !== undefined && <View style={[styles.ring, { left: x - RING / 2, borderColor: colour }]} />}
      </View>
      <View style={styles.ends}>
        {ends.map((end) => (
          <Text key={end} style={[Fonts.text12, Fonts.textRockBlue]}>
            {t(end)}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The ring's bottom, 4 + 2 - 6 = 0, puts its centre on the middle of the bar.
 */
const BAR = 4;
const CALLOUT_HEIGHT = vs(20);

const styles = StyleSheet.create({
  row: { marginTop: 20, marginHorizontal: INSET },
  chart: { height: CALLOUT_HEIGHT + 22, marginTop: 8 },
  callout: {
    position: 'absolute',
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: CALLOUT,
    height: CALLOUT_HEIGHT,
    borderRadius: 4,
  },
  score: { marginLeft: 4, lineHeight: CALLOUT_HEIGHT },
  tip: { position: 'absolute', top: CALLOUT_HEIGHT - 0.5 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 4,
    flexDirection: 'row',
    height: BAR,
    borderRadius: 4,
    overflow: 'hidden',
  },
  half: { flex: 1 },
  ring: {
    position: 'absolute',
    bottom: 4 + BAR / 2 - RING / 2,
    width: RING,
    height: RING,
    borderWidth: 2,
    borderRadius: RING / 2,
    backgroundColor: Colors.white,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scale(4) },
});
