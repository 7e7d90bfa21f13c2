import { StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import SectionTitle from '../../../components/titles/SectionTitle';
import { variantLine } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { LOCKED_TEXT } from '../../../core/reports/values';
import { variantsOf } from '../../../core/reports/variants';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import type { VariantChoice } from '../variants/useVariantList';
import VariantCount from '../variants/VariantCount';

interface Props {
  report: TestReport;
  title: string;
  /** Its variants are said to raise a risk, those of other reports to be harmful. */
  isImmunity: boolean;
  hasUncertain: boolean;
  openVariants: (choice: VariantChoice) => void;
}

const palette = {
  pathogenic: Colors.pathogenicColor,
  harmful: Colors.riskColor,
  increased: Colors.riskColor,
  protective: Colors.greenApple,
  uncertain: Colors.gray20,
};

/** How many variants of each kind a report on a risk tells of. */
export default function VariantCounts({ report, title, isImmunity, hasUncertain, openVariants }: Props) {
  const { t } = useTexts();
  const groups = ['pathogenic', 'harmful', 'protective', 'uncertain'] as const;
  return (
    <View>
      <SectionTitle place="report" title={title} />
      <Card style={styles.card}>
        {groups.slice(0, hasUncertain ? 4 : 3).map((group, index) => {
          const line = variantLine(group === 'harmful' && isImmunity ? 'increased' : group, report, palette);
          const canOpen = line.shown !== LOCKED_TEXT && variantsOf(group, report.rsc_detail_items).length > 0;
          return (
            <VariantCount
              key={group}
              line={line}
              hasLine={index > 0}
              onPress={canOpen ? () => openVariants({ title: t(line.key, { value: line.shown }), group }) : undefined}
              testID={`count-${group}`}
            />
          );
        })}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 0, paddingVertical: scale(4) } });
