import { useState } from 'react';
import { exportDataAdvocate, exportDataBranch } from '../../../core/advocate/endpoints';
import { useOneAtATime } from '../../../core/request/useOneAtATime';
import { writeResult } from '../../../core/request/writeResult';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import type { Id } from '../../../foundation/id';
import { logEvent } from '../../../foundation/logEvent';
import { showAlert } from '../../../foundation/popup';
import { t } from '../../../foundation/texts/i18n';
import type { Period } from './exportPeriods';

const { EXPORT_ADVOCATE_DATA_SUCCESS, EXPORT_ADVOCATE_DATA_FAIL } = AnalyticTracking.advocate;

/** Has the service send the figures by e-mail, and tells to which address. */
export function useExport(id: Id | undefined, isBranch: boolean) {
  const { isBusy, run } = useOneAtATime();
  const [sentTo, setSentTo] = useState<string>();

  const send = (period: Period) =>
    run(async () => {
      if (id === undefined) return;
      const { is, body, text, error } = await writeResult(
        (isBranch ? exportDataBranch : exportDataAdvocate)(id, period),
      );
      if (is === 'ended') return;
      if (is === 'accepted') {
        setSentTo(body?.to_email ?? '');
        logEvent(EXPORT_ADVOCATE_DATA_SUCCESS, { ...period });
        return;
      }
      showAlert('', is === 'unclear' ? t('affiliate.export_may_come') : text);
      logEvent(EXPORT_ADVOCATE_DATA_FAIL, typeof error === 'object' ? { ...error } : undefined);
    });

  return { isBusy, sentTo, send, forget: () => setSentTo(undefined) };
}
