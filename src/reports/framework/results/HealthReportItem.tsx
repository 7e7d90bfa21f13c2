/*
 * Draws one finding as a card with a picture, a name, a verdict and, where it applies, the average
 * lifetime risk. `findingOf` reduces the item to found, none or unknown; together with the kind of
 * trait this picks the words, the colour and the picture. A press hands the item on to its detail
 * page, along with the report, section, customer and product it was given.
 */
import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestedPerson } from '../../../core/profiles/records';
import { findingOf, isFlush } from '../../../core/reports/findings';
import type { HealthTestItem } from '../../../core/reports/records';
import { averageRisk } from '../../../core/reports/risks';
import { LOCKED_TEXT } from '../../../core/reports/values';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { gender as Gender } from '../../../foundation/constants/persons';
import { traitsType, Values } from '../../../foundation/constants/reports';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import type { Id } from '../../../foundation/id';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  item: HealthTestItem;
  /** The report's. */
  id: Id | undefined;
  section_id: Id | undefined;
  customer?: TestedPerson;
  /** The product code. */
  testReportsID?: number;
}

/**
 * `words` is absent where there is no verdict, and the card then shows `LOCKED_TEXT`.
 */
interface Look {
  words?: TextKey;
  colour: string;
}

/**
 * Keyed by what `findingOf` returns: a further outcome there won't compile until it has a look
 * here.
 */
const cancer: Record<ReturnType<typeof findingOf>, Look> = {
  found: { words: 'test_report.other_harmful_detail', colour: '#dc0d0d' },
  none: { words: 'test_report.other_no_harmful_detail', colour: Colors.good },
  unknown: { colour: Colors.darkGray },
};
/** Of Asian flush, or of something that the service doesn't name. */
const variant: typeof cancer = {
  found: { words: 'test_report.af_harmful_variant', colour: '#f77e0b' },
  none: { words: 'test_report.af_no_harmful_result', colour: Colors.good },
  unknown: cancer.unknown,
};

/** Whether one cancer, or Asian flush, runs in the genes. */
export default function HealthReportItem({ item, id, section_id, customer, testReportsID }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { category } = item;
  const code = category?.score_mapper_id;
  const isOfFlush = isFlush(category);
  // Flush is ruled out first, since it can carry a code too and would otherwise pass as a cancer.
  // Beyond that, either a code or the trait type is enough; an item with neither takes its words
  // from `variant`.
  const isOfCancer = !isOfFlush && (code !== undefined || category?.trait_type === traitsType.CANCER);
  const finding = findingOf(item);
  const { words, colour } = (isOfCancer ? cancer : variant)[finding];
  // Code, product and gender must all agree. Without a customer the comparison fails and the usual
  // picture is used.
  const isMansBreast = code === 'BREAST' && testReportsID === Values.T_HEALTH && customer?.gender === Gender.MALE;
  // An unknown finding gets neither icon, as both would suggest a verdict. The picture then falls
  // back to the gene logo, as it does when the service sends no icon.
  const icon = finding === 'found' ? category?.risk_icon : finding === 'none' ? category?.safe_icon : undefined;
  // Flush has no such risk at all, whereas CERVICAL loses it only once a mutation is found: with
  // `none` or `unknown` the figure may still appear.
  const hasRisk = !isOfFlush && !(code === 'CERVICAL' && finding === 'found');
  // Undefined means that no figure is drawn. The check below compares with undefined and not for
  // truth, so a risk of 0 would still be shown as "0%".
  const risk = hasRisk ? averageRisk(category, customer?.gender, testReportsID) : undefined;

  return (
    <Card
      style={[styles.row, finding === 'found' && { borderWidth: 1, borderColor: colour }]}
      onPress={() =>
        NavigationHelper.navigate('CancerHealthCareDetail', { item, id, section_id, customer, testReportsID })
      }
      eventName={AnalyticTracking.report.CLICK_CANCER_HEALTH_CARE_DETAIL}
    >
      <Picture
        source={isMansBreast ? Images.IC_Breast_Male : icon || Images.gene_logo}
        style={styles.icon}
        contentFit="contain"
      />
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {category?.name || MISSING_TEXT}
        </Text>
        <Text nOfLines={2} style={[Fonts.text14, { color: readable(colour) }]}>
          {words ? t(words) : LOCKED_TEXT}
        </Text>
      </View>
      {risk !== undefined && (
        <View style={styles.risk}>
          <Text style={Fonts.text16Semi}>{`${risk}%`}</Text>
          <Text style={[Fonts.text10, Fonts.textRight]}>{t('test_report.average_lifetime_risk')}</Text>
        </View>
      )}
    </Card>
  );
}

/**
 * The words take the width that icon and risk leave. The limit on the risk makes its long caption
 * wrap instead of pushing the name aside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(72), marginBottom: scale(12) },
  icon: { width: 35, height: 35 },
  words: { flex: 1, marginHorizontal: scale(12) },
  risk: { alignItems: 'flex-end', maxWidth: scale(80) },
});
