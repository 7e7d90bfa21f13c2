/*
 * Runs the form for the persons and the delivery address of one payment request, from loading to
 * sending. Loaded content and the home country become the starting values, a draft is tied to the
 * request's id, and submit passes the form's values through run to sendOnce. An accepted request
 * sets isSent, reports to the draft and hands the new content to orderedPersonsTold; a failed one
 * shows the reply's text and may load the content again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDraft } from '../../components/inputs/useDraft';
import { useForm } from '../../components/inputs/useForm';
import { useCountries } from '../../core/account/useCountries';
import { orderedPersonsTold } from '../../core/profiles/confirmed';
import { getTessaronanInfos, submitTessaronanInfos } from '../../core/profiles/endpoints';
import { useOrderedPersons } from '../../core/profiles/loads';
import type { TestedPersonInfo } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useSendOnce } from '../../core/request/useSendOnce';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { showAlert } from '../../foundation/popup';
import { orderedFaults, orderedValues, submissionOf } from './orderedRules';

const events = AnalyticTracking.profile;

/** For whom the tests of a paid order are, and where their kits go: sent once. */
export function useOrderedTests(payment_request_id: Id | undefined) {
  const infos = useOrderedPersons(payment_request_id);
  const countries = useCountries();
  const stored = orderedValues(infos.content, countries.home);
  const form = useForm(stored, orderedFaults);
  const sent = useDraft(`orderedTests/${payment_request_id}`, form, stored);
  const { isBusy, run } = useOneAtATime();
  const sendOnce = useSendOnce();
  const [isSent, setSent] = useState(false);
  const [hasTried, setTried] = useState(false);

  const isReadOnly = Boolean(infos.content?.is_submitted);
  // As an effect event, reset can be called in its latest form without being a dependency, so the
  // effect runs again only when isReadOnly changes.
  const showStored = useEffectEvent(form.reset);
  useEffect(() => {
    // What counts is what the service has, not what somebody has typed since
    if (isReadOnly) showStored();
  }, [isReadOnly]);

  useEffect(() => {
    logEvent(`V1_${events.VIEW_TESSARONAN_INFO_FORM}`, { payment_request_id });
  }, [payment_request_id]);

  const submit = () => {
    // Set before the form is asked, so that a submit stopped by faults counts as a try too.
    setTried(true);
    form.submit((values) =>
      run(async () => {
        if (!payment_request_id) return;
        const body = submissionOf(values);
        const { is, text, error, earlier } = await sendOnce({
          sent: body,
          send: () => submitTessaronanInfos(payment_request_id, body),
          look: async () => {
            // A record already submitted is returned, one not yet submitted becomes null, and
            // without a body held itself is handed on.
            const held = bodyOf(await getTessaronanInfos(payment_request_id));
            return held && (held.is_submitted ? held : null);
          },
        });
        // Ends with neither a message nor an event.
        if (is === 'ended') return;
        if (is === 'accepted') {
          setSent(true);
          sent();
          // Put back into the shape that orderedValues reads: address becomes delivery_address
          // again and goes under delivery_info with the rest.
          const { items: tessaronan_infos, address: delivery_address, ...delivery } = values;
          orderedPersonsTold(payment_request_id, {
            tessaronan_infos,
            delivery_info: { ...delivery, delivery_address },
          });
          logEvent(`V1_${events.SUBMIT_TESSARONAN_INFO_SUCCESS}`, { tessaronan_infos });
          return;
        }
        logEvent(`V1_${events.SUBMIT_TESSARONAN_INFO_FAILED}`, { error, tessaronan_infos: values.items });
        showAlert('', text);
        // It may have arrived all the same, or something else before it: then it can only be read
        if (is === 'unclear' || earlier) infos.reload();
      }),
    );
  };

  return {
    form,
    countries,
    infos,
    isSending: isBusy,
    isSent,
    isReadOnly,
    hasTried,
    submit,
    // Builds a new list in which the item at place alone is a new object; a place outside the list
    // changes no item.
    change: (place: number, changes: Partial<TestedPersonInfo>) =>
      form.setFieldValue(
        'items',
        form.values.items.map((item, index) => (index === place ? { ...item, ...changes } : item)),
      ),
    logClosing: () => logEvent(`V1_${events.CLOSE_TESSARONAN_INFO_FORM}`, { payment_request_id }),
  };
}
