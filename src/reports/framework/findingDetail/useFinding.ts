import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from '../../../core/navigation/routes';
import { getTestReportHealthItemDetail, getTraitDetailGenetic } from '../../../core/reports/endpoints';
import { findingOf } from '../../../core/reports/findings';
import { useReportTexts } from '../../../core/reports/loads';
import type { HealthTestItem } from '../../../core/reports/records';
import { errorText } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { traitsType } from '../../../foundation/constants/reports';
import { sameId } from '../../../foundation/id';
import { showAlert } from '../../../foundation/popup';
import { cancerCode, kindOf } from './findingRules';

/** A finding with its texts. Its genes and what to do about it come with the detail, if anything may have been found. */
export function useFinding(params: RouteParams['CancerHealthCareDetail']) {
  const { item, customer, fromGenetic, testReportsID, id, section_id } = params;
  const code = cancerCode(item, customer?.gender, testReportsID);
  const kind = kindOf(code, customer?.gender);
  const listed = findingOf(item);

  const texts = useReportTexts(`HEALTH_${code}`);

  // Of flushing the texts tell all but the result
  const needsDetail = kind === 'flush' ? listed === 'unknown' : listed !== 'none';
  const detail = useLoaded(
    [fromGenetic, customer?.id, id, section_id, item.id],
    async () => {
      const answer = fromGenetic
        ? getTraitDetailGenetic(customer?.id ?? '', item.id ?? '', item.category?.trait_type ?? traitsType.CANCER)
        : getTestReportHealthItemDetail(item.id ?? '', section_id ?? '', id ?? '');
      const found: HealthTestItem | undefined = bodyOf(await answer);
      return found?.id === undefined || sameId(found.id, item.id) ? found : undefined;
    },
    needsDetail,
  );
  const told = detail.content;
  const trouble = detail.hasFailed ? errorText(detail.error) : undefined;
  const tell = useEffectEvent((text: string) => showAlert('', text));
  useEffect(() => {
    if (trouble) tell(trouble);
  }, [trouble]);

  const isLoading = (needsDetail && detail.isLoading) || texts.isLoading;
  const hasFailed = texts.hasFailed || detail.hasFailed;
  // The list may not know yet; the detail then does
  const finding = listed === 'unknown' && told ? findingOf(told) : listed;
  const isShown = !isLoading && !(hasFailed && finding === 'unknown');
  const reload = () => {
    if (texts.hasFailed) texts.reload();
    if (detail.hasFailed) detail.reload();
  };

  return {
    code,
    kind,
    page: { content: isShown ? finding : undefined, hasFailed, hasReloadFailed: false, reload },
    detail: told,
    template: texts.content,
    /** What was found is known, and a part of what belongs to it didn't come. */
    isIncomplete: hasFailed,
  };
}
