/*
 * Shows the copy button beside an order code, and alone with another icon. What is to be copied
 * comes in as `value`, separately from any text on the page, and `label` names it.
 */
import { View } from 'react-native';
import CopyButton from '../../src/components/copy/CopyButton';
import Text from '../../src/components/elements/Text';
import { Images } from '../../src/foundation/theme/Images';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

/**
 * The order code is written twice, in the text and in `value`. Change both together, or the button
 * gets another code than the one in view.
 */
export default function CopyButtonPage() {
  const { Fonts, Layout } = useTheme();
  return (
    <States>
      <State name="Beside a code">
        <View style={Layout.rowHCenter}>
          <Text style={Fonts.text16Semi}>TS-240113-0042</Text>
          <CopyButton value="TS-240113-0042" label="Order code" testID="copy" />
        </View>
      </State>
      <State name="With another icon">
        <CopyButton value="AN2026" label="Your code" icon={Images.IC_CLIPBOARD_REFERRAL} />
      </State>
    </States>
  );
}
