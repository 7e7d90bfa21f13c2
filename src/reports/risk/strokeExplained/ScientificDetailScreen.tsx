/*
 * Shows one row for each stroke kind with its sentence, and below it the genes that were analysed
 * and a note, where the template has them. A row leads to ListingVariantScreen with its kind and
 * the same report and template that came in by the route. Whether a row can be opened follows from
 * the text of its line: a locked one stays visible but leads nowhere.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { variantLine } from '../../../core/reports/findings';
import { useTemplate } from '../../../core/reports/useTemplate';
import { LOCKED_TEXT } from '../../../core/reports/values';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { strokeColours, strokeKinds } from '../stroke/strokeKinds';
import VariantSentence from '../variants/VariantSentence';

/**
 * Covers just the field that is read directly. The summary and the note are looked up by prefix
 * through useTemplate, so they are not listed here.
 */
interface AnalyzedGenes {
  /** One for all languages. */
  LIST_GENE?: string;
}

/** The variants of a stroke report by their kind, and which genes were read. */
export default function ScientificDetailScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'ScientificDetailScreen'>) {
  const { dataReport, staticContent } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The cast is not checked at run time. An absent template or an absent GENES_ANALYZED gives
  // undefined, and the block on genes is then left out.
  const genes = staticContent?.GENES_ANALYZED as AnalyzedGenes | undefined;
  // Reads inside GENES_ANALYZED and not in the template as a whole. The hook runs even when there
  // are no genes, since its call may not depend on a condition.
  const { text } = useTemplate(genes);
  // Read once, as it is needed both for the test and for the paragraph. The test is against the
  // empty string, so the heading never stands over an empty note.
  const note = text('NOTE_');

  return (
    <Page title={t('test_report.scientific_details')} bar={{ subtitle: dataReport.customer?.name }}>
      <SectionTitle place="card" title={t('test_report.variant_associated')} style={styles.title} />
      {strokeKinds.map((kind) => {
        // The line carries the text and, from strokeColours, the colours for the sentence.
        // ListingVariantScreen takes its colour from the same table, which keeps a kind's colour
        // on both screens.
        const line = variantLine(kind, dataReport, strokeColours);
        // The lock is read from what the line shows, so a row cannot display a locked value and
        // still open its list.
        const isLocked = line.shown === LOCKED_TEXT;
        // Three things follow the lock together: the row is disabled, it has no press handler, and
        // its chevron is gone, so it does not look as if it could be opened.
        return (
          <Touchable
            key={kind}
            style={styles.row}
            disabled={isLocked}
            onPress={
              isLocked
                ? undefined
                : () => NavigationHelper.navigate('ListingVariantScreen', { kind, dataReport, staticContent })
            }
            testID={`variants-${kind}`}
          >
            <View style={styles.words}>
              <VariantSentence line={line} />
            </View>
            {!isLocked && <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />}
          </Touchable>
        );
      })}
      {genes && (
        <>
          <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.heading]}>
            {text('SUMMARY_TEXT_')}
          </Text>
          <Text style={[Fonts.text14, styles.genes]}>{genes.LIST_GENE}</Text>
        </>
      )}
      {note !== '' && (
        <>
          <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.heading]}>
            {t('affiliate.note')}
          </Text>
          <HtmlParagraph htmlContent={note} />
        </>
      )}
    </Page>
  );
}

/**
 * The words take all width but the chevron's, so a long sentence wraps inside the row, and the
 * minimum height lets the row grow with it.
 */
const styles = StyleSheet.create({
  title: { marginTop: scale(12), marginBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    marginTop: scale(12),
    paddingVertical: scale(8),
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  words: { flex: 1 },
  chevron: { width: scale(14), height: scale(14) },
  heading: { marginTop: scale(25) },
  genes: { marginTop: scale(12) },
});
