import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from '../../../core/navigation/routes';
import { useClose } from '../../../core/navigation/useClose';
import { getOverviewTemplates, getTestReportItemDetail } from '../../../core/reports/endpoints';
import type { TestItem } from '../../../core/reports/records';
import { errorText } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { showAlert } from '../../../foundation/popup';
import { asDefinition } from '../../profile/definition/definitionContent';
import { definitionCode } from './resultRules';

/** A result with its findings, and the definition of its trait. Without the result the page closes and says why. */
export function useTestItem({ id, section_id, item, testReportsID, isKidService }: RouteParams['PhenoTypeScreen']) {
  const close = useClose();
  const loaded = useLoaded<{ item: TestItem } | { reason: string }>([id, section_id, item.id], async () => {
    try {
      const found = bodyOf(await getTestReportItemDetail(item.id ?? '', section_id ?? '', id ?? ''));
      if (found && String(found.id) === String(item.id)) return { item: found };
      return { reason: errorText(undefined) };
    } catch (error) {
      return { reason: errorText(error) };
    }
  });
  const found = loaded.content && 'item' in loaded.content ? loaded.content.item : undefined;
  const reason = loaded.content && 'reason' in loaded.content ? loaded.content.reason : undefined;

  const leave = useEffectEvent((text: string) => {
    if (close()) showAlert('', text);
  });
  useEffect(() => {
    if (reason) leave(reason);
  }, [reason]);

  const code = found && definitionCode(String(found.category?.score_mapper_id ?? ''), testReportsID, isKidService);
  const definition = useLoaded(code, async () => bodyOf(await getOverviewTemplates(code ?? '')), code !== undefined);
  return {
    item: found,
    /** Absent while it loads. */
    definition: definition.isLoading ? undefined : asDefinition(definition.content?.content),
    /** The service has nothing to tell about the trait. */
    isUndefined: definition.content !== undefined && definition.content.content === undefined,
    /** Asks again for a definition that couldn't be had. */
    define: () => {
      if (definition.hasFailed) definition.reload();
    },
  };
}
