/*
 * Shows the name of a formula type in a coloured box and below it the paragraphs of advice, both
 * read from the first summary of the report's first section. The two are independent: without a
 * name the box is dropped and the advice still appears.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { TestReport } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import BabySection from './BabySection';
import { babySection, babySummary } from './babyParts';

/**
 * Drawn in white for the pink box. Its view box of 22 by 24 has the proportions of the size given
 * to SvgXml, so the picture fills that size without empty edges.
 */
const tin =
  '<svg viewBox="0 0 22 24" fill="none" stroke="#fff" stroke-width="1.6" stroke-linejoin="round"><path d="M2 2h18v4H2zM3.500 6v15a1.500 1.500 0 0 0 1.500 1.500h12a1.500 1.500 0 0 0 1.500-1.500V6M3.500 11h15M3.500 17h15"/></svg>';

/** Which formula suits a baby, if one is needed. */
export default function TypeInfantSeekingView({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { type_of_infant_formula_name: name, type_of_infant_formula_recommendation: advice } = babySummary(
    babySection(dataReport),
  );
  // Boolean keeps an empty name from being rendered itself as a bare string outside a Text, which
  // React Native rejects.
  return (
    <BabySection title={t('nestling.type_of_infant')}>
      {Boolean(name) && (
        <View style={styles.box}>
          <SvgXml xml={tin} width={scale(22)} height={scale(24)} />
          <Text style={[Fonts.text14Semi, Fonts.textWhite, styles.name]}>{name}</Text>
        </View>
      )}
      {arrayFormat(advice).map((text, index) => (
        <HtmlParagraph key={index} htmlContent={text} FontStyle={Fonts.text14} containerStyle={styles.text} />
      ))}
    </BabySection>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(48),
    paddingVertical: scale(10),
    paddingHorizontal: scale(16),
    borderRadius: scale(4),
    backgroundColor: Colors.cerisePink,
  },
  name: { flex: 1, marginLeft: scale(6) },
  text: { marginTop: scale(12) },
});
