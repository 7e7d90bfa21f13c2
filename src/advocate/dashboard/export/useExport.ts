import { useState } from 'react';
import { exportDataAdvocate, exportDataBranch } from '../../../core/advocate/endpoints';
import { errorText } from '../../../core/request/Request';
import { responseSuccess } from '../../../core/request/reply';
import { useOneAtATime } from '../../../core/request/useOneAtATime';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import type { Id } from '../../../foundation/id';
import { logEvent } from '../../../foundation/logEvent';
import { showAlert } from '../../../foundation/popup';
import type { Period } from './exportPeriods';

const { EXPORT_ADVOCATE_DATA_SUCCESS, EXPORT_ADVOCATE_DATA_FAIL } = AnalyticTracking.advocate;

/** Has the service send the figures by e-mail, and tells to which address. */
export function useExport(id: Id | undefined, isBranch: boolean) {
  const { isBusy, run } = useOneAtATime();
  const [sentTo, setSentTo] = useState<string>();

  const fail = (error: unknown) => {
    showAlert('', errorText(error));
    logEvent(EXPORT_ADVOCATE_DATA_FAIL, typeof error === 'object' ? { ...error } : undefined);
  };

  const send = (period: Period) =>
    run(async () => {
      if (id === undefined) return;
      try {
        const reply = await (isBranch ? exportDataBranch : exportDataAdvocate)(id, period);
        // Without a reply the user has been signed out
        if (!reply) return;
        if (!responseSuccess(reply)) {
          fail(reply.data);
          return;
        }
        setSentTo(reply.data.to_email ?? '');
        logEvent(EXPORT_ADVOCATE_DATA_SUCCESS, { ...period });
      } catch (error) {
        fail(error);
      }
    });

  return { isBusy, sentTo, send, forget: () => setSentTo(undefined) };
}
