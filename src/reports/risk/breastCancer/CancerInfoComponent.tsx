/*
 * Gives the verdict of a breast cancer report in one of two forms, chosen by `has_mutation` alone.
 * Without a mutation it shows a headline and up to two explaining texts; with one it shows a table
 * of the affected genes and a summary. The wording in both passes through `fitEthnicity` before it
 * is shown.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { fitEthnicity } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { genesOf, variantsOf } from '../../../core/reports/variants';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  dataReport: TestReport;
  /**
   * Decides the form by itself; the variants in `dataReport` are not consulted for it.
   */
  has_mutation: boolean;
  overViewContent?: OverviewTemplate;
}

/** What a breast cancer report has found, in a few words. */
export default function CancerInfoComponent({ dataReport: report, has_mutation, overViewContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(overViewContent);
  // Binds the customer's ethnicity once, so that both forms are fitted alike. A report without a
  // customer passes undefined.
  const fitted = (words: string) => fitEthnicity(words, report.customer?.ethnicity_type);

  // The headline is put in capitals after fitting, so `fitEthnicity` sees the words as they were
  // written. Emptiness is tested after fitting as well, on the text that would really be shown.
  if (!has_mutation) {
    const [overall, reason] = [fitted(text('OVERALL_TEXT_')), fitted(text('NEGATIVE_'))];
    return (
      <View testID="verdict-negative">
        <Text style={[Fonts.text16Bold, Fonts.textNoMutation, styles.text]}>
          {fitted(t('test_report.other_no_harmful')).toUpperCase()}
        </Text>
        {overall !== '' && <Text style={[Fonts.text16, Fonts.textItalic, styles.text]}>{overall}</Text>}
        {reason !== '' && <Text style={[Fonts.text16, styles.text]}>{reason}</Text>}
      </View>
    );
  }

  // Without any pathogenic gene the table is left out with its head, but the summary stays. The
  // gene's name is the row key, so each gene has to occur once in this list.
  const genes = genesOf(variantsOf('pathogenic', report.rsc_detail_items));
  return (
    <View testID="verdict-positive">
      {genes.length > 0 && (
        <View style={styles.table}>
          <View style={[styles.row, styles.head]}>
            <Text style={[Fonts.text14Bold, styles.gene]}>{t('test_report.gene')}</Text>
            <Text style={[Fonts.text14Bold, styles.result]}>{t('test_report.result')}</Text>
          </View>
          {genes.map((gene) => (
            <View key={gene} style={styles.row}>
              <Text style={[Fonts.text14, styles.gene]}>{gene}</Text>
              <Text style={[Fonts.text14, styles.result]}>{fitted(t('test_report.af_harmful_result'))}</Text>
            </View>
          ))}
        </View>
      )}
      <HtmlParagraph htmlContent={fitted(text('SUMMARY_POSITIVE_'))} containerStyle={styles.summary} />
    </View>
  );
}

/**
 * The lines between rows are not borders: a gap of 1 lets the table's white background show
 * through. Gene and result share the width one to two, and the head uses the same two styles so
 * that its columns line up.
 */
const styles = StyleSheet.create({
  text: { marginTop: scale(12), lineHeight: scale(24) },
  table: { borderRadius: scale(8), overflow: 'hidden', gap: 1, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', height: scale(40), backgroundColor: '#ffe2de' },
  head: { backgroundColor: '#fad2cc' },
  gene: { flex: 1, paddingLeft: scale(16) },
  result: { flex: 2 },
  summary: { marginTop: scale(20) },
});
