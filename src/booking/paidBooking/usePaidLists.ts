import type { Dispatch } from 'react';
import { useEffectEvent } from 'react';
import { getChannelSession, getListDuration, getListSlotV2 } from '../../core/booking/endpoints';
import { useWantedLoad } from '../../core/booking/useWantedLoad';
import { alertError } from '../../core/navigation/openers';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { reportsQuery, slotQuery } from './paidRequests';
import type { ListName, PaidEvent, PaidWizard } from './paidWizard';

/** The body, or an error that says why there is none. Whoever has signed out meanwhile is told nothing. */
async function contentOf<T>(request: Answer<T>): Promise<T> {
  const reply = await request;
  const body = bodyOf(reply);
  if (body === undefined) throw reply && { message: (reply.data as { message?: string } | undefined)?.message };
  return body;
}

/** What the steps let the customer choose from. */
export function usePaidLists(wizard: PaidWizard, dispatch: Dispatch<PaidEvent>): void {
  const config = useAppSelector((state) => state.global.configData.global_config);
  const isWaitedFor = useEffectEvent((list: ListName, run: number) => {
    const current = wizard[list];
    return current.is === 'loading' && current.run === run;
  });
  const orTell = async <T>(list: ListName, run: number, answer: Promise<T>): Promise<T | undefined> => {
    try {
      return await answer;
    } catch (error) {
      if (error && isWaitedFor(list, run)) alertError(error);
      return undefined;
    }
  };

  useWantedLoad(wizard.durations, async (run) => {
    const content = await orTell('durations', run, contentOf(getListDuration(reportsQuery(wizard))));
    dispatch({ type: 'loadEnded', list: 'durations', run, content });
  });
  useWantedLoad(wizard.channels, async (run) => {
    const content = await orTell('channels', run, contentOf(getChannelSession(reportsQuery(wizard))));
    dispatch({ type: 'loadEnded', list: 'channels', run, content: content && arrayFormat(content.results) });
  });
  useWantedLoad(wizard.slots, async (run) => {
    const content = await orTell('slots', run, contentOf(getListSlotV2(slotQuery(wizard, config, new Date()))));
    dispatch({ type: 'loadEnded', list: 'slots', run, content: content && arrayFormat(content) });
  });
}
