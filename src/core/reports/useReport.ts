import { useEffect, useEffectEvent } from 'react';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import type { Bookings } from '../booking/records';
import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { trackLog } from '../session/updatePrompt';
import { getReadingGuides, getTestReportDetail } from './endpoints';
import { loadTemplate, NO_TEMPLATE } from './loadTemplate';
import type { OverviewTemplate, ReadingGuide, TestReport } from './records';
import { useReportBookings } from './useReportBookings';
import { useReportRecord } from './useReportRecord';

interface Options {
  /** Names the texts that belong to a report; empty when it has none. */
  templateCode?: (report: TestReport) => string;
  /** Nobody books a consultation on a sample. */
  isSample?: boolean;
  /** Told why the screen has closed itself. */
  onCallBack?: (message?: string) => void;
  /** A report that the caller holds: only its template is loaded. */
  report?: TestReport;
}

export interface LoadedReport {
  /** Never another one than asked for. */
  report?: TestReport;
  /** Empty when there is none, absent after a failure. */
  template?: OverviewTemplate;
  /** How to read reports of this product. */
  guide?: ReadingGuide;
  bookings: Bookings;
  areBookingsLoading: boolean;
  /** `ready`: a report is held, and its template is there or won't come. */
  status: 'loading' | 'offline' | 'failed' | 'ready';
  /** Loads what may have changed. What is shown stays until the new version is there, and after a failure. */
  refresh: () => void;
}

/**
 * One report with all that its screen needs: `useReport(id, { templateCode, isSample, onCallBack })`. When the service
 * refuses it the screen closes by itself; without a connection it loads as soon as there is one.
 */
export function useReport(id: Id | undefined, options: Options = {}): LoadedReport {
  const { templateCode, isSample = false, onCallBack, report: given } = options;
  const loaded = useReportRecord(id, getTestReportDetail, { isWanted: !given, onCallBack });
  const report = given ?? loaded.report;

  const code = (report && templateCode?.(report)) ?? '';
  const texts = useLoaded(code, () => loadTemplate(code), code !== '');

  const ownId = given ? undefined : report?.id;
  const product = ownId === undefined ? undefined : report?.service?.id;
  const guides = useLoaded(
    product,
    async () => {
      const content = bodyOf(await getReadingGuides(product ?? ''));
      return content && arrayFormat(content.data);
    },
    product !== undefined,
  );

  const { reloadBookings, ...booked } = useReportBookings(isSample ? undefined : ownId);

  const tellVersion = useEffectEvent(() => {
    trackLog({ activity_info: { report_version: report?.version || '------' } });
  });
  useEffect(() => {
    if (ownId !== undefined) tellVersion();
  }, [ownId]);

  const isComplete = report && (code === '' || texts.hasEnded);
  return {
    report,
    template: code === '' ? NO_TEMPLATE : texts.content,
    guide: guides.content?.[0],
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
