import { StyleSheet, View } from 'react-native';
import PieChartV1 from '../../../components/charts/PieChartV1';
import Text from '../../../components/elements/Text';
import type { BranchRevenue } from '../../../core/advocate/records';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { LegendRow } from '../leadStages/RingWithLegend';
import ShareLabels from './ShareLabels';
import { wholeShares } from './wholeShares';

interface Props {
  branches: BranchRevenue[];
  totalRevenue?: number | null;
}

const EMPTY = { key: 1, value: 100, svg: { fill: Colors.disable as string }, arc: { cornerRadius: 0 }, name: '' };

/** Which branch below brought how much of the revenue. */
export default function BranchShares({ branches, totalRevenue }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { makeDataBranches } = useFormats();
  const slices = makeDataBranches(branches);
  const shares = wholeShares(slices.map(({ value }) => value));
  const isDivided = totalRevenue !== 0 && slices.length > 0;
  // A branch without any revenue yet has its name in the legend all the same
  const legend = slices.length > 0 ? slices : branches.map(({ branch }) => ({ ...EMPTY, name: branch?.name ?? '' }));

  return (
    <View style={styles.row}>
      <View style={styles.legend}>
        {legend.map(({ name, svg }, index) => (
          <LegendRow key={index} text={name} color={svg.fill} />
        ))}
        {legend.length === 0 && <Text style={[Fonts.text14Semi, Fonts.textDisable]}>{t('affiliate.no_branch')}</Text>}
      </View>
      <PieChartV1
        size={scale(170)}
        outerRadius="55%"
        innerRadius="40%"
        labelRadius="60%"
        label={
          slices.map(({ name }, index) => `${name}: ${shares[index]}%`).join(', ') ||
          legend.map(({ name }) => name).join(', ') ||
          t('affiliate.no_branch')
        }
        data={isDivided ? slices : [EMPTY]}
        centerComponent={
          <Text style={[Fonts.text10Semi, Fonts.textCenter, styles.center]}>{t('affiliate.total_revenue')}</Text>
        }
        style={styles.pie}
      >
        {isDivided && <ShareLabels />}
      </PieChartV1>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  legend: { flex: 1 },
  // The ring fills half of its box
  pie: { marginVertical: -scale(20), marginRight: -scale(24), marginLeft: -scale(16) },
  center: { maxWidth: scale(60) },
});
