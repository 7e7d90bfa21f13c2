import type { UserProfile } from '../../src/core/account/records';

/** Every account signs in with this code. */
export const ONE_TIME_CODE = '123456';

export interface SampleAccount {
  /** Signs in as name@example.com. */
  name: string;
  phone?: string;
  /** For whoever tries the client out. */
  about: string;
  /** Permission codes that the mobile configuration grants. */
  permissions: number[];
  profile?: Partial<UserProfile>;
  /** Signs in with an access token alone. */
  withoutSession?: boolean;
}

const allPermissions = Array.from({ length: 17 }, (_, index) => index + 1);

export const sampleAccounts: SampleAccount[] = [
  {
    name: 'plain',
    phone: '+84901234567',
    about: 'a customer without any extras',
    permissions: [],
    profile: { name: 'Nguyễn Minh Anh', gender: 2, dob: '14/03/1991' },
  },
  {
    name: 'rich',
    about: 'a customer with everything the service offers',
    permissions: allPermissions,
    profile: { name: 'Trần Quốc Bảo', gender: 1, dob: '02/09/1984', user_type: 3 },
  },
  {
    name: 'adv',
    about: 'an advocate',
    permissions: allPermissions,
    profile: { name: 'Lê Thu Hà', gender: 2, affiliator: { id: 31, lead_definition_group_code: 'BASIC' } },
  },
  {
    name: 'sup',
    about: 'a supporter of a partner organisation',
    permissions: [],
    profile: {
      name: 'Phạm Đức Long',
      gender: 1,
      support_organizations: [{ id: 7, name: 'An Bình Clinic', branches: [{ id: 71, name: 'District 1' }] }],
    },
  },
  {
    name: 'staff',
    about: 'staff who may open another account',
    permissions: allPermissions,
    profile: { name: 'Vũ Hoài Nam', gender: 1, god: true, tessaron_employee: true },
  },
  {
    name: 'qa1',
    about: 'a test account of the staff',
    permissions: [],
    profile: { name: 'QA One' },
  },
  { name: 'gate0', about: 'no permission', permissions: [] },
  { name: 'gate10', about: 'shopping profiles (permission 10)', permissions: [10] },
  { name: 'gate15', about: 'the new shop (permission 15)', permissions: [15] },
  { name: 'many', about: 'all permissions, all loads', permissions: allPermissions, profile: { user_type: 3 } },
  { name: 'token-only', about: 'signs in without a session token', permissions: [], withoutSession: true },
];
