import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import type { GenericReport } from '../../../core/reports/records';
import { countText } from '../../../core/reports/values';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { geneWord } from './geneWord';

interface Props {
  report: Pick<GenericReport, 'service' | 'customer'>;
  /** Absent where nobody may ask for the report as a file. */
  onPressPdf?: () => void;
}

/** Which report it is, and whose. */
export function ReportHead({ report, onPressPdf }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { service, customer } = report;
  useWindowTitle(service?.name);
  return (
    <View style={styles.head}>
      <Text role="heading" aria-level={1} style={Fonts.text30Bold}>
        {service?.name}
      </Text>
      <Text style={[Fonts.text16, Fonts.textDavyGrey]}>
        {[customer?.name, customer?.tessaron_id].filter(Boolean).join(' - ')}
      </Text>
      {onPressPdf && (
        <Touchable style={styles.pdf} onPress={onPressPdf} eventName={AnalyticTracking.report.CLICK_REQUEST_PDF_REPORT}>
          <Text style={[Fonts.text16Semi, { color: Colors.janitor }]}>{t('request_pdf_report')}</Text>
        </Touchable>
      )}
    </View>
  );
}

interface CountProps {
  count: number | undefined;
  text: string;
  /** Leads to what is counted. */
  onPress?: () => void;
}

function Count({ count, text, onPress }: CountProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.count} onPress={onPress} accessible={Boolean(onPress)} activeOpacity={onPress ? 0.2 : 1}>
      <View style={styles.figure}>
        <Text style={Fonts.text24Semi}>{countText(count)}</Text>
        {onPress && <Image source={Images.IC_DROPDOWN} style={styles.arrow} resizeMode="contain" />}
      </View>
      <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{text}</Text>
    </Touchable>
  );
}

interface CountsProps {
  report: GenericReport;
  toTraits: () => void;
  toDiscoveries: () => void;
}

/** How much there is to read. */
export function ReportCounts({ report, toTraits, toDiscoveries }: CountsProps) {
  const { t } = useTexts();
  const { service, no_of_traits: traits, no_of_discoveries: discoveries } = report;
  const genes = service?.no_of_gene_analyzed;
  return (
    <View style={styles.counts}>
      <Count count={genes} text={geneWord(genes, { t })} />
      <View style={styles.line} />
      <Count
        count={traits}
        text={traits === 1 ? t('genetic_report.trait') : t('traits').toLowerCase()}
        onPress={toTraits}
      />
      <View style={styles.line} />
      <Count
        count={discoveries}
        text={t(discoveries === 1 ? 'genetic_report.discovery' : 'genetic_report.discoveries')}
        onPress={toDiscoveries}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: scale(8) },
  pdf: { minHeight: scale(44), justifyContent: 'center', alignSelf: 'flex-start' },
  counts: { flexDirection: 'row', alignItems: 'center', marginVertical: scale(20) },
  count: { flex: 1, alignItems: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: scale(12), height: scale(12), marginLeft: scale(6) },
  line: { width: 1, height: scale(44), backgroundColor: Colors.whisperGrey },
});
