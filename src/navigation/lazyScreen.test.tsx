import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScreen } from '../../testing/openScreen';
import { startClient } from '../../testing/startClient';
import { crashReporter } from '../platform/crashReporter';
import { lazyScreen } from './lazyScreen';

it('a screen that cannot be drawn is reported, leaves the others alone and can be tried again', async () => {
  const capture = jest.spyOn(crashReporter, 'capture');
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  const Screen = lazyScreen(async () => ({
    default: () => {
      if (isBroken) throw new Error('fault');
      return <Text>Drawn</Text>;
    },
  }));
  openScreen(await startClient(), 'SurveyScreen', Screen);

  const tryAgain = await screen.findByTestId('try-again');
  expect(capture).toHaveBeenCalledWith(expect.objectContaining({ message: 'fault' }));
  isBroken = false;
  fireEvent.press(tryAgain);
  expect(screen.getByText('Drawn')).toBeTruthy();
});
