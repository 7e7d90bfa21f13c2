import { View } from 'react-native';
import type { TestItem, TestReport } from '../../../core/reports/records';
import { type ChartSource, chartModel } from './chartModel';
import LineChartRaw, { type LineChartRawProps } from './LineChartRaw';
import VariantCounts from './VariantCounts';

interface Props
  extends ChartSource,
    Pick<LineChartRawProps, 'gender' | 'bellChart' | 'hideXAxisTitle' | 'riskLevels' | 'inset'> {
  item?: TestItem & Partial<TestReport>;
  /** Of a stroke, whose curve comes without its report. */
  name?: string;
  /** The score is locked, whatever the record says. */
  hideCursor?: boolean;
}

/**
 * A score from 0 to 10 on the curve of all people's scores: of a result, a trait or a report on a risk. Nothing without
 * a curve, and no mark without a score. What stands below it hangs out of its box: 30, with a title 72.
 */
export default function LineChartItem(props: Props) {
  const { item, hideCursor, widthChart, heightChart, dataChart, ...others } = props;
  const found = chartModel(props);
  if (!found) return null;
  const model = hideCursor ? { ...found, score: undefined, point: undefined } : found;
  const { isRiskScore, isTrait, isTraitDetail, isCancer, isTVaso } = props;
  const isBell = !isRiskScore && !isTrait && !isTraitDetail && !isCancer && !isTVaso;
  const name = props.name ?? item?.category?.name ?? item?.service?.name;
  const report = isCancer && item ? { ...item, id: item.id ?? '' } : undefined;

  return (
    <View>
      <LineChartRaw
        {...others}
        name={isTrait ? undefined : name}
        model={model}
        code={item?.category?.score_mapper_id}
        report={report}
      />
      {isBell && item && model.score !== undefined && <VariantCounts item={item} width={model.width} />}
    </View>
  );
}
