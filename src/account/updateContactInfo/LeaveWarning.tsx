import Dialog from '../../components/dialog/Dialog';
import { useTexts } from '../../foundation/texts/useTexts';

interface Props {
  onStay: () => void;
  onLeave: () => void;
}

/** Tells what the user misses without a number and an address. */
export default function LeaveWarning({ onStay, onLeave }: Props) {
  const { t } = useTexts();
  return (
    <Dialog
      title={t('warning')}
      text={t('Tessaron_would_not')}
      onClose={onStay}
      buttons={[
        { title: t('update_contact_info'), onPress: onStay },
        { title: t('i_ll_udpate'), kind: 'outline', onPress: onLeave },
      ]}
    />
  );
}
