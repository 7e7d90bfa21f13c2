/*
 * Opens the page of a scored result with the item itself and the ids that the page needs to load
 * the rest. A missing gender is sent as 3, so the page receives a value in either case.
 */
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestItem, TestReport } from '../../../core/reports/records';
import type { Id } from '../../../foundation/id';

/** The page of one result of a report. */
export function openResult({ id, service, customer }: TestReport, section_id: Id | undefined, item: TestItem): void {
  NavigationHelper.navigate('PhenoTypeScreen', {
    testReportsID: service?.score_mapper_id,
    item,
    id,
    section_id,
    gender: customer?.gender ?? 3,
    isKidService: service?.is_kid_service,
  });
}
