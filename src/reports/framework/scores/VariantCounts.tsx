/*
 * Lays three counts of variants in one row over the top of a chart, each as a coloured number with
 * its word. A table ties each count to its colour and its two texts, and the component walks
 * through that table, so a further count needs only a further entry. The row is placed absolutely
 * and lets touches through to what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestItem } from '../../../core/reports/records';
import { countText } from '../../../core/reports/values';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * Only these fields are needed, so a whole TestItem can be handed over as well.
 */
type Counts = Pick<TestItem, 'beneficial_variants_count' | 'harmful_variants_count' | 'risk_variants_count'>;

/**
 * The order here is the order from left to right. The singular is taken for exactly 1; 0 and a
 * missing count get the plural.
 */
const columns: readonly [count: keyof Counts, colour: string, one: TextKey, many: TextKey][] = [
  [
    'beneficial_variants_count',
    Colors.eucalyptus,
    'test_report.beneficial_nvariant',
    'test_report.beneficial_nvariants',
  ],
  ['harmful_variants_count', '#f77e0b', 'test_report.harmful_nvariant', 'test_report.harmful_nvariants'],
  ['risk_variants_count', '#ff2700', 'test_report.risk_nvariant', 'test_report.risk_nvariants'],
];

/** The variants behind a result, at the top of its curve. */
export default function VariantCounts({ item, width }: { item: Counts; width: number }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={[styles.row, { width }]} pointerEvents="none">
      {columns.map(([name, color, one, many]) => (
        <View key={name} style={styles.column}>
          <Text style={[Fonts.text22, { color }]}>{countText(item[name])}</Text>
          <Text style={[Fonts.text10, Fonts.textDavyGrey]}>{t(item[name] === 1 ? one : many)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The columns share equally what the left padding leaves of the given width.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', top: 4, left: 0, flexDirection: 'row', paddingLeft: scale(28) },
  column: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
