import type { TestReport } from '../../core/reports/records';
import { choosePreview, countSentence, daysToReport } from './previewRules';

const report: TestReport = { id: 1, customer: { name: 'Chi' }, time_until_report_issuance: 5 };

it.each([
  ['the start, also while it loads anew', [], [0, 0], true, 'start'],
  ['what is stored while it loads anew', [report], [1, 0], true, 'list'],
  ['the start, whatever the list holds', [report], [0, 0], false, 'start'],
  ['one report', [report], [1, 0], false, 'list'],
  ['one report and one sample', [report, report], [1, 1], false, 'list'],
  ['one sample', [report], [0, 1], false, 'sample'],
  ['two samples', [report, report], [0, 2], false, 'list'],
] as const)('shows %s', (_, reports, [available_reports, on_track_samples], isLoading, kind) => {
  const data = { reports: [...reports], count: { available_reports, on_track_samples } };
  expect(choosePreview(data, isLoading).kind).toBe(kind);
});

it('without counts the list tells whether there are reports, and nobody counts them', () => {
  const kinds = [[report], []].map((reports) => choosePreview({ reports }, false).kind);
  expect([...kinds, countSentence(undefined)]).toEqual(['list', 'start', undefined]);
  expect(choosePreview({ count: { on_track_samples: 0 } }, false).kind).toBe('unknown');
});

it('claims nothing about reports before the first answer', () => {
  expect([true, false].map((isLoading) => choosePreview({}, isLoading).kind)).toEqual(['loading', 'unknown']);
});

it.each([
  [0, 5, 7, 0],
  [3, 5, 7, 3],
  [null, 5, 7, 5],
  [undefined, 0, 7, 7],
  [undefined, undefined, null, null],
  [undefined, undefined, undefined, null],
  [-2, 5, 7, 0],
])('counts the days from %s, %s and %s: %s', (own, first, sample, days) => {
  const person = {
    time_until_report_issuance: own,
    test_reports: [{ id: 1, time_until_report_issuance: first }],
    gene_test: { time_until_report_issuance: sample },
  };
  expect(daysToReport(person)).toBe(days);
});

it.each([
  [1, 0, 'have_some_report'],
  [1, 1, 'have_some_report_and_gene_test'],
  [1, 2, 'have_some_report_and_gene_tests'],
  [0, 1, 'have_some_gene_test'],
  [0, 4, 'have_some_gene_tests'],
  [3, 0, 'have_some_reports'],
  [3, 1, 'have_some_reports_and_gene_test'],
  [3, 2, 'have_some_reports_and_gene_tests'],
])('names %i reports and %i samples', (available_reports, on_track_samples, key) => {
  expect(countSentence({ available_reports, on_track_samples })?.[0]).toBe(`homepage.${key}`);
});
