import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import TabShopScreen from './TabShopScreen';

async function openTab(categories: object) {
  const client = await startClient();
  client.signIn('buyer');
  client.service.world.rules.push({ path: '/api/v5/shop-categories/', status: 200, body: categories, times: 1 });
  openScreen(client, 'TabShop', TabShopScreen);
}

test('a list that is pulled down brings new categories too, and stays with the chosen one', async () => {
  await openTab({ results: [{ id: 12, name: 'Old name' }] });
  await screen.findByTestId('item-211');
  fireEvent.press(screen.getByTestId('category-12'));
  act(() => screen.getByTestId('list_shop_items').props.refreshControl.props.onRefresh());
  await screen.findByTestId('category-11');
  expect(screen.getByTestId('category-12').props.accessibilityState?.selected).toBe(true);
});

test('a shop without categories says that there is nothing', async () => {
  await openTab({ results: [] });
  await screen.findByTestId('empty-state');
});
