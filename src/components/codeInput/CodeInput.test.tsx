/*
 * Feeds text into a `CodeInput` whose value lives in a parent's state, then compares the digits
 * held and the codes reported.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import CodeInput from './CodeInput';

function Field({ first, onComplete }: { first: string; onComplete: (code: string) => void }) {
  const [code, setCode] = useState(first);
  return <CodeInput value={code} onChangeText={setCode} onComplete={onComplete} cellWidth={38} />;
}

// In the third row six digits follow the held 9, so they replace it instead of losing their last
// digit.
it.each([
  ['digits alone', '', '12a 3', '123', []],
  ['a code out of a message', '', 'Code: 123 456.', '123456', ['123456']],
  ['a code pasted after a first digit', '9', '9123456', '123456', ['123456']],
  ['no seventh digit', '123456', '1234567', '123456', []],
  ['the same text twice', '123456', '123456', '123456', []],
])('takes %s', (_, first, text, shown, completed) => {
  const onComplete = jest.fn();
  render(<Field first={first} onComplete={onComplete} />);
  fireEvent.changeText(screen.getByTestId('input-otp'), text);
  expect(screen.getByTestId('input-otp').props.value).toBe(shown);
  // Flattening keeps one entry per call, so a second report would fail too.
  expect(onComplete.mock.calls.flat()).toEqual(completed);
});
