import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { startAfresh } from './startAfresh';

const Wizard = startAfresh(({ route: { params } }: { route: { params?: { id: number } } }) => {
  const [own] = useState(params?.id);
  const [presses, setPresses] = useState(0);
  return <Text onPress={() => setPresses(presses + 1)}>{`${own}: ${presses}`}</Text>;
});

it('keeps what was entered for one record, and nothing of it for the next', () => {
  const first = { id: 1 };
  render(<Wizard route={{ params: first }} />);
  fireEvent.press(screen.getByText('1: 0'));
  screen.rerender(<Wizard route={{ params: first }} />);
  expect(screen.getByText('1: 1')).toBeOnTheScreen();
  screen.rerender(<Wizard route={{ params: { id: 2 } }} />);
  expect(screen.getByText('2: 0')).toBeOnTheScreen();
});
