/*
 * Renders the contact button in a layer host and checks two things: that taps open and close its
 * channels, and that a moved page sends it aside while a moved overlay does not.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { operator } from '../../foundation/operator';
import { openExternal } from '../../platform/openExternal';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import LayerHost from '../layers/LayerHost';
import Draggable from './Draggable';
import FloatingContactGene from './FloatingContactGene';

jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));

test('a tap offers two channels, and choosing one closes them before it opens', () => {
  render(
    <LayerHost>
      <FloatingContactGene />
    </LayerHost>,
  );
  // The button is looked up anew for every tap, so no tap goes to an element from an earlier
  // render.
  const tap = () => fireEvent.press(screen.getByTestId('button-contact'));
  const zalo = { name: 'Zalo' };

  expect(screen.queryByRole('button', zalo)).toBeNull();
  tap();
  // The second tap closes what the first one opened, hence no Zalo button is found after the pair.
  tap();
  expect(screen.queryByRole('button', zalo)).toBeNull();
  tap();
  fireEvent.press(screen.getByRole('button', zalo));
  expect(openExternal).toHaveBeenCalledWith(operator.zaloAccount);
  expect(screen.queryByRole('button', zalo)).toBeNull();
});

test('the button makes way when a page is moved onwards, not when something over it is', () => {
  render(
    <LayerHost>
      <Text>page</Text>
      <Floating level={Level.button}>
        <Text>over it</Text>
      </Floating>
      <FloatingContactGene />
    </LayerHost>,
  );
  const isAside = () => screen.UNSAFE_getByType(Draggable).props.isAside;
  const moveUp = (text: string) => {
    // Two moves are needed: the first sets the height to compare with, and the second, 100 higher
    // up, counts as moving towards the page's end.
    for (const pageY of [500, 400]) fireEvent(screen.getByText(text), 'touchMove', { nativeEvent: { pageY } });
  };
  // The overlay goes first, while the button is still in place; after the page has moved, a false
  // could no longer be expected.
  moveUp('over it');
  expect(isAside()).toBe(false);
  moveUp('page');
  expect(isAside()).toBe(true);
});
