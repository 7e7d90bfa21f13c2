import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from '../../../core/navigation/routes';
import { useClose } from '../../../core/navigation/useClose';
import { getOverviewTemplates } from '../../../core/reports/endpoints';
import { useReportResult } from '../../../core/reports/loads';
import { errorText } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { showAlert } from '../../../foundation/popup';
import { asDefinition } from '../../profile/definition/definitionContent';
import { definitionCode } from './resultRules';

/** A result with its findings, and the definition of its trait. Without the result the page closes and says why. */
export function useTestItem({ id, section_id, item, testReportsID, isKidService }: RouteParams['PhenoTypeScreen']) {
  const close = useClose();
  const result = useReportResult({ report: id, section: section_id, item: item.id });
  const found = result.content;
  const reason = result.hasFailed ? errorText(result.error) : undefined;

  const leave = useEffectEvent((text: string) => {
    if (close()) showAlert('', text);
  });
  useEffect(() => {
    if (reason) leave(reason);
  }, [reason]);

  const code = found && definitionCode(String(found.category?.score_mapper_id ?? ''), testReportsID, isKidService);
  const definition = useLoaded(code, async () => bodyOf(await getOverviewTemplates(code ?? '')), code !== undefined);
  return {
    result,
    /** Absent while it loads. */
    definition: definition.isLoading ? undefined : asDefinition(definition.content?.content),
    /** The service has nothing to tell about the trait. */
    isUndefined: definition.content !== undefined && definition.content.content === undefined,
    /** Asks again for a definition that couldn't be had. */
    define: definition.hasFailed ? definition.reload : undefined,
  };
}
