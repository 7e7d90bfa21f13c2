import type { TestedPerson } from '../../core/profiles/records';
import type { PreviewReports, TestReport } from '../../core/reports/records';
import { arrayFormat } from '../../foundation/formats/lists';
import { readNumber } from '../../foundation/formats/missing';
import type { TextKey, TextValues } from '../../foundation/texts/keys';

type Preview =
  | { kind: 'loading' | 'unknown' | 'start' | 'list' }
  /** The one sample under way of a user without reports. */
  | { kind: 'sample'; person: TestedPerson & Pick<TestReport, 'time_until_report_issuance'> };

export function choosePreview(data: PreviewReports, isLoading: boolean): Preview {
  const available = readNumber(data.count?.available_reports);
  const onTrack = readNumber(data.count?.on_track_samples);
  const [first] = arrayFormat(data.reports);
  const isCounted = available !== undefined && onTrack !== undefined;
  const isNone = isCounted ? available + onTrack === 0 : !first && !available && !onTrack;
  // Nobody is told that there are no reports before the service has said so
  if (isNone && !isCounted && !data.reports) return { kind: isLoading ? 'loading' : 'unknown' };
  if (isNone) return { kind: 'start' };
  if (onTrack !== 1 || available !== 0 || !first?.customer?.name) return { kind: 'list' };
  const { customer, time_until_report_issuance } = first;
  return { kind: 'sample', person: { ...customer, time_until_report_issuance } };
}

/** The days until the report; null when nobody can say. */
export function daysToReport({
  time_until_report_issuance: own,
  test_reports,
  gene_test,
}: TestedPerson & Pick<TestReport, 'time_until_report_issuance'>): number | null {
  if (own === 0) return 0;
  const sample = gene_test?.time_until_report_issuance;
  const days = own || test_reports?.[0]?.time_until_report_issuance || sample;
  // A passed date means: any moment now
  return typeof days === 'number' ? Math.max(days, 0) : null;
}

/** How many reports and samples the user has; nothing as long as nobody has counted them. */
export function countSentence(count: PreviewReports['count']): [TextKey, TextValues] | undefined {
  const reports = readNumber(count?.available_reports) ?? 0;
  const samples = readNumber(count?.on_track_samples) ?? 0;
  if (reports + samples === 0) return undefined;
  const both = { amount1: reports, amount2: samples };
  if (reports === 0) {
    return [samples === 1 ? 'homepage.have_some_gene_test' : 'homepage.have_some_gene_tests', { amount: samples }];
  }
  if (reports === 1) {
    if (samples === 0) return ['homepage.have_some_report', { amount: reports }];
    return [
      samples === 1 ? 'homepage.have_some_report_and_gene_test' : 'homepage.have_some_report_and_gene_tests',
      both,
    ];
  }
  if (samples === 0) return ['homepage.have_some_reports', { amount: reports }];
  return [
    samples === 1 ? 'homepage.have_some_reports_and_gene_test' : 'homepage.have_some_reports_and_gene_tests',
    both,
  ];
}
