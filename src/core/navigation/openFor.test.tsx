import { act } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from './NavigationHelper';
import { openFor } from './openFor';
import type { RouteParams } from './routes';

const lead = { id: 7 };

it.each([
  ['its answer', lead, (page: RouteParams['LeadSelection']) => page.answer(lead)],
  ['nothing once it has been closed', undefined, () => NavigationHelper.goBack()],
  ['nothing once something else has closed it', undefined, () => NavigationHelper.navigate('TabHome')],
  ['nothing while it is covered', 'waits', () => NavigationHelper.navigate('HelpScreen')],
])('a page gives %s', async (_, expected, leave) => {
  const { route } = openScreen(await startClient(), 'ContactScreen', () => null);
  let answer: unknown = 'waits';
  await act(async () => {
    void openFor('LeadSelection', {}).then((given) => {
      answer = given;
    });
  });
  expect([route()?.name, answer]).toEqual(['LeadSelection', 'waits']);
  await act(async () => leave(route()?.params as RouteParams['LeadSelection']));
  expect(answer).toBe(expected);
});
