import Dialog from '../../components/dialog/Dialog';
import { lineName } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { escapeHtml } from '../../foundation/html/escapeHtml';
import { plainText } from '../../foundation/html/parseHtml';
import type { EventParams } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';

interface Props {
  /** What shall go; absent: nothing is asked. */
  line: CartItem | undefined;
  onRemove: () => void;
  onCancel: () => void;
  eventName: string;
  eventParams?: EventParams;
  cancelEvent?: string;
  cancelParams?: EventParams;
}

/** Asks before something leaves the cart. */
export default function ModalRemoveCart({ line, onRemove, onCancel, ...events }: Props) {
  const { eventName, eventParams, cancelEvent, cancelParams } = events;
  const { t } = useTexts();
  if (!line) return null;
  return (
    <Dialog
      title={plainText(t('remove_from_cart', { service: escapeHtml(lineName(line)) }))}
      onClose={onCancel}
      buttons={[
        { title: t('cancel'), kind: 'outline', onPress: onCancel, eventName: cancelEvent, eventParams: cancelParams },
        { title: t('remove'), onPress: onRemove, eventName, eventParams, testID: 'confirm-remove' },
      ]}
      testID="remove-dialog"
    />
  );
}
