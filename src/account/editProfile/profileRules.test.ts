import { emptyProfile } from '../../core/account/emptyProfile';
import { changesOf, faultsOf, type ProfileValues, signInName, valuesOf, withoutEmptied } from './profileRules';

const values: ProfileValues = {
  fullname: 'Nguyễn Minh Anh',
  birthday: '07/04/1991',
  gender: 2,
  address: '12 Lý Tự Trọng',
  phone: '0901234567',
  dialCode: '+84',
};

it.each<[string, Partial<ProfileValues>, object]>([
  ['a number without its leading zeros', {}, { contact_phone: '+84901234567' }],
  ['a name as it was typed', { fullname: ' Anh ' }, { name: ' Anh ' }],
  ['an unspecified gender', { gender: 3 }, { gender: 3 }],
])('sends %s', (_, changed, expected) => {
  expect(changesOf({ ...values, ...changed })).toMatchObject(expected);
});

it('sends no field that was left empty', () => {
  expect(changesOf({ ...values, birthday: '', address: '', phone: '' })).toEqual({
    name: 'Nguyễn Minh Anh',
    gender: 2,
  });
  expect(changesOf({ ...valuesOf(emptyProfile), fullname: 'An' })).toEqual({ name: 'An', gender: 3 });
});

it('gives an emptied field back what stays stored, the number with its dial code', () => {
  const typed = { ...values, birthday: '', address: '', phone: '', dialCode: '+1', fullname: 'An' };
  expect(withoutEmptied(typed, values)).toEqual({ ...values, fullname: 'An' });
});

it.each<[Partial<ProfileValues>, object]>([
  [{}, {}],
  [{ phone: '' }, {}],
  [{ fullname: '  ' }, { fullname: 'full_name_is_required' }],
  [{ phone: '012345678901234' }, {}],
  [{ phone: '0123456789012345' }, { phone: 'invalid_phone_number' }],
  [{ phone: '0000' }, { phone: 'invalid_phone_number' }],
])('finds in %j the faults %j', (changed, expected) => {
  expect(faultsOf({ ...values, ...changed })).toEqual(expected);
});

it.each([
  [
    { phone: '+84901234567', phone_country_code: '+84', phone_national_number: '901234567', email: 'a@example.com' },
    { title: 'phone_number', value: '(+84) 901234567' },
  ],
  [{ email: 'a@example.com' }, { title: 'email', value: 'a@example.com' }],
])('names the account of %j', (profile, expected) => {
  expect(signInName({ ...emptyProfile, ...profile })).toEqual(expected);
});
