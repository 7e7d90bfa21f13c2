import { act, fireEvent, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { configKept } from '../../core/content/globalSlice';
import type { MobileConfig } from '../../core/session/records';
import VoucherBanner from './VoucherBanner';

const REFERRAL = 1;
const sells = { current_version: { all_services_for_sale: true } };
const grants = { features_access: [{ type: REFERRAL, can_you_access_feature: true }] };

const cases: [string, MobileConfig, string[]][] = [
  ['the vouchers alone', { ...sells, ...grants }, ['VoucherScreen']],
  [
    'no programme without its permission',
    { ...sells, global_config: { enable_share_and_receive: true } },
    ['VoucherScreen'],
  ],
  [
    'the referral programme beside them',
    { ...sells, ...grants, global_config: { enable_share_and_receive: true } },
    ['VoucherScreen', 'ReferralScreen'],
  ],
  ['nothing while nothing is sold', { ...grants, global_config: { enable_share_and_receive: true } }, []],
  ['a placeholder until it is configured', { ...sells, global_config: {} }, []],
];

it('a picture that fails takes its slide along, and the last one the row', async () => {
  const { store } = await showCard(VoucherBanner, 'full');
  const global_config = {
    enable_share_and_receive: true,
    voucher_banner: '/vouchers',
    share_and_receive_section_banner: '/share',
  };
  act(() => void store.dispatch(configKept({ ...sells, ...grants, global_config })));
  const fail = (source: string) => fireEvent(screen.UNSAFE_getAllByProps({ source })[0] ?? screen.root, 'error');
  fail('/vouchers');
  expect(screen.queryByTestId('banner-VoucherScreen')).toBeNull();
  expect(screen.getByTestId('banner-ReferralScreen')).toBeVisible();
  fail('/share');
  expect(screen.queryByTestId(/^banner-/)).toBeNull();
});

it.each(cases)('shows %s', async (_, config, expected) => {
  const { store, opened } = await showCard(VoucherBanner, 'old');
  act(() => void store.dispatch(configKept(config)));
  for (const banner of screen.queryAllByTestId(/^banner-/)) fireEvent.press(banner);
  expect(opened).toEqual(expected.map((route) => [route]));
});
