import { startClient } from '../../../testing/startClient';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { opened } from '../../platform/openExternal/index.node';
import { openBanner } from './openBanner';

const test_category = { id: 1 };
const product = { id: 2 };
const page_link = 'https://tessaron.example/heart';
const target = { router: 'WVScreen', params: { id: 3, from: 'SHOP' } };

// Without permission for the newest shop
beforeAll(() => void startClient());

test.each([
  [
    'a test in the shop that the customer has, before all else',
    { test_category, page_link, product, ...target },
    ['ShopDetailScreen', { idItem: 1 }],
  ],
  ['a web page', { page_link, product, ...target }, [page_link]],
  ['a page that no browser should get', { page_link: 'javascript:alert(1)' }, []],
  ['a partner’s product', { product, ...target }, ['NewShopDetailScreen', { serviceItem: product }]],
  ['a screen', target, ['WVScreen', { id: 3, from: 'BANNER_HOME' }]],
  ['nothing', {}, []],
])('a banner opens %s', (_, banner, expected) => {
  const navigate = jest.spyOn(NavigationHelper, 'navigate').mockReset();
  opened.length = 0;
  openBanner({ id: 9, ...banner });
  expect([...navigate.mock.calls.flat(), ...opened]).toEqual(expected);
});
