/*
 * Tells which genes a report covers, with an explanation above and the gene list in a bordered box
 * below. Both are fitted to the customer's ethnicity before they are shown.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { fitEthnicity } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /**
   * May be missing; both calls of `fitEthnicity` then get undefined.
   */
  ethnicity_type?: number;
  overViewContent: { LIST_GEN?: string };
}

/** Which genes were read for a report, and why these. */
export default function GeneAnalyzed({ ethnicity_type, overViewContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(overViewContent);
  // `LIST_GEN` is read straight from the template, while the explanation is looked up through
  // `text`. The box depends on the fitted result, so a list that comes out empty leaves no bare
  // frame behind.
  const genes = fitEthnicity(overViewContent.LIST_GEN, ethnicity_type);
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.genes_analyzed').toUpperCase()} />
      <HtmlParagraph htmlContent={fitEthnicity(text('GENES_ANALYZED_CONTENT_'), ethnicity_type)} />
      {genes !== '' && (
        <View style={styles.box}>
          <Text style={[Fonts.text14, Fonts.textItalic, styles.genes]}>{genes}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The border belongs to `box`, which is why the emptiness check wraps the view and not just the
 * text inside.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: scale(12),
    padding: scale(16),
    borderWidth: 1,
    borderColor: Colors.solitudeE2,
    borderRadius: scale(8),
  },
  genes: { color: Colors.gray44 },
});
