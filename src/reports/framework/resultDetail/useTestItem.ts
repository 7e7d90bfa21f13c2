/*
 * Loads one result and passes its trait's code on to the definition. A failed load becomes a text,
 * and an effect on that text closes the page.
 */
import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from '../../../core/navigation/routes';
import { useClose } from '../../../core/navigation/useClose';
import { useReportResult } from '../../../core/reports/loads';
import { errorText } from '../../../core/request/Request';
import { showAlert } from '../../../foundation/popup';
import { useDefinition } from '../../profile/definition/useDefinition';
import { definitionCode } from './resultRules';

/** A result with its findings, and the definition of its trait. Without the result the page closes and says why. */
export function useTestItem({ id, section_id, item, testReportsID, isKidService }: RouteParams['PhenoTypeScreen']) {
  const close = useClose();
  const result = useReportResult({ report: id, section: section_id, item: item.id });
  const found = result.content;
  const reason = result.hasFailed ? errorText(result.error) : undefined;

  // An effect event sees the latest `close` without being a dependency, so only a new reason runs
  // the effect again. No alert appears unless `close` reports success.
  const leave = useEffectEvent((text: string) => {
    if (close()) showAlert('', text);
  });
  useEffect(() => {
    if (reason) leave(reason);
  }, [reason]);

  // No code exists until the result has arrived. After that a missing id becomes an empty string,
  // which `definitionCode` handles, and not the word "undefined".
  const code = found && definitionCode(String(found.category?.score_mapper_id ?? ''), testReportsID, isKidService);
  return { result, ...useDefinition(code) };
}
