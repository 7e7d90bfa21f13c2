import { useRef } from 'react';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import CardNotifyHolder from '../../components/skeletons/CardNotifyHolder';
import { useAppSelector } from '../../core/store/hooks';
import { grants } from '../../foundation/access';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { dismissPopup, showFullModal } from '../../foundation/popup';
import CardNotifySendSample from './CardNotifySendSample';
import KitChooser from './KitChooser';
import ModalSendSample from './ModalSendSample';
import ModalUpdateAddress from './ModalUpdateAddress';
import PickUpSent from './PickUpSent';
import { usePickUp } from './usePickUp';

const tellSent = () => showFullModal(<PickUpSent onClose={dismissPopup} />);

/** As long as kits wait at home: how to have them picked up. */
export default function PickUpCard() {
  const kitSheet = useRef<SheetHandle>(null);
  const isUnknown = useAppSelector(({ userprofile }) => userprofile.loadingKitsCollect && !userprofile.userprofile.id);
  const isNewHome = useAppSelector(({ global }) =>
    grants(global.configData.features_access, USER_PEMISSION.ACCESS_NEW_HOMEPAGE),
  );
  const pickUp = usePickUp(tellSent);

  if (!pickUp.kits.length) return null;
  if (isUnknown) return <CardNotifyHolder />;
  return (
    <>
      <CardNotifySendSample onPress={pickUp.open} access_new_homepage={isNewHome} />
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
