import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { openProduct } from '../../../core/navigation/openers';
import type { UnlockableReport } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { formatNumberToMoney } from '../../../foundation/formats/money';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { strongestFinding } from './strongestFinding';

function UnlockableRow({ item }: { item: UnlockableReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { service, no_of_traits: traits, unlock_price } = item;
  const genes = service?.no_of_gene_analyzed;
  const finding = strongestFinding(item);
  const price = knownValue(unlock_price?.price);
  return (
    <Card style={styles.row} onPress={service?.id === undefined ? undefined : () => openProduct(service.id)}>
      <Picture source={service?.images?.[0]?.thumbnail || Images.gene_logo} style={styles.picture} contentFit="cover" />
      <View style={styles.words}>
        <Text nOfLines={1} style={Fonts.text16Semi}>
          {service?.name}
        </Text>
        {traits !== undefined && genes !== undefined && (
          <Text style={[Fonts.text14, Fonts.textDimGray]}>
            {t(traits === 1 ? 'genetic_report.trait_genes' : 'genetic_report.traits_genes', { traits, genes })}
          </Text>
        )}
        {finding && (
          <Text style={[Fonts.text14, { color: readable(finding.colour) }]}>
            {t(finding.key, { number: finding.number })}
          </Text>
        )}
        {price !== undefined && price > 0 && (
          <HtmlParagraph
            htmlContent={t('genetic_report.unlock_for', { price: formatNumberToMoney(price) })}
            FontStyle={Fonts.text14}
          />
        )}
      </View>
    </Card>
  );
}

/** What the person's sample could also tell. */
export default function UnlockableReports({ reports, name }: { reports: readonly UnlockableReport[]; name?: string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View>
      <SectionTitle title={t('genetic_report.may_be_interested')} place="report" />
      {name && (
        <HtmlParagraph
          htmlContent={t('genetic_report.genetic_significances_presented', { customer: escapeHtml(name) })}
          FontStyle={Fonts.textDavyGrey}
          containerStyle={styles.text}
        />
      )}
      {reports.map((report, index) => (
        <UnlockableRow key={report.id ?? index} item={report} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: scale(54), height: scale(54), borderRadius: 8 },
  words: { flex: 1, marginLeft: scale(12) },
  text: { marginBottom: scale(16) },
});
