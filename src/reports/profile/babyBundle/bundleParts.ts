import { isUnderWay } from '../../../core/reports/issue';
import type { TestReport, TestSection } from '../../../core/reports/records';

/** A part of a bundle, as its template names it. */
export interface BundleEntry {
  service?: {
    name?: string;
    /** The code of its section in the bundle. */
    score_mapper_id?: number;
    /** The product that it stands for. */
    report_score_mapper_id?: number;
  };
}

/** `unknown`: the list of reports isn't there, or doesn't tell. */
export type PartState = 'open' | 'waiting' | 'locked' | 'unknown';

export const sectionOf = ({ test_sections: sections }: TestReport, { service }: BundleEntry): TestSection | undefined =>
  sections?.find(({ category }) => service !== undefined && category?.score_mapper_id === service.score_mapper_id);

/** What the person's other reports say of a part. Of two for the same part the issued one counts. */
export function partState(bundle: TestReport, entry: BundleEntry, reports: TestReport[] | undefined): PartState {
  if (!reports) return 'unknown';
  const own = bundle.service?.score_mapper_id;
  const wanted = entry.service?.report_score_mapper_id;
  const isOwn = ({ service }: TestReport) => service?.score_mapper_id === own;
  const others = reports.filter((report) => !isOwn(report));
  const found = others.filter(
    ({ service }) => wanted !== undefined && service?.section_score_mapper_ids?.includes(wanted),
  );
  if (found.length && found.every(isUnderWay)) return 'waiting';
  if (sectionOf(bundle, entry)) return 'open';
  // A whole list has the bundle itself, and tells of what the others consist
  const isWhole =
    wanted !== undefined &&
    reports.some(isOwn) &&
    others.every(({ service }) => service?.section_score_mapper_ids !== undefined);
  return isWhole && !found.length ? 'locked' : 'unknown';
}
