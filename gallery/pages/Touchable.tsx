import { useState } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

export default function TouchablePage() {
  const { Common, Fonts } = useTheme();
  const [count, setCount] = useState(0);
  const label = [Fonts.text16Semi, Fonts.textWhite];
  const press = () => setCount(count + 1);

  return (
    <States>
      <State name="Ready">
        <Touchable style={Common.button.buttonBottom} onPress={press} testID="ready">
          <Text style={label}>Continue</Text>
        </Touchable>
        <Text style={Fonts.text12}>Pressed {count} times</Text>
      </State>
      <State name="Only while connected">
        <Touchable style={Common.button.buttonBottom} onPress={press} preCheckInternet testID="connected">
          <Text style={label}>Tiếp tục</Text>
        </Touchable>
      </State>
      <State name="Loading">
        <Touchable style={Common.button.buttonBottom} onPress={press} loading>
          <Text style={label}>Continue</Text>
        </Touchable>
      </State>
      <State name="Loading on white">
        <Touchable style={Common.button.buttonOutline} onPress={press} loading spinColor="#5086f2" />
      </State>
      <State name="Disabled">
        <Touchable style={Common.button.buttonBottom} onPress={press} disable>
          <Text style={label}>Continue</Text>
        </Touchable>
      </State>
    </States>
  );
}
