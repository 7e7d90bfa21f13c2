import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { ReportVariant } from '../../../core/reports/records';
import { impactKey } from '../../../core/reports/variants';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  variant: ReportVariant;
  /** What kind it is of, in a word. */
  result?: string;
}

/** What is known of a variant, line by line; what is missing goes with its name. */
export default function VariantFacts({ variant, result }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const impact = impactKey(variant.effect);
  const facts = [
    { name: t('nestling.gene_name'), value: variant.gene?.code },
    { name: t('test_report.location'), value: variant.gene?.location },
    { name: t('test_report.value'), value: variant.variant_value },
    { name: t('test_report.result'), value: result },
    { name: t('test_report.level_impact'), value: impact && t(impact) },
  ];
  return facts.map(
    ({ name, value }) =>
      value && (
        <View key={name} style={styles.row}>
          <Text style={[Fonts.text14, Fonts.textDimGray]}>{name}</Text>
          <Text style={[Fonts.text16, Fonts.textRight, styles.value]}>{value}</Text>
        </View>
      ),
  );
}

/** The place of a variant in its list. */
export function Place({ number, colour }: { number: number; colour: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={[styles.place, { backgroundColor: colour }]}>
      <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{number}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scale(10) },
  value: { flex: 1, marginLeft: scale(12) },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(20),
    height: scale(20),
    borderRadius: scale(4),
    backgroundColor: Colors.darkGray,
  },
});
