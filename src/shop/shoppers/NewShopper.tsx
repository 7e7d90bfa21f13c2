import { useEffect, useRef, useState } from 'react';
import Dialog from '../../components/dialog/Dialog';
import InputText from '../../components/inputs/InputText';
import type { InputHandle } from '../../components/inputs/inputProps';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { nameField } from './nameField';

interface Props {
  isOpen: boolean;
  isBusy: boolean;
  onClose: () => void;
  /** Creates the person and calls `onEnd`, whatever comes of it. */
  onDone: (name: string, onEnd: () => void) => void;
}

/** Somebody else to shop for. What was typed is still there when it is opened again. */
export default function NewShopper({ isOpen, isBusy, onClose, onDone }: Props) {
  const { t } = useTexts();
  const [name, setName] = useState('');
  const field = useRef<InputHandle>(null);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const finish = () => {
    if (!name.trim() || isBusy) return;
    onDone(name, () => {
      setName('');
      onClose();
    });
  };
  const title = t('cart_and_shop.by_for_whom');

  return (
    <Dialog
      isOpen={isOpen}
      isForm
      title={title}
      onClose={onClose}
      buttons={[
        { kind: 'outline', title: t('cancel'), onPress: onClose },
        {
          title: 'OK',
          disabled: !name.trim(),
          onPress: finish,
          loading: isBusy,
          eventName: AnalyticTracking.shopfor.CLICK_CREATE_SHOPPING_PROFILE,
          eventParams: { name },
          testID: 'button-create-shopper',
        },
      ]}
    >
      <InputText
        ref={field}
        value={name}
        onChangeText={setName}
        onSubmitEditing={finish}
        containerStyle={nameField.box}
        style={nameField.text}
        aria-label={title}
        placeholder={t('cart_and_shop.input_name_any')}
        testID="input-new-shopper"
      />
    </Dialog>
  );
}
