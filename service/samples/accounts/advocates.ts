import { allPermissions, type SampleAccount } from './sampleAccount';

const branch = (id: number, name: string, organization: number) => ({
  id,
  name,
  is_branch: true,
  organization: { id: organization, name: organization === 7 ? 'Example Clinic' : 'Bank of Voz' },
});

/** Advocates, managers and supporters. */
export const advocates: SampleAccount[] = [
  {
    id: 1012,
    name: 'adv',
    about: 'an advocate',
    permissions: allPermissions,
    profile: {
      name: 'Lê Thu Hà',
      gender: 2,
      affiliator: {
        id: 31,
        lead_definition_group_code: 'BASIC',
        code: { code: 'HALE31' },
        can_see_earnings: true,
        organization: { id: 5, name: 'Tessaron Advocates', hotline: '1900 0000', hotline_text: 'Hotline' },
      },
    },
  },
  {
    id: 1013,
    name: 'boss',
    about: 'an advocate of a partner bank who manages two branches',
    permissions: allPermissions,
    profile: {
      name: 'Đặng Quang Huy',
      gender: 1,
      is_advocate_admin: true,
      affiliator: {
        id: 32,
        lead_definition_group_code: 'VOZ',
        code: { code: 'HUY32' },
        can_see_earnings: true,
        allow_assign_lead: true,
        managed_branches: [branch(81, 'Sài Gòn', 8), branch(82, 'Thủ Đức', 8)],
      },
    },
  },
  {
    id: 1014,
    name: 'sup',
    about: 'a supporter of two partner organisations',
    permissions: [],
    profile: {
      name: 'Phạm Đức Long',
      gender: 1,
      is_supporter: true,
      support_organizations: [
        { id: 7, name: 'Example Clinic', branches: [branch(71, 'District 1', 7), branch(72, 'District 7', 7)] },
        { id: 9, name: 'Example School', branches: [] },
      ],
    },
  },
  {
    id: 1032,
    name: 'bank',
    about: 'an advocate of a partner bank without a branch',
    permissions: allPermissions,
    profile: {
      name: 'Lục Minh Nhật',
      gender: 1,
      affiliator: {
        id: 33,
        lead_definition_group_code: 'VOZ',
        code: { code: 'NHAT33' },
        can_see_earnings: true,
        branch: null,
        organization: { id: 8, name: 'Bank of Voz' },
      },
    },
  },
  {
    id: 1033,
    name: 'mgr',
    about: 'an advocate who manages two branches of a clinic, exports their data and assigns their leads',
    permissions: allPermissions,
    profile: {
      name: 'Từ Hải Đăng',
      gender: 1,
      is_advocate_admin: true,
      affiliator: {
        id: 34,
        lead_definition_group_code: 'BASIC',
        code: { code: 'DANG34' },
        can_see_earnings: true,
        allow_assign_lead: true,
        managed_branches: [branch(71, 'District 1', 7), branch(72, 'District 7', 7)],
      },
    },
  },
];
