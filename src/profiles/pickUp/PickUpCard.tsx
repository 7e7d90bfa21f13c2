import { lateComponent } from '../../components/lateComponent';
import { useCanAccessFeature } from '../../core/store/hooks';
import { USER_PEMISSION } from '../../foundation/constants/permissions';
import { dismissPopup, showFullModal } from '../../foundation/popup';
import CardNotifySendSample from './CardNotifySendSample';
import PickUpSent from './PickUpSent';
import { usePickUp } from './usePickUp';

/** The home page shows before their code is there. */
const PickUpDialogs = lateComponent(() => import('./PickUpDialogs'));

const tellSent = () => showFullModal(<PickUpSent onClose={dismissPopup} />);

/** As long as kits wait at home: how to have them picked up. */
export default function PickUpCard() {
  const isNewHome = useCanAccessFeature(USER_PEMISSION.ACCESS_NEW_HOMEPAGE);
  const pickUp = usePickUp(tellSent);

  if (!pickUp.kits.length) return null;
  return (
    <>
      <CardNotifySendSample onPress={pickUp.open} access_new_homepage={isNewHome} />
      <PickUpDialogs pickUp={pickUp} />
    </>
  );
}
