import { getPayload } from '../../core/answers/answerLists';
import { getFeedbackQuestions, updateFeedbackQuestions } from '../../core/content/endpoints';
import type { FeedbackParams } from '../../core/navigation/params/home';
import { responseSuccess } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { arrayFormat } from '../../foundation/formats/lists';
import { checkRequireAnswers } from './answerRules';
import { hasArrived, tellNotSent, useFormAnswers } from './useFormAnswers';

const PAUSE_MS = 1000;

/** The feedback after a consultation: all questions on one page, and one press that sends them for good. */
export function useFeedbackForm({ customer_id, appointment_id, data }: FeedbackParams) {
  const questions = arrayFormat(data);
  const form = useFormAnswers({ form: 'feedback', customer_id, appointment_id }, questions, PAUSE_MS);
  const { isBusy, run } = useOneAtATime();

  const submit = async () => {
    if (!checkRequireAnswers(form.getAnswers(), questions)) return;
    try {
      if (!(await form.save())) return;
      const reply = await updateFeedbackQuestions(getPayload(customer_id, appointment_id, form.getAnswers(), true));
      if (responseSuccess(reply)) form.finish();
      else if (reply) tellNotSent(reply.data);
    } catch (error) {
      if (await hasArrived(error, () => getFeedbackQuestions(customer_id, appointment_id))) form.finish();
      else tellNotSent(error);
    }
  };

  return {
    ...form,
    questions,
    isComplete: checkRequireAnswers(form.answers, questions),
    isBusy,
    submitFormAnswer: () => run(submit),
  };
}
