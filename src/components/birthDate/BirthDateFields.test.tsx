/*
 * Renders the three fields with a real form and types into them by test id, to check when the
 * focus moves on and which message the shared alert shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { useForm } from '../inputs/useForm';
import BirthDateFields from './BirthDateFields';
import { dayFaults, typedDay } from './typedDay';

function Form({ isBrief }: { isBrief?: boolean }) {
  return <BirthDateFields form={useForm(typedDay(''), dayFaults)} isBrief={isBrief} />;
}

const type = (part: string, text: string) => fireEvent.changeText(screen.getByTestId(`input-${part}`), text);

// "3" is too short, and "32" and "00" are full but impossible, so none of them moves the focus.
// "31" leads to the month and "12" to the year, which makes two calls.
it('goes on to the next field once a part is complete and possible', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockImplementation(() => undefined);
  render(<Form />);
  for (const day of ['3', '32', '00']) type('day', day);
  expect(focus).not.toHaveBeenCalled();
  type('day', '31');
  type('month', '12');
  expect(focus).toHaveBeenCalledTimes(2);
});

// No alert shows before a field has been touched. After that, a filled but wrong day and an
// emptied one give different messages in both modes.
it.each([
  [false, 'Invalid day', 'Required'],
  [true, 'Invalid date of birth', 'Please do not leave this field blank'],
])('says under all three what is wrong; briefly: %p', (isBrief, wrong, missing) => {
  render(<Form isBrief={isBrief} />);
  expect(screen.queryByRole('alert')).toBeNull();
  type('day', '32');
  expect(screen.getByRole('alert')).toHaveTextContent(wrong);
  type('day', '');
  expect(screen.getByRole('alert')).toHaveTextContent(missing);
});
