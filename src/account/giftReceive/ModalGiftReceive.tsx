import { useState } from 'react';
import { useGift } from '../../core/account/loads';
import type { GiftBox } from '../../core/account/records';
import { claimGift } from './claimGift';
import GiftDialog from './GiftDialog';
import GiftReceiveButton from './GiftReceiveButton';
import { countItems } from './giftRules';

/** A gift that waits: a button over all screens, and what it opens. However the gift is closed, it is claimed then. */
export default function ModalGiftReceive() {
  const gift = useGift();
  // Stays as it was opened, whatever is loaded meanwhile
  const [opened, setOpened] = useState<GiftBox>();
  const [state, setState] = useState<'waiting' | 'open' | 'claiming'>('waiting');
  const isWaiting = gift !== undefined && !gift.watched && state !== 'claiming';

  const open = () => {
    setOpened(gift);
    setState('open');
  };
  const close = async () => {
    if (state !== 'open' || !opened) return;
    setState('claiming');
    await claimGift(opened);
    setState('waiting');
  };

  return (
    <>
      {isWaiting && <GiftReceiveButton count={countItems(gift)} onPress={open} />}
      {opened && <GiftDialog gift={opened} isOpen={state === 'open'} close={close} />}
    </>
  );
}
