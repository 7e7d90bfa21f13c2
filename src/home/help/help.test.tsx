import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { buildKeys } from '../../foundation/config';
import HelpDetailScreen from './HelpDetailScreen';
import HelpScreen from './HelpScreen';
import { matching } from './matching';

beforeAll(() => Object.assign(buildKeys, { WEB_API: '/web-content' }));

const questions = ['Mẫu đầu tiên', 'Kết quả của tôi', 'Lấy mẫu'].map((question) => ({ question, answer: 'kit' }));

test.each([
  ['', [0, 1, 2]],
  ['MẪU', [0, 2]],
  ['mẫu đ', [0]],
  ['kit', []],
  ['  ', []],
])('a search for "%s" keeps the questions %j, in their order', (text, places) => {
  expect(matching([...questions, { answer: 'kit' }], text).slice(0, 3)).toEqual(
    places.map((place) => questions[place]),
  );
});

test('what was typed while the questions load holds for them, and a failed load can be repeated', async () => {
  const navigate = jest.spyOn(NavigationHelper, 'navigate').mockImplementation();
  const { service } = await startClient();
  service.world.rules.push({ path: '/web-content/', status: 500, times: 1 });
  render(<HelpScreen />);
  fireEvent.changeText(screen.getByTestId('search-question'), 'CHILD');
  fireEvent.press(await screen.findByTestId('try-again'));
  await screen.findByText('1. ');
  expect(screen.queryByText('2. ')).toBeNull();
  fireEvent.press(screen.getByText('1. '));
  expect(navigate).toHaveBeenCalledWith('HelpDetailScreen', {
    data: expect.objectContaining({ question: 'Can I test my child?' }),
  });
});

test.each([
  ['<p>● one<br>● two</p>', '• one\n• two'],
  [undefined, undefined],
])('the answer %j reads %j', (answer, text) => {
  const props = { route: { params: { data: { question: 'Why?', answer } } } };
  render(<HelpDetailScreen {...(props as unknown as ComponentProps<typeof HelpDetailScreen>)} />);
  screen.getByText('Why?');
  if (text) screen.getByText(text);
  else expect(screen.getAllByText(/\S/)).toHaveLength(1);
});
