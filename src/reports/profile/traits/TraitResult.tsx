/*
 * Draws the top of a trait's page: the score as a large number, up to two lines that explain it,
 * the curve and a teaser of the definition. The score is checked first, and its outcome decides
 * the colour, the lines and the cursor on the chart together. The teaser depends only on the
 * definition, so it can appear without a known score.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { Trait } from '../../../core/reports/records';
import { scoreColor, TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { gender } from '../../../foundation/constants/persons';
import { Values } from '../../../foundation/constants/reports';
import { styleHtmlString } from '../../../foundation/formats/words';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Fonts } from '../../../foundation/theme/Fonts';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import LineChartItem from '../../framework/scores/LineChartItem';
import type { DefinitionContent } from '../definition/definitionContent';
import ClippedText from './ClippedText';
import { definitionTeaser } from './traitRules';

/**
 * Printed in place of a score that isn't known.
 */
const UNKNOWN = '?';

interface Props {
  trait: Trait;
  name: string;
  definition?: DefinitionContent;
  /**
   * Asks the parent to open the full definition; nothing opens here.
   */
  onExplain: () => void;
}

/** The score, what it means, and where it stands among all people's. */
export default function TraitResult({ trait, name, definition, onExplain }: Props) {
  const { t, language } = useTexts();
  const { Fonts: fonts } = useTheme();
  // Undefined means unknown from here on. The checks below compare with undefined and don't test
  // for truth, so a score of 0 would be printed as 0 and keep its lines.
  const score = knownValue(trait.result_score, TOP_SCORE);
  // The trait itself says whether a high score is good, so the same number can be coloured
  // differently for two traits.
  const colour = scoreColor(score, trait.higher_is_better);
  // The plain colour fills the small squares, while this variant is for the number and the words,
  // which have to be legible.
  const words = readable(colour);
  // Stays undefined until the definition is there. An empty teaser hides the whole block, the link
  // to the full definition included.
  const teaser = definition && definitionTeaser(definition, language);

  // The two titles come from different objects of the trait and either may be missing; each is
  // skipped on its own. With an unknown score both are left out, and the chart is still drawn but
  // without its cursor.
  return (
    <>
      <Text style={[styles.score, { color: words }]}>{score ?? UNKNOWN}</Text>
      {score !== undefined &&
        [trait.genetic_scoring?.TITLE, trait.genetic_standing?.TITLE].map(
          (line, index) =>
            Boolean(line) && (
              <View key={index} style={styles.line}>
                <View style={[styles.square, { backgroundColor: colour }]} />
                <HtmlParagraph
                  htmlContent={styleHtmlString(String(line), words)}
                  containerStyle={styles.fill}
                  FontStyle={fonts.text16}
                />
              </View>
            ),
        )}
      <View style={styles.chart}>
        <LineChartItem
          item={trait}
          widthChart={percentOfWidth(88.64)}
          heightChart={percentOfWidth(53)}
          gender={gender.MALE}
          testReportsID={Values.T_K_DIABETES}
          hideCursor={score === undefined}
          hideXAxisTitle
          isTraitDetail
        />
      </View>
      {Boolean(teaser) && (
        <View style={styles.teaser}>
          <ClippedText lines={2}>{teaser}</ClippedText>
          <Touchable onPress={onExplain} style={styles.link} testID="explain-trait">
            <Text style={[fonts.text16Semi, { color: Colors.janitor }]}>{t('test_report.what_is', { name })}</Text>
          </Touchable>
        </View>
      )}
    </>
  );
}

/**
 * The chart's left margin of 1.36 and its width of 88.64 percent add up to 90, which is what the
 * padding of 5 percent on each side of the page leaves free.
 */
const styles = StyleSheet.create({
  score: { fontSize: scale(48), lineHeight: scale(56), fontFamily: Fonts.BOLD_FONT },
  line: { flexDirection: 'row', marginTop: scale(8) },
  square: { width: 10, height: 10, marginTop: scale(6), marginRight: 8, borderRadius: 2 },
  fill: { flex: 1 },
  // Its labels hang out of its box, below and at the left
  chart: { marginLeft: percentOfWidth(1.36), marginTop: scale(20), marginBottom: scale(40) },
  teaser: { marginBottom: scale(20) },
  link: { minHeight: scale(44), justifyContent: 'center', alignSelf: 'flex-start' },
});
