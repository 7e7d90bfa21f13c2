import { ReportClass, Values } from '../../foundation/constants/reports';
import type { TestReport } from './records';

const riskScoreTemplates: Partial<Record<number, string>> = {
  [Values.T_AUTISM]: 'T_AUTISM_REPORT',
  [Values.T_COVI]: 'T_IMMUNITY_REPORT',
  [Values.T_ADHD]: 'T_ADHD_REPORT',
  [Values.T_VASO]: 'T_VASO_REPORT',
  [Values.T_K_VASO]: 'T_VASO_REPORT',
  [Values.T_ALLERGY]: 'T_ALLERGY_REPORT',
  [Values.T_K_ALLERGY]: 'T_ALLERGY_REPORT',
  [Values.T_DIABETES]: 'T_DIABETES_REPORT',
  [Values.T_K_DIABETES]: 'T_DIABETES_REPORT',
};

const cancerTemplates: Partial<Record<number, string>> = {
  [Values.T_GASTRO]: 'T_GASTRO_REPORT',
  [Values.T_MAMMO]: 'T_MAMMO_REPORT',
};

const productOf = ({ service }: TestReport) => service?.score_mapper_id ?? 0;

/** Which risk a report tells of. Beside its sections a combined one tells that of a stroke. */
export const riskProduct = (report: TestReport): number =>
  report.service?.type === ReportClass.MIX_GENERIC_RISKCORE ? Values.T_VASO : productOf(report);

/* The texts that belong to a report, as `useReport` asks for them; empty when there are none. */

export const riskScoreTemplate = (report: TestReport): string => riskScoreTemplates[riskProduct(report)] ?? '';

export const cancerTemplate = (report: TestReport): string => cancerTemplates[productOf(report)] ?? '';

/** Named by the first of its sections that sums up a profile. */
export function profileTemplate({ test_sections: sections = [] }: TestReport): string {
  const summed = sections.find(({ test_overview_details: details }) => details?.length);
  return String(summed?.test_overview_details?.[0]?.category?.score_mapper_id ?? '');
}

export type RiskScoreKind = 'immunity' | 'allergy' | 'diabetes' | 'plain';

const kinds: Partial<Record<string, RiskScoreKind>> = {
  T_IMMUNITY_REPORT: 'immunity',
  T_ALLERGY_REPORT: 'allergy',
  T_DIABETES_REPORT: 'diabetes',
};

/** Products with the same texts are told in the same way. */
export const riskScoreKind = (report: TestReport): RiskScoreKind => kinds[riskScoreTemplate(report)] ?? 'plain';
