import { useState } from 'react';
import type { GiftBox } from '../../core/account/records';
import { useAppSelector } from '../../core/store/hooks';
import { claimGift } from './claimGift';
import GiftDialog from './GiftDialog';
import GiftReceiveButton from './GiftReceiveButton';
import { countItems } from './giftRules';

/** A gift that waits: a button over all screens, and what it opens. However the gift is closed, it is claimed then. */
export default function ModalGiftReceive() {
  const gift = useAppSelector(({ userprofile }) => userprofile.giftBox);
  // Stays as it was opened, whatever the store learns meanwhile
  const [opened, setOpened] = useState<GiftBox>();
  const [state, setState] = useState<'waiting' | 'open' | 'claiming'>('waiting');
  const isWaiting = Boolean(gift.id) && !gift.watched && state !== 'claiming';

  const open = () => {
    setOpened(gift);
    setState('open');
  };
  const close = async () => {
    if (state !== 'open' || !opened?.id) return;
    setState('claiming');
    await claimGift(opened.id);
    setState('waiting');
  };

  return (
    <>
      {isWaiting && <GiftReceiveButton count={countItems(gift)} onPress={open} />}
      {opened && <GiftDialog gift={opened} isOpen={state === 'open'} close={close} />}
    </>
  );
}
