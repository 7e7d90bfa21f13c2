import { pathogenicCount, strongest, type VariantKinds } from '../../../core/reports/findings';
import type { UnlockableReport } from '../../../core/reports/records';
import type { TextKey } from '../../../foundation/texts/keys';
import { Colors } from '../../../foundation/theme/Colors';

const lines: Record<keyof VariantKinds, { key: TextKey; colour: string }> = {
  pathogenic: { key: 'genetic_report.risk_variants_were_found', colour: Colors.pathogenicColor },
  harmful: { key: 'genetic_report.harmful_variants_were_found', colour: Colors.riskColor },
  protective: { key: 'genetic_report.beneficial_variants_were_found', colour: Colors.textBlack },
};

/** Reports that are told trait by trait count in their own members; 0 there may mean the other ones. */
const countOf = (own: number | undefined, other: number | null | undefined) => own || (other ?? own);

/** What counts most of what a report would tell. */
export function strongestFinding(report: UnlockableReport) {
  const counts: VariantKinds = {
    pathogenic: countOf(report.no_of_risk, pathogenicCount(report)),
    harmful: countOf(report.no_of_harmful, report.rsc_increased_risk_variants_count),
    protective: countOf(report.no_of_beneficial, report.rsc_protective_variants_count),
  };
  const kind = strongest(counts);
  return kind && { ...lines[kind], number: counts[kind] };
}
