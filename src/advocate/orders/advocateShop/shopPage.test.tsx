import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { profileKept } from '../../../core/account/userProfileSlice';
import { actionUpdateAdvocateMode } from '../../../core/advocate/advocateSlice';
import ShopAdvocateScreen from './ShopAdvocateScreen';

const SHOP = '/api/v2/shop-category/';

test('the shop is that of the organisation; pulled down it says so until it has come anew, and a failure takes nothing away', async () => {
  const client = await startClient();
  const { rules, requests } = client.service.world;
  client.store.dispatch(profileKept(structuredClone(client.signIn('sup').profile)));
  client.store.dispatch(actionUpdateAdvocateMode({ affiliateMode: true, geneLeadMode: true, organization: { id: 7 } }));
  openScreen(client, 'TabShopAdvocate', ShopAdvocateScreen);
  const control = () => screen.getByTestId('advocate-shop').props.refreshControl.props;
  const categories = async () => (await screen.findAllByTestId(/^all-products-/)).length;
  const before = await categories();
  expect(requests.find(({ path }) => path === SHOP)?.query).toEqual({ org_id: '7' });

  rules.push({ path: SHOP, delay: 50, status: 500 });
  act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await waitFor(() => expect(control().refreshing).toBe(false));
  screen.getByText(/may be out of date/i);
  expect(await categories()).toBe(before);
});
