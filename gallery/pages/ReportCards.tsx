/*
 * Shows report cards before and after the result is issued, then a long row of them. Builders make
 * just the part of a report that a case is about, and record() wraps it with the id, customer and
 * service that the cases share. The waiting reports are drawn twice, as cards and as tracking
 * rows.
 */
import CardRow from '../../src/components/lists/CardRow';
import type { Point, TestReport } from '../../src/core/reports/records';
import { percentOfWidth } from '../../src/foundation/theme/sizes';
import ReportCard from '../../src/reports/profile/cards/ReportCard';
import TrackingCard from '../../src/reports/profile/cards/TrackingCard';
import { State, States } from '../States';

const LONG = 'Nguy cơ di truyền đối với đột quỵ và bệnh tim mạch';
const customer = { name: 'Nguyễn Thị Hồng Phượng' };
/**
 * Gives 41 points from x = 0 to x = 10 in quarter steps. The curve peaks at 10 where x is 5 and
 * has fallen to about 3.7 at x = 7.
 */
const series: Point[] = Array.from({ length: 41 }, (_, step) => [step / 4, 10 * Math.exp(-((step / 4 - 5) ** 2) / 4)]);

const scored = (DATA_POINT: number | null, higher_is_better: number) => ({
  traits: [
    {
      category: { name: 'Chuyển hóa chất béo' },
      genetic_standing: { TITLE: 'Cao hơn 74% mọi người' },
      bell_curve_data: { DATA_SERIES: series, DATA_POINT },
      higher_is_better,
    },
  ],
});
/**
 * Called without an argument, has_mutation is undefined, which is the third case beside true and
 * false: not looked for.
 */
const finding = (has_mutation?: boolean) => ({
  traits: [{ category: { name: 'Ung thư đại trực tràng', trait_type: 3 }, has_mutation }],
});
const risk = (RISK_SCORE: number, rsc_protective_variants_count: number) => ({
  rsc_chart_data: { DATA_SERIES: series, RISK_SCORE },
  rsc_protective_variants_count,
});

/**
 * The optional third entry is the service type. Where it is left out, undefined reaches record()
 * and its default of 1 applies, so just the two risk scores get type 3.
 */
const issued: [string, Partial<TestReport>, type?: number][] = [
  ['a good score', scored(7.4, 1)],
  ['a low score, which is good', scored(1.2, -1)],
  ['a score in the middle', scored(5, 0)],
  ['a score that is missing', scored(null, 1)],
  ['nothing found', finding(false)],
  ['a variant found', finding(true)],
  ['not looked for', finding()],
  ['a risk score', risk(8, 2), 3],
  ['a risk score that is locked', risk(-1, -1), 3],
];

const sample = (code: string, days: number): Partial<TestReport> => ({
  time_until_report_issuance: days,
  gene_test: {
    current_external_state: { code, name: 'Mẫu đã đến phòng xét nghiệm', changed_at: '2026-12-20T08:00:00Z' },
  },
});
/**
 * The days run from plenty (28) over the singular (1) to a negative count (-2) for a report that
 * is overdue.
 */
const waiting: [string, Partial<TestReport>][] = [
  ['waits for the sample', sample('EXTERNAL_STATE_000', 28)],
  ['on its way', sample('EXTERNAL_STATE_004', 1)],
  ['the last step, late', sample('EXTERNAL_STATE_010', -2)],
];

/**
 * The fields of more are spread last, so they win over the id, customer and service set here.
 */
const record = (more: Partial<TestReport>, name = 'Wellness', type = 1): TestReport => ({
  id: 1,
  customer,
  service: { name, type },
  ...more,
});
const ignore = () => undefined;

export default function ReportCardsPage() {
  return (
    <States>
      {issued.map(([name, report, type]) => (
        <State key={name} name={name}>
          <ReportCard item={record({ ...report, has_issued: true }, LONG, type)} index={0} isVN onPress={ignore} />
        </State>
      ))}
      {waiting.map(([name, report]) => (
        <State key={name} name={name}>
          <ReportCard item={record(report)} index={0} isVN onPress={ignore} />
        </State>
      ))}
      {waiting.map(([name, report], index) => (
        <State key={name} isWide name={`${name}, as a row`}>
          <TrackingCard item={record(report, LONG)} index={index} onPress={ignore} />
        </State>
      ))}
      <State isWide name="a long row">
        <CardRow
          items={Array.from({ length: 40 }, () => record({ ...scored(7.4, 1), has_issued: true }))}
          cardWidth={percentOfWidth(80)}
          side={20}
          renderItem={(item, index) => <ReportCard item={item} index={index} isVN onPress={ignore} />}
        />
      </State>
    </States>
  );
}
