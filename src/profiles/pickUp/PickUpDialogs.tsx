/*
 * Joins the three parts of a pick-up request and steers them by pickUp.view: 'send' shows the
 * request, 'kits' belongs to the chooser, 'address' to the address form, and 'closed' hides the
 * request. Leaving the chooser or cancelling the address leads back to 'send', while a press
 * beside the address form closes the whole.
 */
import { useRef } from 'react';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import KitChooser from './KitChooser';
import ModalSendSample from './ModalSendSample';
import ModalUpdateAddress from './ModalUpdateAddress';
import type { usePickUp } from './usePickUp';

interface Props {
  pickUp: ReturnType<typeof usePickUp>;
}

/** The request for a pick-up, with its kits and its address. */
export default function PickUpDialogs({ pickUp }: Props) {
  // The chooser stays mounted and is opened through this ref, so the view alone doesn't show it.
  const kitSheet = useRef<SheetHandle>(null);
  return (
    <>
      <ModalSendSample
        isOpen={pickUp.view === 'send'}
        kitsCollect={pickUp.kits}
        listKitSelect={pickUp.chosen}
        division={pickUp.division}
        customerAddress={pickUp.street}
        note={pickUp.note}
        setNote={pickUp.setNote}
        loading={pickUp.isSending}
        canSend={pickUp.canSend}
        onClose={() => pickUp.setView('closed')}
        onEditKit={() => {
          // Both steps are needed: the view hides the request, the ref opens the sheet.
          pickUp.setView('kits');
          kitSheet.current?.open();
        }}
        showAddressModal={() => pickUp.setView('address')}
        submitRequest={pickUp.send}
      />
      <KitChooser
        sheet={kitSheet}
        kits={pickUp.kits}
        chosen={pickUp.chosen}
        onSelect={pickUp.toggle}
        onClose={() => pickUp.setView('send')}
      />
      {pickUp.view === 'address' && (
        <ModalUpdateAddress
          division={pickUp.division}
          customerAddress={pickUp.street}
          onConfirm={pickUp.confirmAddress}
          cancelChangeAddress={() => pickUp.setView('send')}
          onClose={() => pickUp.setView('closed')}
        />
      )}
    </>
  );
}
