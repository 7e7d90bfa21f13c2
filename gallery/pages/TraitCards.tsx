import { View } from 'react-native';
import type { Point, Trait } from '../../src/core/reports/records';
import { traitsType } from '../../src/foundation/constants/reports';
import ColumnChartItem from '../../src/reports/profile/traitCards/ColumnChartItem';
import GroupGenericCategoryItem from '../../src/reports/profile/traitCards/GroupGeneticCategoryItem';
import HighlightedDiscoveriesItem from '../../src/reports/profile/traitCards/HighlightedDiscoveriesItem';
import ProcessChartItem from '../../src/reports/profile/traitCards/ProcessChartItem';
import TraitItemComponent from '../../src/reports/profile/traitCards/TraitItemComponent';
import { State, States } from '../States';

const series: Point[] = Array.from({ length: 41 }, (_, step) => [
  step / 4,
  10.8 * Math.exp(-((step / 4 - 5) ** 2) / 7),
]);
const customer = { gender: 2 };

const trait = (trait_type: number, more: Trait = {}): Trait => ({
  id: trait_type,
  category: {
    name: 'Khả năng thích ứng với chế độ ăn ít tinh bột',
    trait_type,
    no_of_gene_analyzed: 12,
    left_text: 'Hướng nội',
    right_text: 'Hướng ngoại',
    cancer_average_person_risk_female: 13.33,
  },
  ...more,
});
const scored = (score?: number) => ({
  result_score: score,
  higher_is_better: 1,
  bell_curve_data: { DATA_SERIES: series, DATA_POINT: score },
});
const risk = (RISK_SCORE?: number) => ({
  name: 'Đột quỵ',
  test_report: { id: 1, rsc_chart_data: { DATA_SERIES: series, RISK_SCORE } },
});
const { GENERIC, PERSONALITY, CANCER, ASIAN_FLUSH } = traitsType;

export default function TraitCardsPage() {
  return (
    <States>
      <State name="Scores: good, missing, locked, to unlock">
        <TraitItemComponent trait={trait(GENERIC, scored(7.2))} customer={customer} />
        <TraitItemComponent trait={trait(GENERIC, scored())} customer={customer} />
        <TraitItemComponent trait={trait(GENERIC, scored(7.2))} customer={customer} isLock />
        <TraitItemComponent trait={trait(GENERIC, { no_of_risk_variants: 2 })} customer={customer} isUnlock />
      </State>
      <State name="Between two ends">
        <TraitItemComponent trait={trait(PERSONALITY, { result_score: 6.4 })} customer={customer} />
        <View style={{ width: 76 }}>
          <ProcessChartItem percent={64} txtLeft="Extraversion" />
        </View>
      </State>
      <State name="Cancer: found, none; Asian flush">
        <TraitItemComponent
          trait={trait(CANCER, { variant_count: { PL: 1, H: 2, PR: 0, VUS: 3 } })}
          customer={customer}
        />
        <TraitItemComponent trait={trait(CANCER, { variant_count: { PL: 0, H: 0, PR: 1 } })} customer={customer} />
        <TraitItemComponent
          trait={trait(ASIAN_FLUSH, { asian_flush_status: 1, asian_flush_text: 'Hay đỏ mặt khi uống rượu bia' })}
          customer={customer}
        />
      </State>
      <State name="Risks: high, unknown, without a report">
        <TraitItemComponent category trait={trait(5, risk(7.4))} customer={customer} />
        <TraitItemComponent category trait={trait(5, risk())} customer={customer} />
        <TraitItemComponent category trait={trait(5, { name: 'Tiểu đường' })} customer={customer} />
      </State>
      <State name="Discoveries">
        {[1, -1, -3, 0].map((status) => (
          <HighlightedDiscoveriesItem
            key={status}
            data={{ status, result: 'Cơ bắp cần nghỉ lâu hơn sau khi tập nặng', trait_name: 'Phục hồi' }}
          />
        ))}
      </State>
      <State name="A share, standing and lying">
        <View style={{ flexDirection: 'row', gap: 20 }}>
          <ColumnChartItem percent={40} chartColor="#5086F2" bgColor="#5086F2" />
          <View style={{ flex: 1 }}>
            <ColumnChartItem horizontal percent={12} chartColor="#5086F2" bgColor="#5086F2" />
          </View>
        </View>
      </State>
      <State name="A part of the genetic profile">
        <GroupGenericCategoryItem
          item={{
            name: 'Cơ thể và dinh dưỡng',
            categories: ['Vitamins and minerals', 'Khả năng thích ứng với chế độ ăn', 'Sleep'].map((name, id) => ({
              id,
              name,
              traits: [trait(GENERIC, scored(7.2)), trait(GENERIC, scored(3))],
            })),
            rsc_traits: [trait(5, risk(7.4))],
            customer: { id: 1, ...customer },
          }}
        />
      </State>
    </States>
  );
}
