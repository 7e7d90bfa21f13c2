import { useRef, useState } from 'react';
import {
  getGroupsQuestionsSurvey,
  submitExpandedQuestion,
  submitGroupPreConsultation,
} from '../../core/content/endpoints';
import type { FeedbackPayload, FeedbackQuestion } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { alertText } from '../../core/navigation/openers';
import type { FeedbackParams } from '../../core/navigation/params/home';
import { bodyOf, responseSuccess } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { arrayFormat } from '../../foundation/formats/lists';
import { checkRequireAnswers, getListItemGroup } from './answerRules';
import { hasArrived, tellNotSent, useFormAnswers } from './useFormAnswers';

const PAUSE_MS = 300;

/** `type` of a question whose answer lets the service add groups. */
const INITIAL = 2;

const ignore = () => undefined;

/**
 * The survey before a consultation, a group of questions on a page. Its reports carry no answers, so each of them waits
 * until the service has those.
 */
export function usePreConsultation({ customer_id, appointment_id, groupsQuest, initialIndex = 0 }: FeedbackParams) {
  const ids = { customer_id, appointment_id };
  const [groups, setGroups] = useState(() => arrayFormat(groupsQuest));
  const [index, setIndex] = useState(Math.max(initialIndex, 0));
  const group = groups[index];
  const questions = arrayFormat(group?.questions);
  const form = useFormAnswers({ form: 'preConsultation', ...ids }, questions, PAUSE_MS);
  const { isBusy, run } = useOneAtATime();
  /** Somebody wanted to send all, and is led to what is missing. */
  const [isChecked, setChecked] = useState(false);
  const hasLeft = useRef(false);
  const isInitial = questions[0]?.type === INITIAL;
  const isLast = index >= groups.length - 1;

  const report = (items: FeedbackPayload['items'], is_submit = false): Answer =>
    submitGroupPreConsultation({ is_submit, ...ids, items });

  const submitFormPreSurvey = async () => {
    if (!checkRequireAnswers(form.getAnswers(), questions)) return;
    try {
      const reply = await report(getListItemGroup(questions, false, true), true);
      if (responseSuccess(reply)) form.finish();
      else if (reply) tellNotSent(reply.data);
    } catch (error) {
      if (!(await hasArrived(error, () => getGroupsQuestionsSurvey(ids)))) throw error;
      form.finish();
    }
  };

  /** Of the first group that lacks an answer; "Next" passes those in the middle. */
  const openGroup = () =>
    groups.findIndex(({ questions: asked }) => !checkRequireAnswers(form.getAnswers(asked), asked));

  const expand = async ({ id }: FeedbackQuestion) => {
    const items = [{ question_id: id, is_skip: false, is_answer: true }];
    const reply = await submitExpandedQuestion({ is_submit: false, ...ids, items });
    if (!responseSuccess(reply)) return;
    const expanded = arrayFormat(reply?.data?.result?.groups);
    if (expanded.length > index + 1) {
      setGroups(expanded);
      setIndex(index + 1);
    } else {
      await submitFormPreSurvey();
    }
  };

  const onNextGroup = async () => {
    const [first] = questions;
    if ((isInitial || isLast) && !checkRequireAnswers(form.getAnswers(), questions)) return;
    try {
      if (!(await form.save())) return;
      if (isInitial && first) {
        await expand(first);
      } else if (isLast) {
        const open = openGroup();
        if (open < 0) await submitFormPreSurvey();
        else {
          setChecked(true);
          setIndex(open);
        }
      } else {
        setIndex(index + 1);
        report(getListItemGroup(questions, false, true)).catch(ignore);
      }
    } catch (error) {
      form.onFailure(error);
    }
  };

  const onBack = async () => {
    try {
      if (!(await form.save())) return;
    } catch (error) {
      form.onFailure(error);
      return;
    }
    report(getListItemGroup(arrayFormat(groups[index - 1]?.questions), false, false)).catch(ignore);
    let held = groups;
    try {
      const survey = bodyOf(await getGroupsQuestionsSurvey(ids));
      if (!survey) return;
      if (survey.has_done) {
        alertText('feedback.thanks_for_completing');
        return;
      }
      if (survey.groups?.length) held = survey.groups;
    } catch {
      // The groups that we hold will do
    }
    setGroups(held);
    setIndex(Math.min(index, held.length) - 1);
  };

  const onSkip = async () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    NavigationHelper.navigate('TabHome');
    // Not arrived: the closing page tells, and they are sent again later
    await form.save().catch(ignore);
    const [first] = questions;
    if (first) await report([{ question_id: first.id, is_skip: true }]).catch(ignore);
  };

  return {
    ...form,
    group,
    questions,
    /** The service may send a group without a list, which is an empty page, and an empty list, which is a fault. */
    hasNoQuestions: !groups.length || group?.questions?.length === 0,
    progress: index / (groups.length || 1),
    isFirst: index === 0,
    isLast,
    isInitial,
    isChecked,
    canGoOn: !(isInitial || isLast || isChecked) || checkRequireAnswers(form.answers, questions),
    isBusy,
    onNextGroup: () => run(onNextGroup),
    onBack: () => run(onBack),
    onSkip,
  };
}
