/*
 * Offers a button for each kind of popup the app can open from code: alerts, confirmations, a full
 * modal and a bottom sheet. The buttons come from a table of functions, whose keys are also the
 * texts and test ids. The popups are opened by plain calls, so the page holds no state about what
 * is open.
 */
import { View } from 'react-native';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import LayerTitle from '../../src/components/layers/LayerTitle';
import { dismissPopup, showAlert, showBottomSheet, showConfirm, showFullModal } from '../../src/foundation/popup';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { States } from '../States';

const TITLE = 'Mẫu của bạn';
const LONG =
  'Mẫu nước bọt của bạn đã đến phòng xét nghiệm. Kết quả sẽ có sau khoảng bốn tuần, và chúng tôi sẽ báo cho bạn ngay khi báo cáo sẵn sàng.';

/**
 * The body for the modal and the sheet. It closes itself through dismissPopup, so it needs no
 * callback from whoever opened it. Despite its name, lines counts repeats of the whole LONG text.
 */
function Content({ lines }: { lines: number }) {
  const { Gutters, Fonts, Common } = useTheme();
  const { t } = useTexts();
  return (
    <>
      <View style={Gutters.size20Padding}>
        <LayerTitle style={Fonts.text18Semi}>{TITLE}</LayerTitle>
        <Text style={Fonts.text14}>{LONG.repeat(lines)}</Text>
      </View>
      <Touchable
        style={[Common.button.buttonBottom, Gutters.size20HMargin, Gutters.size20BMargin]}
        onPress={dismissPopup}
      >
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('close')}</Text>
      </Touchable>
    </>
  );
}

export default function PopupPage() {
  const { Common, Fonts } = useTheme();
  const { t } = useTexts();
  // The alerts run from one short text to twelve repeats of LONG, more than a card can be expected
  // to hold. The last case opens its second alert from the callback of the first, to check that
  // closing the one doesn't take the other with it.
  const cases = {
    alert: () => showAlert('', t('no_internet')),
    'long-alert': () => showAlert('Một tiêu đề dài hơn một dòng của thẻ', LONG),
    'endless-alert': () => showAlert('', LONG.repeat(12)),
    confirm: () => showConfirm('', t('no_internet'), t('yes'), t('no')),
    // Same texts as confirm, so that a difference on screen comes from the last three arguments.
    row: () => showConfirm('', t('no_internet'), t('yes'), t('no'), undefined, true, true),
    // An element is handed over here, not a component, so its props are fixed at the time of the
    // press.
    modal: () => showFullModal(<Content lines={1} />),
    sheet: () => showBottomSheet(<Content lines={2} />),
    'alert-after-alert': () =>
      showAlert('First', 'The next one opens from the answer', () => showAlert('Second', 'Still here')),
  };

  return (
    <States>
      {Object.entries(cases).map(([name, open]) => (
        <Touchable key={name} style={Common.button.buttonOutline} onPress={open} testID={name}>
          <Text style={Fonts.textlightBlue}>{name}</Text>
        </Touchable>
      ))}
    </States>
  );
}
