import { useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { answersTo } from '../../core/answers/answerLists';
import { type ChangeAnswers, FormAnswers } from '../../core/answers/FormAnswers';
import type { FormName } from '../../core/answers/records';
import type { FeedbackQuestion } from '../../core/content/records';
import { alertError } from '../../core/navigation/openers';
import { errorCode } from '../../core/request/Request';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { isRefusal } from '../../core/request/writeResult';

const doneCodes = ['feedback_form_done', 'pre_consultation_survey_form_done'];

/** The service has the whole form already, perhaps from another device. */
const isFormDone = (error: unknown): boolean => doneCodes.includes(errorCode(error));

export const tellNotSent = (error: unknown): void => alertError(error, 'feedback.your_feedback_cannot_sent');

/** Without an answer to the last "Submit" the form itself tells whether it has arrived. */
export async function hasArrived(error: unknown, read: () => Answer<{ has_done?: boolean }>): Promise<boolean> {
  return !isRefusal(error) && Boolean(bodyOf(await read().catch(() => undefined))?.has_done);
}

/** Holds the answers to a form, and sends them after a pause, when the page closes and when the client is left. */
export function useFormAnswers(name: FormName, questions: readonly FeedbackQuestion[], wait: number) {
  const [isFinished, setFinished] = useState(false);
  const [onFailure] = useState(() => (error: unknown) => {
    if (isFormDone(error)) setFinished(true);
    else tellNotSent(error);
  });
  const [form] = useState(() => new FormAnswers(name, { wait, onFailure }));
  const given = useSyncExternalStore(form.subscribe, form.getGiven, form.getGiven);

  useEffect(() => {
    const save = () => void form.save().catch(onFailure);
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    return () => {
      listener.remove();
      save();
    };
  }, [form, onFailure]);

  return {
    answers: answersTo(questions, given),
    setAnswers: (change: ChangeAnswers) => form.change(questions, change),
    /** With what was changed a moment ago. */
    getAnswers: (to = questions) => answersTo(to, form.getGiven()),
    save: form.save,
    onFailure,
    isFinished,
    finish: () => setFinished(true),
  };
}
