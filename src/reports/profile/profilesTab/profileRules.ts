import type { TestedPerson, TrackingProfile } from '../../../core/profiles/records';
import { isIssued, issueOf, isUnderWay } from '../../../core/reports/issue';
import type { TestReport } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { removeAccents } from '../../../foundation/formats/words';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import type { useTexts } from '../../../foundation/texts/useTexts';

type Texts = Pick<ReturnType<typeof useTexts>, 't'>;

const newFirst = (reports: readonly TestReport[]): TestReport[] => [
  ...reports.filter((report) => report.is_new),
  ...reports.filter((report) => !report.is_new),
];

/** By name, each with what can be read first, and new reports before older ones. */
export const sortProfile = (persons: readonly TrackingProfile[]): TrackingProfile[] =>
  [...persons]
    .sort((one, other) => (one.name ?? '').localeCompare(other.name ?? ''))
    .map((person) => {
      const reports = person.test_reports ?? [];
      const openable = reports.filter((report) => !isUnderWay(report));
      return { ...person, test_reports: [...newFirst(openable), ...newFirst(reports.filter(isUnderWay))] };
    });

/** By the code of the kit, which staff know; accents, case and blanks around it don't matter. */
export const withKit = (persons: readonly TrackingProfile[], typed: string): TrackingProfile[] =>
  typed ? persons.filter(({ tessaron_id }) => removeAccents(tessaron_id ?? '').includes(removeAccents(typed))) : [];

/** How many reports can be read; nothing as long as that isn't known of each. */
export const issuedCount = (reports: readonly TestReport[]): number | undefined =>
  reports.every((report) => issueOf(report) !== 'unknown') ? reports.filter(isIssued).length : undefined;

/** Which tests are under way; nothing without any. */
export function getTxtOnTrack(reports: readonly TestReport[] = [], { t }: Texts): string {
  const [first = '', second = ''] = reports.map(({ service }) => service?.name ?? '');
  const { length } = reports;
  if (!length) return '';
  if (length === 1) return t('genetic_profiles.is_on_track', { name: first });
  const others = length === 2 ? t('and') + second : t('genetic_profiles.other_reports', { value: length - 1 });
  return t('genetic_profiles.are_on_track', { name: first + others });
}

/** The laboratory's way has so many steps in this sentence, whatever the sample's own. */
const STEPS = 9;

/** Where a sample is, as rich text. */
export function stepLine({ gene_test }: TestedPerson, { t }: Texts): string {
  const { current_step: step, name } = gene_test?.current_external_state ?? {};
  if (step === undefined || !name) return '';
  return t('genetic_profiles.step_tracking', { step: `${step}/${STEPS}`, title: escapeHtml(name) });
}

/** Days until a report; a passed date means: any moment now. Nothing when nobody can say. */
export const daysUntil = (days: number | null | undefined): number | undefined =>
  typeof days === 'number' ? Math.max(days, 0) : undefined;

/** "Top N%" of all people: whole per cent, and nobody is better than all of them. */
export function topShare(value: number | null | undefined): number | undefined {
  const share = knownValue(value, 100);
  return share === undefined ? undefined : Math.max(Math.round(share), 1);
}
