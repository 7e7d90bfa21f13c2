import { ReportClass, Values } from '../../foundation/constants/reports';
import type { Id } from '../../foundation/id';
import type { RouteName } from './routes';

/** Routes that show a report, by what they take. */
const takingIds = ['NewReportDetailScreen', 'GenericReportDetail', 'ReportDetailScreen'] as const;
const takingRecord = [
  'CancerReportDetail',
  'TVasoReportDetail',
  'TMammoReportDetail',
  'TMindReportDetail',
  'NestlingReportDetail',
  'NestlingPlusReportDetail',
  'ComboReportDetail',
] as const;

type RouteTakingIds = (typeof takingIds)[number];
export type ReportRoute = RouteTakingIds | (typeof takingRecord)[number];

const byClass: Partial<Record<number, ReportRoute>> = {
  [ReportClass.CANCER_CLASS]: 'CancerReportDetail',
  [ReportClass.NEW_STROKE]: 'TVasoReportDetail',
  [ReportClass.RISK_SCORE_CLASS]: 'NewReportDetailScreen',
};

/** Told section by section to everybody: the risk of a stroke in a combined report is no trait. */
const bySections: readonly number[] = [ReportClass.HEALTH_CLASS, ReportClass.MIX_GENERIC_RISKCORE];

const forBabies: readonly number[] = [Values.NESTLING, Values.NESTLING_PLUS];

const byProduct: Partial<Record<number, ReportRoute>> = {
  [Values.NESTLING]: 'NestlingReportDetail',
  [Values.NESTLING_PLUS]: 'NestlingPlusReportDetail',
  [Values.T_MAMMO]: 'TMammoReportDetail',
  [Values.T_MIND]: 'TMindReportDetail',
  [Values.T_MIND_KID]: 'TMindReportDetail',
};

interface Choice {
  /** The user has the genetic profile, which shows reports trait by trait. */
  generic?: boolean;
  /** The caller knows combined reports. */
  combo?: boolean;
  /** From the cards of the sample reports, where those for babies open by their product even with a class of their own. */
  sample?: boolean;
}

/** The screen that shows a report, by the class of its service and its product code. */
export function reportRoute(
  reportClass: number,
  product: number,
  { generic, combo, sample }: Choice = {},
): ReportRoute {
  const route = byClass[reportClass];
  const isBabySample = sample && reportClass === ReportClass.RISK_SCORE_CLASS && forBabies.includes(product);
  if (route && !isBabySample) return route;
  if (generic && !bySections.includes(reportClass)) return 'GenericReportDetail';
  const other = combo && reportClass === ReportClass.MIX_GENERIC_RISKCORE ? 'ComboReportDetail' : 'ReportDetailScreen';
  return byProduct[product] ?? other;
}

export const takesIds = (route: ReportRoute): route is RouteTakingIds =>
  (takingIds as readonly ReportRoute[]).includes(route);

interface OpenedReport {
  id?: Id;
  report?: { id?: Id };
  dataReport?: { id?: Id };
}

const idOf = ({ params }: { params?: object }): string | undefined => {
  const { id, report, dataReport }: OpenedReport = params ?? {};
  const reportId = report?.id ?? id ?? dataReport?.id;
  return reportId === undefined ? undefined : String(reportId);
};

/** Tells two reports on the same route apart, so that the second opens over the first. */
export const getIdOf = (route: RouteName): typeof idOf | undefined =>
  ([...takingIds, ...takingRecord] as readonly RouteName[]).includes(route) ? idOf : undefined;
