import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { lateComponent } from '../components/lateComponent';
import LayerHost from '../components/layers/LayerHost';
import { profileKept } from '../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../core/advocate/advocateSlice';
import { setChangeModeLoading } from '../core/session/insistSlice';
import { createStore } from '../core/store/createStore';
import { setConnected } from '../platform/network/index.node';
import Overlays from './Overlays';

it('offers customers a contact, and covers everything during a change of mode', () => {
  const { store } = createStore();
  const { userprofile } = store.getState().userprofile;
  render(
    <Provider store={store}>
      <LayerHost>
        <Overlays />
      </LayerHost>
    </Provider>,
  );
  const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) => act(() => void actions.map(store.dispatch));
  const shown = () => ['button-contact', 'loading-component'].filter((id) => screen.queryByTestId(id));

  expect(shown()).toEqual(['button-contact']);
  dispatch(setChangeModeLoading(true));
  expect(shown()).toEqual(['loading-component']);
  dispatch(
    profileKept({ ...userprofile, affiliator: { id: 1 } }),
    actionUpdateAdvocateMode({ affiliateMode: true }),
    setChangeModeLoading(false),
  );
  expect(shown()).toEqual([]);
});

it('what nobody waits for comes after the first screen, and after a failure with the next connection', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ default: () => <Text>Here</Text> });
  const Late = lateComponent(load);
  const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

  render(<Late />);
  expect(load).not.toHaveBeenCalled();
  await wait();
  expect(screen.queryByText('Here')).toBeNull();
  act(() => setConnected(false));
  act(() => setConnected(true));
  await wait();
  expect(screen.getByText('Here')).toBeTruthy();
  jest.useRealTimers();
});
