import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { startClient } from '../../../testing/startClient';
import { emptyProfile } from '../../core/account/emptyProfile';
import { profileKept } from '../../core/account/userProfileSlice';
import { navigationRef } from '../../core/navigation/NavigationHelper';
import { pressBack } from '../../platform/back/listeners';
import { changesOf, knownNumber } from './contactInfoRules';
import UpdateContactInfoScreen from './UpdateContactInfoScreen';

const OWN = { contact_phone_country_code: '+84', contact_phone_national_number: '901234567' };
const NONE = { contact_phone_country_code: '+84', contact_phone_national_number: '' };
const REGISTERED = { codePhone: '+65', phoneProfile: '81234567' };

it.each([
  ["the user's own number with its code", OWN, REGISTERED, { dialCode: '+84', phone: '901234567' }],
  ["the registered person's number with its code", NONE, REGISTERED, { dialCode: '+65', phone: '81234567' }],
  ['nothing', NONE, undefined, { dialCode: '+84', phone: '' }],
])('starts with %s', (_, profile, params, expected) => {
  expect(knownNumber(profile, params)).toEqual(expected);
});

it('sends both fields, the number without its leading zeros', () => {
  expect(changesOf({ phone: '0901234567', dialCode: '+84', address: '12 Lý Tự Trọng' })).toEqual({
    address: '12 Lý Tự Trọng',
    contact_phone: '+84901234567',
  });
});

describe('the page is left', () => {
  async function open(number: string) {
    const client = await startClient();
    client.store.dispatch(profileKept({ ...emptyProfile, contact_phone_national_number: number }));
    openScreen(client, 'UpdateContactInfo', UpdateContactInfoScreen, REGISTERED);
  }
  const route = () => navigationRef.getCurrentRoute();
  const warning = () => screen.queryByText('Warning!');
  const backKey = () => act(() => void pressBack());

  it('by the Back key when the user has a number; the arrow warns', async () => {
    await open('901234567');
    fireEvent.press(screen.getByTestId('button-back'));
    expect(warning()).toBeOnTheScreen();
    // Closes the warning first
    backKey();
    expect(warning()).toBeNull();
    expect(route()?.name).toBe('UpdateContactInfo');
    backKey();
    expect(route()).toMatchObject({ name: 'TabStack', params: undefined });
  });

  it('only through the warning without one', async () => {
    await open('');
    backKey();
    expect(route()?.name).toBe('UpdateContactInfo');
    fireEvent.press(screen.getByText("I'll update later"));
    expect(route()).toMatchObject({ name: 'TabStack', params: { screen: 'TabProfiles' } });
    expect(warning()).toBeNull();
  });
});
