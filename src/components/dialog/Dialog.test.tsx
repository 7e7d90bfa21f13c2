import { fireEvent, render, screen } from '@testing-library/react-native';
import { pressBack } from '../../platform/back/listeners';
import LayerHost from '../layers/LayerHost';
import Dialog, { type DialogProps } from './Dialog';

const show = (props: Partial<DialogProps>) =>
  render(
    <LayerHost>
      <Dialog title="Cancel the payment?" {...props} />
    </LayerHost>,
  );
const backdrop = () => screen.getByTestId('dialog-backdrop', { includeHiddenElements: true });

test('a press beside it, Back and a screen reader can close it', () => {
  const onClose = jest.fn();
  show({ onClose });
  fireEvent.press(backdrop());
  pressBack();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(3);
});

test('one that wants an answer is closed by its buttons alone, and nothing offers more', () => {
  const onPress = jest.fn();
  show({ buttons: [{ title: 'Stay', onPress }] });
  fireEvent.press(backdrop());
  expect(pressBack()).toBe(true);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Stay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
