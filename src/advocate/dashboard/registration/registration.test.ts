import { empty, faultsOf, type Values, withChoice } from './registrationRules';

const filled: Values = {
  ...empty,
  employee_code: 'NV1',
  name: 'Việt',
  phone: '0901',
  email: 'v@example.com',
  headquarter_id: 80,
  area_id: 801,
  employee_title: 'Teller',
};

test.each([
  ['', ['permission']],
  ['User', ['branch_id', 'department_id']],
  ['Admin Phòng', ['branch_id', 'department_id']],
  ['Admin CN', ['branch_id']],
  ['Admin Khu vực', []],
])('with the permission "%s" %j are missing', (permission, missing) => {
  expect(Object.keys(faultsOf({ ...filled, permission }))).toEqual(missing);
});

test('another area takes along the branch and department of the former one', () => {
  const chosen = { ...filled, permission: 'User', branch_id: 81, department_id: 811 };
  expect(withChoice(chosen, 'area_id', 802)).toEqual({ ...chosen, area_id: 802, branch_id: '', department_id: '' });
  expect(withChoice(chosen, 'permission', 'Admin CN')).toEqual({ ...chosen, permission: 'Admin CN' });
});
