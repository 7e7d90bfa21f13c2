import type { EnvironmentalFactor, EnvironmentalRisk, RiskFactor } from '../../../core/reports/records';
import { sameId } from '../../../foundation/id';
import type { TextKey } from '../../../foundation/texts/keys';

interface Level {
  text: TextKey;
  color: string;
  textColor: string;
}

const white = '#ffffff';
const notAvailable: Level = { text: 'canner_report.level_not_available', color: '#a9b6d3', textColor: white };
const levels: Partial<Record<number, Level>> = {
  1: { text: 'canner_report.level_normal', color: '#69bf58', textColor: white },
  2: { text: 'canner_report.level_slightly_higher', color: '#f6b028', textColor: '#694b11' },
  3: { text: 'canner_report.level_high', color: '#ff9330', textColor: white },
  4: { text: 'canner_report.level_very_high', color: '#e4583a', textColor: white },
  5: { text: 'canner_report.level_extremely_high', color: '#940000', textColor: white },
};

/** A level of 0 to 5 in words and colours. */
export const environmentalLevel = (level: number | undefined): Level => levels[level ?? 0] ?? notAvailable;

interface FactorSlice<Factor> {
  /** Per cent: all slices are equal. */
  value: number;
  /** The factor with the person's result laid over it. */
  environmental: Factor & EnvironmentalFactor;
  /** The person has no result for it. */
  disable: boolean;
  fill: string;
}

/** The ring of factors, in the template's order. */
export const factorSlices = <Factor extends RiskFactor>(
  risk: EnvironmentalRisk | undefined,
  factors: readonly Factor[] = [],
): FactorSlice<Factor>[] =>
  factors.map((factor) => {
    const found = risk?.rsc_environmental_risk_detail_items?.find(({ type_id }) =>
      sameId(type_id, factor.TYPE_ID ?? factor.ID),
    );
    return {
      value: 100 / factors.length,
      environmental: { ...factor, ...found },
      disable: !found,
      fill: found ? '#d8e6ff' : '#f1f6fe',
    };
  });
