import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import type { Id } from '../../../foundation/id';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { ChartModel } from './chartModel';
import EndLabels from './EndLabels';

const usual: readonly [TextKey, TextKey] = ['test_report.lower', 'test_report.higher'];
const ends: Partial<Record<Id, readonly [left: TextKey, right: TextKey]>> = {
  Extraversion: ['test_report.lowerExtraversion', 'test_report.higherExtraversion'],
  Risk: ['test_report.low_risk_taker', 'test_report.high_risk_taker'],
  Sweet: ['test_report.not_crave_for_sweet', 'test_report.crave_for_sweet'],
  Bitter: ['test_report.not_sensitive_to_bitterness', 'test_report.sensitive_to_bitterness'],
  WLD: ['test_report.not_responsive', 'test_report.responsive'],
  Chronotype: ['test_report.lowerChronotype', 'test_report.higherChronotype'],
};

interface Props {
  model: ChartModel;
  /** The code of the result. */
  code?: Id;
  inset?: number;
}

/** What the lines behind a bell curve mean. */
export default function BellGrid({ model, code = '', inset }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { height, ticks } = model;
  const [left, right] = ends[code] ?? usual;
  return (
    <>
      {ticks.map(
        (tick, index) =>
          index > 0 && (
            <Text
              key={tick}
              style={[Fonts.text10, Fonts.textDimGray, styles.tick, { bottom: (index * height) / ticks.length + 2 }]}
            >
              {tick}%
            </Text>
          ),
      )}
      <EndLabels model={model} left={t(left)} right={t(right)} inset={inset} hasArrows />
    </>
  );
}

const styles = StyleSheet.create({
  tick: { position: 'absolute', left: 2 },
});
