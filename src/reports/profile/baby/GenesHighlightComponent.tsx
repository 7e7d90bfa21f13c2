/*
 * Lists the highlighted genes of a baby as cards, under a title that tells how many there are. The
 * genes come from the summary of the baby's section, and variantClass turns each status into a
 * name and a colour for the badge. Whatever a gene lacks is left out of its card.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestReport } from '../../../core/reports/records';
import { variantClass } from '../../../core/reports/variants';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import BabySection from './BabySection';
import { babySection, babySummary } from './babyParts';

/** The genes of a baby that are worth knowing about. */
export default function GenesHighlightComponent({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // An empty list would still draw the title, with a count of 0. NestlingReportDetail checks the
  // same list first and leaves the component out.
  const genes = arrayFormat(babySummary(babySection(dataReport)).genes_highlight);
  return (
    <BabySection title={t('nestling.by_analyzing_gen', { highlight: genes.length })}>
      {genes.map(({ name, location, value, status, highlight }, index) => {
        // A status without a known class gives no badge, and its whole row is dropped.
        const known = variantClass(status);
        // The order here is the order of the rows. A fact without text gets no row, so no label
        // stands alone.
        const facts = [
          { fact: t('nestling.name'), text: name },
          { fact: t('test_report.location'), text: location },
          { fact: t('test_report.value'), text: value },
        ];
        // Cards are keyed by position, so two genes with the same name don't clash. The badge's
        // text colour is worked out from white and the badge's own colour.
        return (
          <View key={index} style={styles.card}>
            {facts.map(
              ({ fact, text }) =>
                text && (
                  <View key={fact} style={styles.row}>
                    <Text style={[Fonts.text12, Fonts.textRockBlue]}>{fact}</Text>
                    <Text style={Fonts.text12Semi}>{text}</Text>
                  </View>
                ),
            )}
            {known && (
              <View style={styles.row}>
                <Text style={[Fonts.text12, Fonts.textRockBlue]}>{t('status')}</Text>
                <View style={[styles.badge, { backgroundColor: known.color }]}>
                  <Text style={[Fonts.text12Semi, { color: readable(Colors.white, known.color) }]}>
                    {t(known.name)}
                  </Text>
                </View>
              </View>
            )}
            {highlight && <Text style={[Fonts.text14, styles.text]}>{`👉 ${highlight}`}</Text>}
          </View>
        );
      })}
    </BabySection>
  );
}

/**
 * A row is at least scale(26) high and the badge scale(22), so the centred badge keeps about
 * scale(2) above and below.
 */
const styles = StyleSheet.create({
  card: { marginBottom: scale(8), padding: scale(16), borderRadius: scale(8), backgroundColor: Colors.brilliantWhite },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scale(26) },
  badge: { justifyContent: 'center', height: scale(22), paddingHorizontal: scale(8), borderRadius: scale(4) },
  text: { marginTop: scale(18) },
});
