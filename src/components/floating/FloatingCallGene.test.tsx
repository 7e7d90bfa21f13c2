/*
 * Checks the call button against a real store and layer host, with the phone link and the alert
 * replaced by mocks. The hotline in the stored profile decides whether there is a button to press.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { emptyProfile } from '../../core/account/emptyProfile';
import { profileKept } from '../../core/account/userProfileSlice';
import { createStore } from '../../core/store/createStore';
import { showAlert } from '../../foundation/popup';
import { openExternal } from '../../platform/openExternal';
import LayerHost from '../layers/LayerHost';
import FloatingCallGene from './FloatingCallGene';

jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));
// The rest of the popup module stays real, since other code under test may import from it.
jest.mock('../../foundation/popup', () => ({ ...jest.requireActual('../../foundation/popup'), showAlert: jest.fn() }));

function show(hotline?: string) {
  const { store } = createStore();
  store.dispatch(profileKept({ ...emptyProfile, affiliator: { organization: { id: 1, hotline } } }));
  render(
    <Provider store={store}>
      <LayerHost>
        <FloatingCallGene />
      </LayerHost>
    </Provider>,
  );
}

test('a tap calls the organisation; a device that cannot call says so', async () => {
  show('1900 0000');
  // The answers are used up in order: the first press gets true and the second false, so the one
  // alert expected below stands for the failed call.
  jest.mocked(openExternal).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  fireEvent.press(screen.getByTestId('button-call'));
  expect(openExternal).toHaveBeenCalledWith('tel:19000000');
  fireEvent.press(screen.getByTestId('button-call'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
});

test('without a hotline there is no button', () => {
  show();
  expect(screen.queryByTestId('button-call')).toBeNull();
});
