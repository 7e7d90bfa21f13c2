import { isUnderWay } from '../../../core/reports/issue';
import type { TestReport, TestSection } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';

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
  const others = arrayFormat(reports).filter(({ service }) => service?.score_mapper_id !== own);
  const found = others.filter(
    ({ service }) => wanted !== undefined && service?.section_score_mapper_ids?.includes(wanted),
  );
  const areTold = wanted !== undefined && others.every(({ service }) => service?.section_score_mapper_ids);
  if (!found.length && areTold) return 'locked';
  if (found.length && found.every(isUnderWay)) return 'waiting';
  // Issued by itself it may still be no part of this bundle
  return sectionOf(bundle, entry) ? 'open' : 'unknown';
}
