import { emptyProfile } from '../../core/account/emptyProfile';
import type { Country, UserProfile } from '../../core/account/records';
import {
  type DeliveryMode,
  type DeliveryValues,
  deliveryFaults,
  deliveryMode,
  deliveryOf,
  employerOf,
  knownDelivery,
  missingInProfile,
} from './deliveryRules';

const vietnam: Country = { id: 1, code: 'VNM', is_deliverable: true };
const values: DeliveryValues = {
  fullname: 'An',
  phone: '0901234567',
  dialCode: '+84',
  address: '1 Lý Tự Trọng',
  delivery_country: vietnam,
  delivery_province: { id: 5 },
  delivery_district: null,
  delivery_ward: { id: 7 },
  delivery_postal_code: '',
};
const abroad = (is_deliverable?: boolean) => ({ delivery_country: { id: 9, code: 'SGP', is_deliverable } });

test.each<[string, Partial<DeliveryValues>, DeliveryMode, string[]]>([
  ['complete', {}, 'address', []],
  ['blanks are no name', { fullname: ' ', address: ' ' }, 'address', ['fullname', 'address']],
  ['zeros are no number', { phone: '0000' }, 'none', ['phone']],
  ['four digits', { phone: '0912' }, 'none', ['phone']],
  ['16 digits', { phone: '1234567890123456' }, 'none', ['phone']],
  ['no ward', { delivery_ward: null }, 'address', ['delivery_ward']],
  ['no country', { delivery_country: null }, 'address', ['delivery_country']],
  ['abroad', abroad(true), 'address', ['delivery_postal_code']],
  ['abroad, and nobody says that nothing is sent there', abroad(), 'address', ['delivery_postal_code']],
  ['where nothing is sent', abroad(false), 'address', ['delivery_country']],
  ['an office has no ward', { delivery_ward: null, delivery_country: null }, 'office', []],
  ['an office must be chosen', { address: '' }, 'office', ['address']],
  ['nothing is sent', { address: '', delivery_country: null }, 'none', []],
])('%s', (_, change, mode, wrong) => {
  const faults = Object.entries(deliveryFaults({ ...values, ...change }, mode));
  expect(faults.flatMap(([field, fault]) => (fault ? [field] : []))).toEqual(wrong);
});

const staff = (addresses: object[]): UserProfile => ({
  ...emptyProfile,
  corporate_ref_code: { corporation: { enable_corp_checkout_flow: true, addresses } },
});

test('an employer with offices has the kits sent there', () => {
  expect(deliveryMode(true, employerOf(staff([{}])))).toBe('office');
  expect(deliveryMode(true, employerOf(staff([])))).toBe('address');
  expect(deliveryMode(false, employerOf(staff([{}])))).toBe('none');
});

test('the number goes out without its zero, and an office without the home address', () => {
  expect(deliveryOf(values, 'address')).toMatchObject({ delivery_contact_phone: '+84901234567', delivery_ward: 7 });
  // Kept for the next order, which may have kits
  expect(deliveryOf(values, 'none')).toMatchObject({ delivery_province: 5, delivery_ward: 7 });
  expect(deliveryOf(values, 'office')).not.toHaveProperty('delivery_ward');
});

test('the profile gets only what it lacks', () => {
  // Without an address: a parcel for a relative doesn't tell where the buyer lives
  const known = { ...emptyProfile, name: 'Bảo', phone_national_number: '9', address: null };
  expect(missingInProfile(values, 'address', known)).toBeUndefined();
  const numberless = { ...known, phone_national_number: '' };
  expect(missingInProfile(values, 'none', numberless)).toEqual({ contact_phone: '+84901234567' });
  expect(missingInProfile(values, 'address', { ...numberless, address: 'x' })).toEqual({
    contact_phone: '+84901234567',
  });
  expect(missingInProfile(values, 'address', { ...staff([]), name: 'Bảo' })).toEqual({ contact_phone: '+84901234567' });
});

test('numbers in the place of texts are read as texts', () => {
  const number = (value: number) => value as unknown as string;
  const profile = { ...emptyProfile, phone_national_number: number(901234567), phone_country_code: number(84) };
  const last = { delivery_address: number(12) };
  const read = { address: '12', phone: '901234567', dialCode: '+84' };
  expect(knownDelivery(profile, last, vietnam)).toMatchObject(read);
});

test('the last delivery counts before the profile, and a country that can be reached before none', () => {
  const profile = {
    ...emptyProfile,
    address: 'Home',
    contact_phone_national_number: '81',
    contact_phone_country_code: '+65',
  };
  expect(knownDelivery(profile, undefined, vietnam)).toMatchObject({
    address: 'Home',
    dialCode: '+65',
    delivery_country: vietnam,
  });
  const last = { delivery_address: 'There', delivery_country: { id: 9 } };
  expect(knownDelivery(profile, last, vietnam)).toMatchObject({ address: 'There', delivery_country: { id: 9 } });
});
