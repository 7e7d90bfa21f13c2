import type { TestReport } from '../../reports/records';
import type { Id } from '../../request/types';

interface ReportOpening {
  /** Anybody may read it: it is no user's own. */
  isSample?: boolean;
  /** Called after the screen has closed itself because the report could not be loaded. */
  onCallBack?: (message?: string) => void;
}

/** Opens a report by its record, of which callers may know the id alone. */
export interface ReportByRecord extends ReportOpening {
  report: Partial<TestReport>;
}

/** Opens a report by its id. */
export interface ReportById extends ReportOpening {
  id: Id | undefined;
  /** The product code. */
  testReportsID?: Id;
  /** The product's name. */
  name?: string;
  report_class?: number;
  isAdult?: boolean;
}

export interface ReportsParams {
  ReportDetailScreen: ReportById & {
    /** Where to scroll: a result's category code, "overview" or "recommendation". */
    moveToItem?: string;
  };
  NewReportDetailScreen: ReportById & {
    /** Shown as it is, in place of the one with the id. */
    dataReport?: TestReport;
    onPressUnlock?: () => void;
  };
  GenericReportDetail: ReportById;
  ComboReportDetail: ReportByRecord;
  CancerReportDetail: ReportByRecord;
  TMammoReportDetail: ReportByRecord;
  TVasoReportDetail: ReportByRecord;
  TMindReportDetail: ReportByRecord;
  NestlingPlusReportDetail: ReportByRecord;
  NestlingReportDetail:
    | ReportByRecord
    /** A part of a bundle, shown as it is. */
    | (ReportOpening & { dataReport: TestReport; isReportPlus: true });
}
