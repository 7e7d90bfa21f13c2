import { useEffect, useState } from 'react';
import { useForm } from '../../components/inputs/useForm';
import { useCountries } from '../../core/account/useCountries';
import { alertError } from '../../core/navigation/openers';
import { getTessaronanInfos, submitTessaronanInfos } from '../../core/profiles/endpoints';
import type { TestedPersonInfo } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { writeResult } from '../../core/request/writeResult';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { orderedFaults, orderedValues, submissionOf } from './orderedRules';

const events = AnalyticTracking.profile;

const readInfos = (id: Id) => Promise.resolve(getTessaronanInfos(id)).then(bodyOf, () => undefined);

/** For whom the tests of a paid order are, and where their kits go: sent once. */
export function useOrderedTests(payment_request_id: Id | undefined) {
  const { language } = useTexts();
  const infos = useLoaded([payment_request_id, language], async () => {
    if (!payment_request_id) return undefined;
    // The alert names the reason, the page only that there is nothing
    const reply = await getTessaronanInfos(payment_request_id).catch((error: unknown) => alertError(error));
    return bodyOf(reply || undefined);
  });
  const countries = useCountries();
  const form = useForm(orderedValues(infos.content, countries.home), orderedFaults);
  const { isBusy, run } = useOneAtATime();
  const [isSent, setSent] = useState(false);
  const [hasTried, setTried] = useState(false);

  useEffect(() => {
    logEvent(`V1_${events.VIEW_TESSARONAN_INFO_FORM}`, { payment_request_id });
  }, [payment_request_id]);

  const submit = () => {
    setTried(true);
    form.submit((values) =>
      run(async () => {
        if (!payment_request_id) return;
        const result = await writeResult(submitTessaronanInfos(payment_request_id, submissionOf(values)));
        if (result.is === 'ended') return;
        // Without an answer the form tells whether it has arrived
        const held = result.is === 'unclear' ? await readInfos(payment_request_id) : undefined;
        if (result.is === 'accepted' || held?.is_submitted) {
          setSent(true);
          logEvent(`V1_${events.SUBMIT_TESSARONAN_INFO_SUCCESS}`, { tessaronan_infos: values.items });
          return;
        }
        logEvent(`V1_${events.SUBMIT_TESSARONAN_INFO_FAILED}`, {
          error: result.error,
          tessaronan_infos: values.items,
        });
        showAlert('', result.text);
        // It may have arrived all the same: then it can only be read
        if (result.is === 'unclear') infos.reload();
      }),
    );
  };

  return {
    form,
    countries,
    infos,
    isSending: isBusy,
    isSent,
    isReadOnly: Boolean(infos.content?.is_submitted),
    hasTried,
    submit,
    change: (place: number, changes: Partial<TestedPersonInfo>) =>
      form.setFieldValue(
        'items',
        form.values.items.map((item, index) => (index === place ? { ...item, ...changes } : item)),
      ),
    logClosing: () => logEvent(`V1_${events.CLOSE_TESSARONAN_INFO_FORM}`, { payment_request_id }),
  };
}
