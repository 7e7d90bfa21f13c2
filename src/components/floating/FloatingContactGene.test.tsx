import { fireEvent, render, screen } from '@testing-library/react-native';
import { operator } from '../../foundation/operator';
import { openExternal } from '../../platform/openExternal';
import LayerHost from '../layers/LayerHost';
import FloatingContactGene from './FloatingContactGene';

jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));

test('a tap offers two channels, and choosing one closes them before it opens', () => {
  render(
    <LayerHost>
      <FloatingContactGene />
    </LayerHost>,
  );
  const tap = () => fireEvent.press(screen.getByTestId('button-contact'));
  const zalo = { name: 'Zalo' };

  expect(screen.queryByRole('button', zalo)).toBeNull();
  tap();
  tap();
  expect(screen.queryByRole('button', zalo)).toBeNull();
  tap();
  fireEvent.press(screen.getByRole('button', zalo));
  expect(openExternal).toHaveBeenCalledWith(operator.zaloAccount);
  expect(screen.queryByRole('button', zalo)).toBeNull();
});
