/*
 * Draws both outcomes for flushing from one template. Without a finding it shows a heading, a
 * summary and the genes analysed; with one it shows the table of the mutation, an explanation, the
 * additional genes and the advice. Both ways share the local function analysed, which draws a
 * table whose words and colours come from the looks of each gene. The genes here are the
 * template's, not read from a personal detail.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { findingOf } from '../../../core/reports/findings';
import type { GeneItem, OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { GeneRows, Part } from './parts';

interface Props {
  template?: OverviewTemplate;
  isFound: boolean;
}

/** Of one gene. */
const looks: Record<ReturnType<typeof findingOf>, { words?: TextKey; colour: string }> = {
  found: { words: 'test_report.af_harmful_variant', colour: '#dc0d0d' },
  none: { words: 'test_report.af_no_harmful_result', colour: Colors.noMutation },
  unknown: { colour: Colors.darkGray },
};

const GREY = 'rgba(100,100,100,0.31)';
/**
 * Row 0 is white, row 1 grey, row 2 white again.
 */
const rowColour = (index: number) => (index % 2 ? '#eaeaea' : Colors.white);

/** Why some people flush when they drink, and whether that holds for this person. */
export default function FlushFinding({ template, isFound }: Props) {
  const { t, tServer } = useTexts();
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(template);
  // The cast checks nothing at run time, so each use below has its own fallback: no rows without
  // LIST_GENE, and a fixed head colour without backgroundColor.
  const mutation = template?.GENES_MUTATION as { backgroundColor?: string; LIST_GENE?: GeneItem[] } | undefined;

  // Gives false for an empty list, which React draws as nothing, so no title stands over a table
  // without rows.
  const analysed = (title: string, name: string, introduction?: string) =>
    list(name).length > 0 && (
      <Part title={title.toUpperCase()}>
        {introduction && <Text style={[Fonts.text16, Fonts.textItalic, styles.text]}>{introduction}</Text>}
        <GeneRows
          genes={list<GeneItem>(name)}
          headColour={GREY}
          rowColour={rowColour}
          wordsOf={(gene) => {
            // An unknown gene has no words: its cell stays empty instead of t being asked for a
            // missing key.
            const { words } = looks[findingOf(gene)];
            return words ? t(words) : '';
          }}
          colourOf={(gene) => looks[findingOf(gene)].colour}
        />
      </Part>
    );

  if (!isFound) {
    return (
      <>
        <Text role="heading" aria-level={2} style={[Fonts.text20Bold, { color: readable(Colors.noMutation) }]}>
          {t('test_report.af_no_harmful')}
        </Text>
        <Text style={[Fonts.text16, Fonts.textItalic, styles.text]}>{text('SUMMARY_')}</Text>
        {analysed(t('test_report.genes_analyzed'), 'GENES_ANALYZED')}
      </>
    );
  }
  // The advice is turned into text before it is filtered, so an entry whose text comes out empty
  // leaves no lone dot behind. The row's words come from the service and pass through tServer,
  // with an empty string for a row that has no gene.
  return (
    <>
      <GeneRows
        genes={mutation?.LIST_GENE ?? []}
        headColour={mutation?.backgroundColor ?? '#fad2cc'}
        wordsOf={({ gene }) => tServer(gene?.result ?? '')}
      />
      <HtmlParagraph htmlContent={text('SUMMARY_HARMFUL_')} />
      {analysed(
        t('test_report.add_genes_analyzed'),
        'ADDITIONAL_GENES_ANALYZED',
        t('test_report.af_harmful_overallText1'),
      )}
      <Part title={t('test_report.general_recommendation')}>
        {list('GENERAL_RECOMMENDATIONS')
          .map((entry) => text('CONTENT_', entry))
          .filter(Boolean)
          .map((advice, index) => (
            <View key={index} style={styles.advice}>
              <View style={styles.dot} />
              <Text style={[Fonts.text16, styles.words]}>{advice}</Text>
            </View>
          ))}
      </Part>
    </>
  );
}

/**
 * Before scaling, the middle of the dot lies at 10 + 2.5 = 12.5, about half of the line height of
 * 24. It therefore stands beside the first line of an advice, also when the words wrap.
 */
const styles = StyleSheet.create({
  text: { marginTop: scale(8), lineHeight: scale(24) },
  advice: { flexDirection: 'row', marginBottom: scale(8) },
  dot: { width: 5, height: 5, marginTop: scale(10), borderRadius: 2.5, backgroundColor: Colors.textBlack },
  words: { flex: 1, marginLeft: 13, lineHeight: scale(24) },
});
