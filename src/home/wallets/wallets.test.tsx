import { act, fireEvent, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { actionUpdateGeneWallet } from '../../core/wallet/geneWalletSlice';
import Wallets from './Wallets';

const cards = () => screen.queryAllByTestId(/^view-wallet-/).length;

it('shows three wallets, and the others in a sheet', async () => {
  const { store, opened } = await showCard(Wallets, 'full');
  const { listWallet } = store.getState().geneWallet.geneWallet;
  expect([listWallet.length, cards()]).toEqual([4, 3]);
  fireEvent.press(screen.getByText('View all wallets'));
  fireEvent.press(screen.getAllByRole('radio').at(-1) ?? screen.root);
  expect(opened).toEqual([['MyWalletScreen', { profile: listWallet[3] }]]);

  act(() => void store.dispatch(actionUpdateGeneWallet({ listWallet: listWallet.slice(1) })));
  expect([cards(), screen.queryByText('View all wallets')]).toEqual([3, null]);
  screen.unmount();

  await showCard(Wallets, 'plain');
  expect(cards()).toBe(0);
});
