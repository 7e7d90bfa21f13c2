import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { actionUpdateUserProfile } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import LeadDetail from './LeadDetail';

test('a lead of whom few members are known is neither shown as empty nor changed before the others are there', async () => {
  const client = await startClient();
  client.store.dispatch(actionUpdateUserProfile(structuredClone(client.signIn('adv').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true }));
  client.service.world.rules.push({ path: '/api/v1/affiliate-lead/3102/', status: 500, times: 1 });
  openScreen(client, 'LeadDetailScreen', LeadDetail, { leadDetail: { id: 3102, contact_name: 'Trần Văn Khải' } });

  const again = await screen.findByTestId('try-again');
  expect([screen.queryByTestId('edit-lead'), screen.queryByTestId('lead-interests')]).toEqual([null, null]);
  act(() => fireEvent.press(again));
  expect(await screen.findByTestId('edit-lead')).toBeTruthy();
});
