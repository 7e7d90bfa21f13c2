import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import AuthInput from './AuthInput';
import type { AuthInputProps } from './inputProps';

interface Values {
  email: string;
  name: string;
}

const validate = ({ email, name }: Values) => ({
  ...(email.includes('@') ? {} : { email: 'No address' }),
  ...(name ? {} : { name: 'No name' }),
});

function show(props: Partial<AuthInputProps<Values>> = {}) {
  const form: { values?: Values } = {};
  render(
    <Formik initialValues={{ email: '', name: '' }} validate={validate} validateOnMount onSubmit={() => undefined}>
      {(formik) => {
        form.values = formik.values;
        return <AuthInput formikProps={formik} formikKey="email" desText="A hint" testID="field" {...props} />;
      }}
    </Formik>,
  );
  return form;
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);

test('a message shows from the first change on, and goes with the key that mends the value', async () => {
  show();
  await waitFor(() => expect(screen.getByText('A hint')).toBeVisible());
  type('a');
  expect(await screen.findByText('No address')).toBeVisible();
  type('a@');
  expect(await screen.findByText('A hint')).toBeVisible();
});

test('an e-mail address is kept without the blanks around it, any other text with them', async () => {
  const onChangeText = jest.fn();
  const address = show({ onChangeText });
  type(' a@b ');
  await waitFor(() => expect(address.values?.email).toBe('a@b'));
  expect(onChangeText).toHaveBeenCalledWith(' a@b ');

  screen.unmount();
  const name = show({ formikKey: 'name' });
  type(' An ');
  await waitFor(() => expect(name.values?.name).toBe(' An '));
});

test('a field that hides its message still shows that something is wrong', async () => {
  show({ hideErr: true });
  type('a');
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('"borderBottomColor":"red"'));
  expect(screen.queryByText('No address')).toBeNull();
  expect(screen.getByText('A hint')).toBeVisible();
});
