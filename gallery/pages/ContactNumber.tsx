/*
 * Opens the parts that change a person's contact number: the sheet for the number, the dialog for
 * the code and the notice afterwards. Four buttons come from one table of actions; two choose a
 * person and open the sheet, the others turn a flag on. The sheet stays mounted and is opened
 * through a ref, while the dialog and the notice are mounted by their flags. A change reported by
 * the sheet leads to the same notice as the 'updated' button.
 */
import { useRef, useState } from 'react';
import CodeDialog from '../../src/components/contactNumber/CodeDialog';
import ContactUpdated from '../../src/components/contactNumber/ContactUpdated';
import ModalUpdatePhone from '../../src/components/contactNumber/ModalUpdatePhone';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import type { LiteCustomer } from '../../src/core/profiles/records';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { States } from '../States';

/**
 * The keys are used as button titles and test ids, and the notice below looks its two people up by
 * them, so renaming one means changing it there as well. The second person has no phone fields at
 * all, not empty ones.
 */
const PEOPLE: Record<string, LiteCustomer> = {
  'with-number': {
    id: 1,
    name: 'Trần Quốc Bảo',
    phone: '84912345678',
    country_code: '84',
    national_number: '912345678',
  },
  'without-number': { id: 2, name: 'Công Tằng Tôn Nữ Thị Ngọc Bích Phương' },
};
/**
 * The codes here carry a plus sign, unlike those in `PEOPLE`, so the sheet meets both ways of
 * writing a number.
 */
const ME = { phone: '+84901234567', phone_country_code: '+84', phone_national_number: '901234567' };

export default function ContactNumberPage() {
  const { Common, Fonts } = useTheme();
  const { t } = useTexts();
  const sheet = useRef<SheetHandle>(null);
  // Undefined until one of the two people is chosen; the sheet is rendered before that, without a
  // customer.
  const [person, setPerson] = useState<LiteCustomer>();
  const [isAsking, setAsking] = useState(false);
  const [code, setCode] = useState('');
  const [isUpdated, setUpdated] = useState(false);

  const cancelCode = () => setAsking(false);
  // Checking, sending again and cancelling all run `cancelCode`, so whichever of them the dialog
  // calls closes it. `code` lives in the page and is not cleared on closing: the digits typed
  // before are there when the dialog opens again.
  const entry = { code, setCode, checkCode: cancelCode, resend: cancelCode, cancelCode };

  // The people's entries are spread in first, then the two fixed ones. A person under the key
  // 'code' or 'updated' would lose the button to the fixed action.
  const actions: Record<string, () => void> = {
    ...Object.fromEntries(
      Object.entries(PEOPLE).map(([name, chosen]) => [
        name,
        () => {
          // The new person reaches the sheet with the render after this press, while `open` is
          // called at once. The sheet must therefore follow its `customer` prop and not rely on
          // what it had when it was opened.
          setPerson(chosen);
          sheet.current?.open();
        },
      ]),
    ),
    code: () => setAsking(true),
    updated: () => setUpdated(true),
  };

  return (
    <States>
      {Object.entries(actions).map(([name, act]) => (
        <Touchable key={name} style={Common.button.buttonOutline} onPress={act} testID={name}>
          <Text style={Fonts.textlightBlue}>{name}</Text>
        </Touchable>
      ))}
      <ModalUpdatePhone refModalPhone={sheet} customer={person} userprofile={ME} onChanged={() => setUpdated(true)} />
      {isAsking && <CodeDialog phone={ME.phone} secondsToResend={90} isLoading={false} {...entry} />}
      {isUpdated && (
        <ContactUpdated
          former={PEOPLE['without-number'] ?? { id: 2 }}
          updated={PEOPLE['with-number'] ?? { id: 1 }}
          note={t('booking.information_is_saved')}
          buttonTitle={t('done')}
          onClose={() => setUpdated(false)}
        />
      )}
    </States>
  );
}
