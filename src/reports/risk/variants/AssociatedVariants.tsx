import { View } from 'react-native';
import SectionTitle from '../../../components/titles/SectionTitle';
import { variantLine } from '../../../core/reports/findings';
import type { TestReport } from '../../../core/reports/records';
import { knownValue, LOCKED_TEXT } from '../../../core/reports/values';
import { variantsOf } from '../../../core/reports/variants';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { useVariantList } from './useVariantList';
import VariantCount from './VariantCount';
import VariantList from './VariantList';

const kinds = ['pathogenic', 'harmful', 'protective'] as const;

/** How many variants of each kind a breast cancer report tells of. */
export default function AssociatedVariants({ dataReport: report }: { dataReport: TestReport }) {
  const { t } = useTexts();
  const list = useVariantList();
  const hasLikely = Boolean(knownValue(report.rsc_likely_pathogenic_variants_count));
  const palette = {
    pathogenic: hasLikely ? Colors.pathogenicColor : Colors.gray20,
    harmful: Colors.gray20,
    protective: Colors.gray20,
  };

  return (
    <View>
      <SectionTitle place="report" title={t('breast.associated_variants').toUpperCase()} />
      {kinds.map((kind, index) => {
        const line = variantLine(kind, report, palette);
        const canOpen = line.shown !== LOCKED_TEXT && variantsOf(kind, report.rsc_detail_items).length > 0;
        return (
          <VariantCount
            key={kind}
            line={line}
            hasLine={index > 0}
            onPress={canOpen ? () => list.open({ title: t(line.key, { value: line.shown }), group: kind }) : undefined}
            testID={`count-${kind}`}
          />
        );
      })}
      <VariantList
        list={list}
        items={report.rsc_detail_items}
        product={report.service?.score_mapper_id}
        person={report.customer?.name}
      />
    </View>
  );
}
