import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '../../../components/shadow/svgShapes';
import { useSvgId } from '../../../components/shadow/useSvgId';
import type { TestReport } from '../../../core/reports/records';
import type { RiskLevel } from '../../../core/reports/risks';
import type { Id } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import BellGrid from './BellGrid';
import CancerMarker, { personalRisk } from './CancerMarker';
import CardAxes from './CardAxes';
import ChartCursor from './ChartCursor';
import type { ChartLook, ChartModel } from './chartModel';
import RiskGrid from './RiskGrid';
import StrokeChart from './StrokeChart';

export interface LineChartRawProps extends ChartLook {
  model: ChartModel;
  /** The code of the result, which names the ends of the scale. */
  code?: Id;
  testReportsID?: number;
  /** 1 male, 2 female. */
  gender?: number;
  /** On the card of a report: the curve is a bell, not one that only climbs. */
  bellChart?: boolean;
  hideXAxisTitle?: boolean;
  riskLevels?: readonly RiskLevel[];
  /** Of a cancer. */
  report?: TestReport;
  /** Whose score it is: of a result or a report. Cards say it beside the curve. */
  name?: string;
  /** Of the words at the ends of the scale, from the sides. */
  inset?: number;
}

const STROKE = 2.4;

/** Lines behind the curve: a net for a bell, dashes for a risk, none on cards. */
function Lines({ model, hasNet }: { model: ChartModel; hasNet: boolean }) {
  const { width, height, ticks } = model;
  const rows = ticks.map((_, index) => `M0 ${height - (index * height) / ticks.length}H${width}`).join('');
  if (!hasNet) return <Path d={rows} stroke="#d1d1d1" strokeWidth={1} strokeDasharray="2 2" />;
  const columns = [1, 2, 3, 4].map((column) => `M${(column * width) / 5} 0V${height}`).join('');
  return <Path d={rows + columns} stroke="#ccc" strokeWidth={0.5} />;
}

/** Draws what `LineChartItem` has worked out: the curve on its ground, and the person's own score on the curve. */
export default function LineChartRaw({ model, ...props }: LineChartRawProps) {
  const { isRiskScore, isTrait, isTraitDetail, isReportCard, isCancer, isTVaso, testReportsID } = props;
  const { width, height, path, palette, score } = model;
  const isBell = !isRiskScore && !isTrait && !isTraitDetail && !isCancer && !isTVaso;
  const hasLines = !isTrait;
  const colours = useSvgId();
  const { t } = useTexts();
  const risk = isCancer && props.report && personalRisk(model, props.report, testReportsID, t);
  const spoken = risk
    ? [risk.you, `${risk.caption} ${risk.estimate}`, risk.level].filter(Boolean).join(', ')
    : [props.name, `${score}/10`].filter(Boolean).join(', ');
  const area = `${colours}Area`;
  const stops = (opacity: number) =>
    palette.map((colour, index) => (
      <Stop
        key={colour}
        offset={isCancer ? '50%' : `${(100 * index) / (palette.length - 1)}%`}
        stopColor={colour}
        stopOpacity={opacity}
      />
    ));

  return (
    <View
      style={{ width, height }}
      {...(score === undefined ? { 'aria-hidden': true } : { accessible: true, role: 'img', 'aria-label': spoken })}
      testID="score-chart"
    >
      {isReportCard && <CardAxes width={width} height={height} />}
      {isTVaso ? (
        <StrokeChart model={model} riskLevels={props.riskLevels} />
      ) : (
        <>
          <Svg width={width} height={height} style={styles.drawing}>
            <Defs>
              <LinearGradient id={colours} x1="0" y1="0" x2="1" y2="1">
                {stops(1)}
              </LinearGradient>
              <LinearGradient id={area} x1="0" y1="0" x2="1" y2={isCancer ? '0' : '1'}>
                {stops(0.2)}
              </LinearGradient>
            </Defs>
            {hasLines && <Lines model={model} hasNet={isBell} />}
            {isBell && <Path d={`${path}L${width},${height}L1,${height}Z`} fill={`url(#${area})`} />}
            {isCancer ? (
              <Path d={path} fill={`url(#${area})`} />
            ) : (
              <Path d={path} stroke={`url(#${colours})`} strokeWidth={STROKE} fill="none" />
            )}
          </Svg>
          {isBell && <BellGrid model={model} code={props.code} inset={props.inset} />}
          {!isBell && hasLines && (
            <RiskGrid model={model} product={testReportsID} isCancer={isCancer} hideXAxisTitle={props.hideXAxisTitle} />
          )}
          {isCancer ? (
            props.report && <CancerMarker model={model} report={props.report} product={testReportsID} />
          ) : (
            <ChartCursor
              model={model}
              gender={props.gender}
              bellChart={props.bellChart}
              isRiskScore={isRiskScore}
              isTrait={isTrait}
              isTraitDetail={isTraitDetail}
              isReportCard={isReportCard}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: 0, overflow: 'visible', backgroundColor: Colors.transparent },
});
