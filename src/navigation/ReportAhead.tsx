import { useEffect } from 'react';
import { reportRoute } from '../core/navigation/reportRoute';
import { fetchReport, useReportCards } from '../core/reports/loads';
import { ScreenRegistry } from './ScreenRegistry';
import { sharedAliases } from './stackRoutes';

/** Milliseconds: by then the cards are drawn. */
const SOON = 500;

/**
 * The home page begins with the latest reports: fetches the first of them, and the script of its page, before it is
 * opened. It is what most people press first, and soon, so it waits for no calm moment.
 */
export default function ReportAhead({ isGeneric }: { isGeneric: boolean }) {
  const latest = useReportCards().rows.find(({ has_issued }) => has_issued);
  const { type = 0, score_mapper_id: product = 0 } = latest?.service ?? {};
  const id = latest?.id;
  const route = latest && reportRoute(type, product, { generic: isGeneric });
  useEffect(() => {
    if (!route || id === undefined) return;
    const screen = ScreenRegistry[route === 'NewReportDetailScreen' ? sharedAliases[route] : route];
    const timer = setTimeout(() => {
      void screen.preload();
      void fetchReport(route === 'GenericReportDetail' ? 'traits' : 'sections', id);
    }, SOON);
    return () => clearTimeout(timer);
  }, [route, id]);
  return null;
}
