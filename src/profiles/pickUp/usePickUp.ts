import { useState } from 'react';
import { actionGetKitsCollect, actionUpdateKitsCollect } from '../../core/account/userProfileSlice';
import { getAvailableKitsToCollect, submitCollectionRequests } from '../../core/profiles/endpoints';
import type { KitToCollect } from '../../core/profiles/records';
import { bodyOf } from '../../core/request/reply';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { writeResult } from '../../core/request/writeResult';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { collectionRequest, type Division, divisionOf, toggledKit } from './pickUpRules';

/** What stands over the home page; never two of them at once. */
type View = 'closed' | 'send' | 'kits' | 'address';

const kitsThatWait = async () => {
  const list = await Promise.resolve(getAvailableKitsToCollect()).then(bodyOf, () => undefined);
  return Array.isArray(list) ? list : undefined;
};

/** Somebody shall come for the user's samples. */
export function usePickUp(onSent: () => void) {
  const dispatch = useAppDispatch();
  const kits = useAppSelector(({ userprofile }) => userprofile.kitsCollect);
  const user = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const { isBusy, run } = useOneAtATime();
  const [view, setView] = useState<View>('closed');
  const [marked, setChosen] = useState<readonly KitToCollect[]>(kits);
  const [division, setDivision] = useState<Division>(() => divisionOf(user.geo_division_data));
  const [street, setStreet] = useState('');
  const [note, setNote] = useState('');
  // Somebody comes already for those that have left the list: a request without an answer may have arrived
  const chosen = marked.filter(({ id }) => kits.some((kit) => kit.id === id));
  const request = collectionRequest({ userId: user.id ?? 0, kits: chosen, division, street, note });

  return {
    kits,
    view,
    setView,
    chosen,
    division,
    street,
    note,
    setNote,
    canSend: Boolean(request),
    isSending: isBusy,
    open: () => {
      setChosen(kits);
      setDivision(divisionOf(user.geo_division_data));
      setStreet('');
      setView('send');
    },
    toggle: (kit: KitToCollect) => setChosen(toggledKit(chosen, kit)),
    confirmAddress: (confirmed: Division, place: string) => {
      setDivision(confirmed);
      setStreet(place);
      setView('send');
    },
    send: () =>
      run(async () => {
        if (!request) return;
        const result = await writeResult(submitCollectionRequests(request));
        // Without an answer the list tells whether somebody will come
        const waiting = result.is === 'unclear' ? await kitsThatWait() : undefined;
        if (waiting) dispatch(actionUpdateKitsCollect(waiting));
        const isOrdered = waiting && !waiting.some(({ id }) => chosen.some((kit) => kit.id === id));
        if (result.is === 'accepted' || isOrdered) {
          if (!waiting) dispatch(actionUpdateKitsCollect(kits.filter((kit) => !chosen.includes(kit))));
          dispatch(actionGetKitsCollect());
          setView('closed');
          onSent();
        } else if (result.text) showAlert('', result.text);
      }),
  };
}
