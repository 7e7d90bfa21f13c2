/*
 * Draws a scored result as a card: the curve on top, then the name, the score with its standing,
 * up to two paragraphs and a link. Card, curve and link share `onClickItem`, but only the card has
 * an event name, so a press on the curve or the link opens the result without logging that event.
 * The score, its colour and the sign for a missing one all derive from the same `DATA_POINT`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { TestItem } from '../../../core/reports/records';
import { scoreColor, TOP_SCORE } from '../../../core/reports/scores';
import { countText, resultValue } from '../../../core/reports/values';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { Values } from '../../../foundation/constants/reports';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { type Id, sameId } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Fonts as Faces } from '../../../foundation/theme/Fonts';
import { readable } from '../../../foundation/theme/readable';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LineChartItem from '../scores/LineChartItem';

interface Props {
  item: TestItem;
  onClickItem: () => void;
  /** 1 male, 2 female. */
  gender?: number;
  /** The code of the section that it stands in. */
  sectionID?: Id;
}

/**
 * Worked out once for the module, because the curve and the style of its frame below must agree on
 * the height.
 */
const size = { widthChart: percentOfWidth(91), heightChart: percentOfHeight(22) };

/** One scored result of a report: its curve, and in a few words what it means. */
function ReportDetailItem({ item, onClickItem, gender, sectionID }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { category, genetic_scoring: scoring, genetic_standing: standing, result_recommendations: others } = item;
  const point = item.bell_curve_data?.DATA_POINT;
  // Also one that is locked
  const hasScore = resultValue(point, TOP_SCORE).is !== 'missing';
  // Goes through `readable` where it colours the score's text, but is used as it is for the dots.
  const colour = scoreColor(point, item.higher_is_better);
  // The first text that isn't empty wins; the titles count only in the section
  // `S_ScholasticTalents`. The final empty string turns a false or undefined into text. With a
  // score and words the line has the score, " /10 - " and the words. Without a score the words
  // stand alone, and the sign for a missing score appears only if there are no words either.
  const words =
    item.short_genetic_standing_str ||
    (sameId(sectionID, Values.S_ScholasticTalents) && (scoring?.TITLE || standing?.TITLE)) ||
    '';
  // Exactly one takes the singular, so an empty list reads as a plural with 0.
  const more = others?.length === 1 ? t('test_report.other_result') : t('test_report.other_results');

  // Only a missing list leads to the general text; an empty one still counts. One recommendation
  // gives "1 other result and recommendation".
  const link = others ? `${others.length} ${more}` : t('genetic_profiles.view_detail');

  return (
    // Its texts are read one by one, and the link at their end is the button
    <Card
      style={styles.card}
      onPress={onClickItem}
      preCheckInternet
      eventName={AnalyticTracking.CLICK_BELL_CURVE}
      accessible={false}
      focusable={false}
    >
      <Touchable style={styles.chart} onPress={onClickItem} preCheckInternet accessible={false} focusable={false}>
        <LineChartItem {...size} item={item} gender={gender} />
      </Touchable>
      <Text style={[Fonts.text20Bold, styles.name]}>{category?.name || MISSING_TEXT}</Text>
      <Text style={[Fonts.text16, styles.standing]}>
        {(hasScore || !words) && (
          <Text style={[Fonts.text18Semi, { color: readable(colour) }]}>{countText(point, TOP_SCORE)}</Text>
        )}
        {hasScore && ` /10${words && ' - '}`}
        {words}
      </Text>
      {[scoring?.DESCRIPTION, standing?.DESCRIPTION].filter(Boolean).map((text, index) => (
        <View key={index} style={styles.paragraph}>
          <View style={[styles.dot, { backgroundColor: colour }]} />
          <Text style={[Fonts.text16, styles.text]}>{text}</Text>
        </View>
      ))}
      <Touchable
        style={styles.link}
        onPress={onClickItem}
        preCheckInternet
        accessibilityLabel={[link, category?.name].filter(Boolean).join(': ')}
        testID={`result-${item.id}`}
      >
        <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>{link}</Text>
      </Touchable>
    </Card>
  );
}

/**
 * Props are compared by identity, so a caller that makes a new `onClickItem` on each render gains
 * nothing here. `ScoredResult` avoids this by being memoised itself.
 */
export default memo(ReportDetailItem);

/**
 * The card has no padding, so that the curve can reach its edges; each text below brings this
 * distance itself. The link takes it as padding and not as margin, which makes it part of the area
 * that can be pressed.
 */
const SIDE = 20;

const styles = StyleSheet.create({
  card: { padding: 0 },
  // The curve runs from one edge to the other, and its mark may not run over them
  chart: {
    height: size.heightChart + 40,
    overflow: 'hidden',
    borderTopLeftRadius: scale(10),
    borderTopRightRadius: scale(10),
  },
  name: { marginHorizontal: SIDE, marginBottom: 10 },
  standing: { marginHorizontal: SIDE, fontFamily: Faces.LIGHT_ITALIC_FONT },
  paragraph: { flexDirection: 'row', marginTop: 15, marginHorizontal: SIDE },
  dot: { width: scale(8), height: scale(8), marginTop: scale(8), borderRadius: scale(4) },
  text: { flex: 1, marginLeft: 8, lineHeight: scale(22) },
  link: { alignSelf: 'flex-start', paddingTop: 20, paddingBottom: 30, paddingHorizontal: SIDE },
});
