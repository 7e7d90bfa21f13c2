/*
 * Shows the code input twice: once disabled with a full code, once live. In the live one the typed
 * text goes up through `onChangeText` and comes back as `value`, while a finished code is kept
 * apart and written below.
 */
import { useState } from 'react';
import CodeInput from '../../src/components/codeInput/CodeInput';
import Text from '../../src/components/elements/Text';
import { Dimens } from '../../src/foundation/theme/Dimens';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { State, States } from '../States';

/**
 * The disabled input has a constant value, so there is nothing to store.
 */
const ignore = () => undefined;

export default function CodeInputPage() {
  const [code, setCode] = useState('');
  // Set by `onComplete` alone. Editing `code` afterwards does not clear it, so the line below
  // keeps the last complete code until another one is reported.
  const [checked, setChecked] = useState('');
  return (
    <States>
      <State name="While it is checked">
        <CodeInput
          value="123456"
          onChangeText={ignore}
          onComplete={ignore}
          cellWidth={Dimens.screenWidth / 10}
          disabled
        />
      </State>
      <State name="Takes the focus; a code can be pasted">
        <CodeInput value={code} onChangeText={setCode} onComplete={setChecked} cellWidth={Dimens.screenWidth / 10} />
        <Text style={GlobalStyles.text12}>{checked && `Complete: ${checked}`}</Text>
      </State>
    </States>
  );
}
