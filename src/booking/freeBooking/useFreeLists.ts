import { getChannelSession, getListSlot, getListSlotV2 } from '../../core/booking/endpoints';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { channelQuery, slotQuery } from './freeRequests';
import type { FreeWizard } from './freeWizard';

export type FreeLists = ReturnType<typeof useFreeLists>;

/** What the steps let the customer choose from. */
export function useFreeLists(wizard: FreeWizard) {
  const config = useAppSelector((state) => state.global.configData.global_config);
  const { step, moved, channel, asked, isForQuestions } = wizard;
  const about = channelQuery(wizard);

  const loadChannels = async () => {
    const found = arrayFormat(bodyOf(await getChannelSession(about))?.results);
    // Nobody could go on without any
    return found.length ? found : undefined;
  };
  const loadSlots = async () => {
    const request = isForQuestions ? getListSlot : getListSlotV2;
    return bodyOf(await request(slotQuery(wizard, config, new Date())));
  };
  return {
    channels: useLoaded([about], loadChannels, step !== 'reports' && !moved),
    slots: useLoaded([about, channel?.id, asked], loadSlots, step === 'slot'),
  };
}
