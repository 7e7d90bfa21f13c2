/*
 * Drives the field through a real form with a small check of its own, and looks at what is drawn,
 * what a screen reader is given and what the form stores. `show` renders the form and hands back
 * an object that later renders keep up to date, while `type` replaces the text of the field. Most
 * expectations wait, since the form's state and messages may settle after the key.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import AuthInput from './AuthInput';
import type { AuthInputProps } from './inputProps';
import { useForm } from './useForm';

interface Values {
  email: string;
  name: string;
}

const initial: Values = { email: '', name: '' };

/**
 * Any prop of the field can be replaced by a test; `onDraw` gets the form's values at each render.
 */
interface FormProps extends Partial<AuthInputProps<Values>> {
  onDraw: (values: Values) => void;
}

function Form({ onDraw, ...props }: FormProps) {
  // Only the e-mail address is checked, so `name` never has a message. 'a' fails and 'a@' passes.
  const form = useForm(initial, ({ email }) => (email.includes('@') ? {} : { email: 'invalid_email' }));
  onDraw(form.values);
  return <AuthInput form={form} field="email" desText="A hint" testID="field" {...props} />;
}

function show(props: Partial<AuthInputProps<Values>> = {}) {
  // The same object is filled again at each render. Read `values` from it late: a copy taken right
  // after `show` would keep the values of that moment.
  const shown: { values?: Values } = {};
  const onDraw = (values: Values) => {
    shown.values = values;
  };
  render(<Form onDraw={onDraw} {...props} />);
  return shown;
}

/**
 * The text is the whole new content, not a key added to the old one: 'a@' follows 'a' as the full
 * value.
 */
const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);

test('a message shows from the first change on, and goes with the key that mends the value', async () => {
  show();
  await waitFor(() => expect(screen.getByText('A hint')).toBeVisible());
  type('a');
  expect(await screen.findByText('Invalid email address')).toBeVisible();
  type('a@');
  expect(await screen.findByText('A hint')).toBeVisible();
});

test('a screen reader hears with the field what is wrong with it', () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation(() => undefined);
  show();
  // A function, so that the props are looked up anew after a change instead of being kept from an
  // earlier render.
  const field = () => screen.getByTestId('field').props;
  expect(field()).toMatchObject({ 'aria-invalid': false, accessibilityHint: 'A hint' });
  type('a');
  expect(field()).toMatchObject({ 'aria-invalid': true, accessibilityHint: 'Invalid email address' });
  // The description must name the element that carries the message, or a browser would read
  // nothing with the field.
  expect(screen.getByRole('alert').props.id).toBe(field()['aria-describedby']);
  fireEvent(screen.getByTestId('field'), 'blur');
  expect(speak).toHaveBeenCalledWith('Invalid email address');
});

test('an e-mail address is kept without the blanks around it, any other text with them', async () => {
  const onChangeText = jest.fn();
  const address = show({ onChangeText });
  type(' a@b ');
  await waitFor(() => expect(address.values?.email).toBe('a@b'));
  // The listener gets the text as typed, blanks included; trimming concerns the stored value
  // alone.
  expect(onChangeText).toHaveBeenCalledWith(' a@b ');

  // Takes the first form away before the second is drawn, so one field at a time has the test id.
  screen.unmount();
  const name = show({ field: 'name' });
  type(' An ');
  await waitFor(() => expect(name.values?.name).toBe(' An '));
});

test('a field that hides its message still shows that something is wrong', async () => {
  show({ hideErr: true });
  type('a');
  // The field was never focused here, so the red can't be competing with the focus colour. The
  // hint stays because the line below the field is given no message.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('"borderBottomColor":"red"'));
  expect(screen.queryByText('Invalid email address')).toBeNull();
  expect(screen.getByText('A hint')).toBeVisible();
});
