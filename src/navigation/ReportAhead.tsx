import { useEffect } from 'react';
import { reportRoute } from '../core/navigation/reportRoute';
import { useReportCards } from '../core/reports/loads';
import { preloadLater } from './lazyScreen';
import { ScreenRegistry } from './ScreenRegistry';
import { sharedAliases } from './stackRoutes';

/** The home page begins with the latest reports: fetches the script of their page before it is opened. */
export default function ReportAhead({ isGeneric }: { isGeneric: boolean }) {
  const latest = useReportCards().rows.find(({ has_issued }) => has_issued);
  const { type = 0, score_mapper_id: product = 0 } = latest?.service ?? {};
  const route = latest && reportRoute(type, product, { generic: isGeneric });
  useEffect(
    () => route && preloadLater(ScreenRegistry[route === 'NewReportDetailScreen' ? sharedAliases[route] : route]),
    [route],
  );
  return null;
}
