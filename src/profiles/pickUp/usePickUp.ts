/*
 * Holds the state of ordering a pick-up and hands it to the screen as one object. `open` refills
 * the kits and the address before it shows the first view, and the toggles and the confirmed
 * address then change that state. On each render the request is built anew from it, so `canSend`
 * and `send` go by the same value. Sending ends in one of two ways: the codes that have arrived
 * are reported as ordered and the view closes, or the kits are loaded again.
 */
import { useState } from 'react';
import { pickUpOrdered } from '../../core/profiles/confirmed';
import { submitCollectionRequests } from '../../core/profiles/endpoints';
import { loadKits, useKits } from '../../core/profiles/loads';
import type { CollectionRequest, KitToCollect } from '../../core/profiles/records';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { useSendOnce } from '../../core/request/useSendOnce';
import { useAppSelector } from '../../core/store/hooks';
import { showAlert } from '../../foundation/popup';
import { collectionRequest, type Division, divisionOf, toggledKit } from './pickUpRules';

/** What stands over the home page; never two of them at once. */
type View = 'closed' | 'send' | 'kits' | 'address';

/** Kits that have left the list are picked up. */
async function findPickUp({ tessaron_ids: codes }: CollectionRequest): Promise<object | null | undefined> {
  // Three answers: a list that is missing is passed on as it is, null means that at least one of
  // the codes still waits, and an empty object that none does. With codes A and B sent and B still
  // listed, the answer is null.
  const waiting = await loadKits();
  return waiting && (waiting.some(({ tessaron_id = '' }) => codes.includes(tessaron_id)) ? null : {});
}

/** Somebody shall come for the user's samples. */
export function usePickUp(onSent: () => void) {
  const { content: kits = [], reload } = useKits();
  const user = useAppSelector(({ userprofile }) => userprofile.userprofile);
  const { isBusy, run } = useOneAtATime();
  const sendOnce = useSendOnce();
  const [view, setView] = useState<View>('closed');
  const [marked, setChosen] = useState<readonly KitToCollect[]>([]);
  const [division, setDivision] = useState<Division>(() => divisionOf(user.geo_division_data));
  const [street, setStreet] = useState('');
  const [note, setNote] = useState('');
  // Somebody comes already for those that have left the list
  const chosen = marked.filter(({ id }) => kits.some((kit) => kit.id === id));
  // Undefined as long as the ward, the street or a kit's code is missing, which keeps `canSend`
  // false and makes `send` return early.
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
      // All listed kits start out chosen, and a street from an earlier opening is dropped.
      setChosen(kits);
      setDivision(divisionOf(user.geo_division_data));
      setStreet('');
      setView('send');
    },
    // Starts from the filtered kits, not from `marked`, so that those gone from the list don't
    // count as the one that must stay chosen.
    toggle: (kit: KitToCollect) => setChosen(toggledKit(chosen, kit)),
    confirmAddress: (confirmed: Division, place: string) => {
      setDivision(confirmed);
      setStreet(place);
      setView('send');
    },
    send: () =>
      run(async () => {
        if (!request) return;
        const result = await sendOnce({
          sent: request,
          send: () => submitCollectionRequests(request),
          look: findPickUp,
        });
        // Without acceptance an earlier request may still have arrived. Its own codes count then,
        // since the choice can have changed in between.
        const arrived = result.is === 'accepted' ? request : result.earlier?.sent;
        if (arrived) {
          pickUpOrdered(arrived.tessaron_ids);
          setView('closed');
        } else reload();
        // Runs for an accepted request only; one that had arrived earlier closes the view too, but
        // gives at most the alert.
        if (result.is === 'accepted') onSent();
        else if (result.text) showAlert('', result.text);
      }),
  };
}
