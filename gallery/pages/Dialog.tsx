/*
 * Opens one dialog at a time from a table of cases, to compare questions, news, forms and long
 * texts. A button stores the name of its case, the name picks the props, and the dialog's own
 * buttons clear the name again.
 */
import { useState } from 'react';
import Dialog, { type DialogProps } from '../../src/components/dialog/Dialog';
import Button from '../../src/components/elements/Button';
import InputText from '../../src/components/inputs/InputText';
import { Images } from '../../src/foundation/theme/Images';
import { States } from '../States';

/**
 * The space at the end keeps the sentences apart when the long case repeats them 20 times.
 */
const WORDS = 'Mẫu nước bọt của bạn đã đến phòng xét nghiệm. Kết quả sẽ có sau khoảng bốn tuần. ';

export default function DialogPage() {
  // Undefined means that no dialog is open.
  const [name, setName] = useState<string>();
  const close = () => setName(undefined);

  // A new case needs just an entry here: its key becomes the title and test id of a button and the
  // name that is stored. 'success' and 'form' pass no `onClose`, so from the page's side their
  // buttons are the way out, and each of those must call `close`.
  const cases: Record<string, DialogProps> = {
    question: {
      title: 'Are you sure you want to cancel your payment?',
      onClose: close,
      buttons: [
        { title: 'Cancel payment', kind: 'danger', onPress: close },
        { title: 'Continue payment', onPress: close },
      ],
    },
    'two-short-buttons': {
      title: 'Cảnh báo',
      text: WORDS,
      onClose: close,
      buttons: [
        { title: 'Hủy', kind: 'outline', onPress: close },
        { title: 'Xác nhận', onPress: close },
      ],
    },
    success: {
      title: 'Payment successful',
      text: 'Tessaron will send you a saliva collecting kit within 1 – 3 working days.',
      sign: Images.icon_doru_withdrawal_success,
      buttons: [
        { title: 'View receipt details', kind: 'link', onPress: close },
        { title: 'Back to home page', kind: 'link', onPress: close },
      ],
    },
    form: {
      title: 'I want Tessaron to take 1 saliva sample of:',
      isForm: true,
      children: <InputText placeholder="Note (if any)" accessibilityLabel="Note" />,
      buttons: [
        { title: 'Cancel', kind: 'outline', onPress: close },
        { title: 'Confirm', onPress: close },
      ],
    },
    long: {
      title: 'Điều khoản',
      text: WORDS.repeat(20),
      onClose: close,
      buttons: [{ title: 'Đóng', onPress: close }],
    },
  };
  // A name without an entry gives undefined as well, and then no dialog is drawn.
  const shown = name === undefined ? undefined : cases[name];

  return (
    <States>
      {Object.keys(cases).map((each) => (
        <Button key={each} title={each} kind="outline" onPress={() => setName(each)} testID={each} />
      ))}
      {shown && <Dialog {...shown} />}
    </States>
  );
}
