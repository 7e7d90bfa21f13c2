import type { Point, RiskCurve, TestItem, TestReport } from '../../../core/reports/records';
import { riskScore } from '../../../core/reports/risks';
import { TOP_SCORE } from '../../../core/reports/scores';
import { knownValue } from '../../../core/reports/values';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { curvePath, endOf, heightAt } from './curvePath';

/** The looks of the one chart. Several may be set together; none of them is the bell of a result. */
export interface ChartLook {
  /** The curve of a risk: a low score is good. */
  isRiskScore?: boolean;
  /** Small, in the card of a trait. */
  isTrait?: boolean;
  isTraitDetail?: boolean;
  /** Smaller still, in the card of a report. */
  isReportCard?: boolean;
  isCancer?: boolean;
  /** Of a stroke, with its bands of risk. */
  isTVaso?: boolean;
}

/** A result with its curve, or a report on a risk. */
type Scored = Pick<TestItem, 'bell_curve_data' | 'higher_is_better'> & Partial<TestReport>;

export interface ChartSource extends ChartLook {
  item?: Scored;
  /** The curve of a stroke itself. */
  dataChart?: RiskCurve | null;
  /** The product code. */
  testReportsID?: number;
  widthChart: number;
  heightChart: number;
}

export interface ChartModel {
  width: number;
  height: number;
  /** Missing: locked or not known, so that nothing is marked. */
  score?: number;
  /** Where the score stands on the curve. */
  point?: { x: number; y: number };
  /** 1: a high score is good, -1: a low one, anything else: neither. */
  direction: number;
  /** From the left end to the right one. */
  palette: readonly string[];
  /** From 0; each stands for an equal share of the height. */
  ticks: readonly number[];
  path: string;
  /** Where the curve is highest, from the top. */
  peak: number;
}

const diabetes: readonly (number | undefined)[] = [Values.T_DIABETES, Values.T_K_DIABETES];

const cancerPalette = ['#69bf58', '#ed3d51'];
const smallPalette = ['#69bf58', '#5086f2', '#fc1553'];
const bellPalette = ['#9DC333', '#0CA05C', '#1577BE', '#294798', '#A61768', '#E62958'];
const neutralPalette = ['#B03092', '#C66D80', '#FAD50A'];

function paletteOf(direction: number, { isCancer, isTrait, isTraitDetail }: ChartLook): readonly string[] {
  if (isCancer) return cancerPalette;
  if (direction !== 1 && direction !== -1) return neutralPalette;
  const palette = isTrait || isTraitDetail ? smallPalette : bellPalette;
  return direction === -1 ? palette : [...palette].reverse();
}

function ticksOf({ isCancer, isRiskScore, testReportsID }: ChartSource, highest: number): number[] {
  const isDiabetes = diabetes.includes(testReportsID);
  const usual = isCancer ? 3 : isDiabetes ? 5 : isRiskScore ? 2 : 2.5;
  const count = isDiabetes && !isCancer ? 4 : 6;
  // Some curves climb higher than the axis usually reaches
  const step = usual * 2 ** Math.max(Math.ceil(Math.log2(highest / (usual * count))), 0);
  return Array.from({ length: count }, (_, index) => index * step);
}

function curveOf({ item, dataChart, isTVaso, isRiskScore }: ChartSource): { series?: Point[]; score?: number } {
  if (isTVaso) return { series: dataChart?.DATA_SERIES, score: knownValue(dataChart?.RISK_SCORE, TOP_SCORE) };
  if (isRiskScore && item) {
    return { series: item.rsc_chart_data?.DATA_SERIES, score: knownValue(riskScore({ id: 0, ...item })) };
  }
  const { DATA_SERIES: series, DATA_POINT: score } = item?.bell_curve_data ?? {};
  return { series, score: knownValue(score, TOP_SCORE) };
}

/** All that the chart needs to be drawn, or nothing without a curve. */
export function chartModel(source: ChartSource): ChartModel | undefined {
  const { widthChart: width, heightChart: height } = source;
  const { series, score } = curveOf(source);
  const known = arrayFormat(series).filter(([x, y]) => x !== undefined && y !== undefined);
  const [first] = known;
  if (!first) return undefined;
  const points: Point[] = first[0] === 0 ? known : [[0, 0], ...known];

  const most = Math.max(...points.map(([, y]) => y));
  // These come as shares of 1
  const stretch = source.testReportsID === Values.T_AUTISM && most <= 1 ? 10 : 1;
  const ticks = ticksOf(source, most * stretch);
  const [, step = 1] = ticks;
  const peak = (height * stretch * most) / (step * ticks.length);
  const path = curvePath(points, { width, height, peak });

  const direction = source.isRiskScore || source.isTVaso ? -1 : (source.item?.higher_is_better ?? 0);
  const x = (width * (score ?? 0)) / TOP_SCORE;
  return {
    width,
    height,
    score,
    point: score === undefined ? undefined : { x, y: heightAt(path, x) ?? endOf(path) },
    direction,
    palette: paletteOf(direction, source),
    ticks,
    path,
    peak: height - peak,
  };
}
