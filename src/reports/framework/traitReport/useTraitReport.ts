import type { RouteParams } from '../../../core/navigation/routes';
import { usePersons } from '../../../core/profiles/loads';
import { getListUnlockableReport } from '../../../core/reports/endpoints';
import { isIssued } from '../../../core/reports/issue';
import { listed } from '../../../core/reports/useReport';
import { useReportBookings } from '../../../core/reports/useReportBookings';
import { useReportOpening } from '../../../core/reports/useReportOpening';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { arrayFormat } from '../../../foundation/formats/lists';
import { sameId } from '../../../foundation/id';

/** A report told trait by trait, with the person's other reports and those that could be unlocked. */
export function useTraitReport(params: RouteParams['GenericReportDetail']) {
  const { id, isReportTeaser = false, dataReportTeaser, isSample = false } = params;
  const loaded = useReportOpening('traits', isReportTeaser ? undefined : id);
  const report = isReportTeaser ? dataReportTeaser : loaded.report;
  const personId = report?.customer?.id;
  const isOwn = report !== undefined && !isReportTeaser && !isSample;

  const { reloadBookings, ...booked } = useReportBookings(isOwn ? report?.id : undefined, 1);

  const offers = useLoaded(
    personId,
    async () => bodyOf(await getListUnlockableReport(personId ?? '')),
    personId !== undefined && !isSample,
  );
  const product = isReportTeaser ? report?.service?.score_mapper_id : undefined;

  const { content: persons } = usePersons(isOwn);
  const person = persons?.find((each) => sameId(each.id, personId));

  return {
    known: report ?? listed(params),
    report,
    status: report ? ('ready' as const) : loaded.missing,
    refresh: () => {
      loaded.reload();
      reloadBookings();
    },
    ...booked,
    unlockable: arrayFormat(offers.content?.results).filter(
      ({ service }) => product === undefined || service?.score_mapper_id !== product,
    ),
    others: isOwn ? arrayFormat(person?.test_reports).filter((other) => !sameId(other.id, id) && isIssued(other)) : [],
  };
}
