import { ReportClass, Values } from '../../foundation/constants/reports';
import type { RouteName } from './routes';

const byClass: Partial<Record<number, RouteName>> = {
  [ReportClass.CANCER_CLASS]: 'CancerReportDetail',
  [ReportClass.NEW_STROKE]: 'TVasoReportDetail',
  [ReportClass.RISK_SCORE_CLASS]: 'NewReportDetailScreen',
};

const byProduct: Partial<Record<number, RouteName>> = {
  [Values.NESTLING]: 'NestlingReportDetail',
  [Values.NESTLING_PLUS]: 'NestlingPlusReportDetail',
  [Values.T_MAMMO]: 'TMammoReportDetail',
  [Values.T_MIND]: 'TMindReportDetail',
  [Values.T_MIND_KID]: 'TMindReportDetail',
};

interface Choice {
  /** The user has the genetic profile, which shows all reports but those on health. */
  generic?: boolean;
  /** The caller knows combined reports. */
  combo?: boolean;
}

/** The screen that shows a report, by the class of its service and its product code. */
export function reportRoute(reportClass: number, product: number, { generic, combo }: Choice = {}): RouteName {
  const route = byClass[reportClass];
  if (route) return route;
  if (generic && reportClass !== ReportClass.HEALTH_CLASS) return 'GenericReportDetail';
  const other = combo && reportClass === ReportClass.MIX_GENERIC_RISKCORE ? 'ComboReportDetail' : 'ReportDetailScreen';
  return byProduct[product] ?? other;
}

const takingIds: RouteName[] = ['NewReportDetailScreen', 'GenericReportDetail', 'ReportDetailScreen'];

/** These screens are handed ids, all others the record of the report. */
export const takesIds = (route: RouteName): boolean => takingIds.includes(route);
