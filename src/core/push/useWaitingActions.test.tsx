import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { actionGetUserProfile, actionUpdateNotifications, actionUpdateUserProfile } from '../account/userProfileSlice';
import { NavigationHelper } from '../navigation/NavigationHelper';
import { saveAccessToken } from '../session/authSlice';
import { actionUpdateDeeplink } from '../session/insistSlice';
import { createStore } from '../store/createStore';
import { useWaitingActions } from './useWaitingActions';

const navigate = jest.spyOn(NavigationHelper, 'navigate').mockImplementation();

it('runs each waiting action once, a link only when the profile is there', async () => {
  jest.useFakeTimers();
  const { store } = createStore();
  const { dispatch, getState } = store;
  dispatch(saveAccessToken({ key: 'token' }));
  dispatch(actionUpdateDeeplink({ queueActions: { action_type: 9999 } }));
  dispatch(actionUpdateNotifications({ delay_action: { action_type: '23' } }));
  dispatch(actionGetUserProfile());

  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useWaitingActions(), { wrapper });
  const settle = () => act(() => jest.advanceTimersByTimeAsync(200));

  await settle();
  expect(navigate.mock.calls).toEqual([['TabShop', { showCart: true }]]);
  expect(getState().userprofile.notifications.delay_action).toBeNull();

  act(() => {
    dispatch(actionUpdateUserProfile({ ...getState().userprofile.userprofile, id: 1 }));
  });
  await settle();
  expect(navigate.mock.calls.slice(1)).toEqual([['AdvocateRegisterScreen', { organization_slug: '' }]]);
  expect(getState().insist.deeplinks.queueActions).toBeNull();
});
