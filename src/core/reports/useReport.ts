import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../foundation/id';
import type { Bookings } from '../booking/records';
import type { ReportById } from '../navigation/params/reports';
import { trackLog } from '../session/updatePrompt';
import { NO_TEMPLATE, useReadingGuides, useReportTexts } from './loads';
import type { OverviewTemplate, ReadingGuide, TestReport } from './records';
import { useReportBookings } from './useReportBookings';
import { useReportOpening } from './useReportOpening';

/** What the opener of a page knew of its report, where the page takes ids. */
export const listed = (report: ReportById): Pick<TestReport, 'service' | 'customer'> & { id?: Id } => ({
  id: report.id,
  service: { name: report.name, representative_color_code: report.colour },
  customer: { name: report.person },
});

interface Options {
  /** Names the texts that belong to a report; empty when it has none. */
  templateCode?: (report: TestReport) => string;
  /** Nobody books a consultation on a sample. */
  isSample?: boolean;
  /** A report that the caller holds: only its template is loaded. */
  report?: TestReport;
}

export interface LoadedReport {
  /** The report, or until it has come what is known of it: its name and whose it is. */
  known: Partial<TestReport>;
  /** Never another one than asked for. */
  report?: TestReport;
  /** Empty when there is none, absent after a failure. */
  template?: OverviewTemplate;
  /** How to read reports of this product. */
  guide?: ReadingGuide;
  isGuideLoading: boolean;
  bookings: Bookings;
  areBookingsLoading: boolean;
  /** `ready`: a report is held, and its template is there or won't come. */
  status: 'loading' | 'offline' | 'failed' | 'ready';
  /** Loads what may have changed. What is shown stays until the new version is there, and after a failure. */
  refresh: () => void;
}

/**
 * One report with all that its screen needs: `useReport(report, { templateCode, isSample })`, where of
 * `report` the id is enough. When the service refuses it the screen closes by itself; without a connection it loads as
 * soon as there is one.
 */
export function useReport(listed: Partial<TestReport>, options: Options = {}): LoadedReport {
  const { templateCode, isSample = false, report: given } = options;
  const loaded = useReportOpening('sections', given ? undefined : listed.id);
  const report = given ?? loaded.report;

  const code = (report && templateCode?.(report)) ?? '';
  const texts = useReportTexts(code);

  const ownId = given ? undefined : report?.id;
  const guides = useReadingGuides(ownId === undefined ? undefined : report?.service?.id);
  const { reloadBookings, ...booked } = useReportBookings(isSample ? undefined : ownId);

  const tellVersion = useEffectEvent(() => {
    trackLog({ activity_info: { report_version: report?.version || '------' } });
  });
  useEffect(() => {
    if (ownId !== undefined) tellVersion();
  }, [ownId]);

  const isComplete = report && (code === '' || texts.hasEnded);
  return {
    known: report ?? listed,
    report,
    template: code === '' ? NO_TEMPLATE : texts.content,
    guide: guides.content?.[0],
    isGuideLoading: ownId !== undefined && report?.service?.id !== undefined && guides.isLoading,
    ...booked,
    status: isComplete ? 'ready' : report ? 'loading' : loaded.missing,
    refresh: () => {
      if (!given) loaded.reload();
      if (texts.hasFailed) texts.reload();
      if (guides.hasFailed) guides.reload();
      reloadBookings();
    },
  };
}
