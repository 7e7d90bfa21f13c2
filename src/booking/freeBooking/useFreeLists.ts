import type { Dispatch } from 'react';
import { getChannelSession, getListSlot, getListSlotV2 } from '../../core/booking/endpoints';
import { useWantedLoad } from '../../core/booking/useWantedLoad';
import { bodyOf } from '../../core/request/reply';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { channelQuery, slotQuery } from './freeRequests';
import type { FreeEvent, FreeWizard } from './freeWizard';

/** What the steps let the customer choose from. */
export function useFreeLists(wizard: FreeWizard, dispatch: Dispatch<FreeEvent>): void {
  const config = useAppSelector((state) => state.global.configData.global_config);

  useWantedLoad(wizard.channels, async (run) => {
    const body = await getChannelSession(channelQuery(wizard)).then(bodyOf, () => undefined);
    dispatch({ type: 'loadEnded', list: 'channels', run, content: body && arrayFormat(body.results) });
  });
  useWantedLoad(wizard.slots, async (run) => {
    const request = wizard.isForQuestions ? getListSlot : getListSlotV2;
    const body = await request(slotQuery(wizard, config, new Date())).then(bodyOf, () => undefined);
    dispatch({ type: 'loadEnded', list: 'slots', run, content: body && arrayFormat(body) });
  });
}
