import { branchRecord } from '../../state/organisation';
import { allPermissions, type SampleAccount } from './sampleAccount';

const bank = {
  id: 8,
  name: 'Bank of Voz',
  lead_definition_type_group: 'VOZ',
  allow_member_access_branch: true,
  required_fields: ['customer_cif'],
  hotline: '1900 0008',
  hotline_text: 'Voz Hotline',
};
const clinic = { id: 7, name: 'Example Clinic', lead_definition_type_group: 'BASIC' };

/** Advocates, managers and supporters. */
export const advocates: SampleAccount[] = [
  {
    id: 1012,
    name: 'adv',
    about: 'an advocate',
    permissions: allPermissions,
    profile: {
      name: 'Lê Thu Hà',
      is_advocate_only: true,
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
      can_export_report: true,
      is_advocate_admin: true,
      affiliator: {
        id: 32,
        lead_definition_group_code: 'VOZ',
        code: { code: 'HUY32' },
        branch: { name: 'Sài Gòn', is_active: true },
        organization: bank,
        employee_code: 'VZ0032',
        employee_title: 'Giám đốc chi nhánh',
        bank_account_owner: 'DANG QUANG HUY',
        bank_name: 'Bank of Voz',
        bank_number: '0071000332211',
        can_see_earnings: true,
        allow_assign_lead: true,
        managed_branches: [81, 82].map(branchRecord),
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
        { ...clinic, branches: [71, 72].map(branchRecord) },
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
      is_advocate_only: true,
      gender: 1,
      associated_organization: 'VOZ',
      affiliator: {
        id: 33,
        lead_definition_group_code: 'VOZ',
        code: { code: 'NHAT33' },
        can_see_earnings: true,
        branch: { name: 'Tân Định', is_active: true },
        organization: bank,
        employee_code: 'VZ1207',
        employee_title: 'Chuyên viên khách hàng',
        bank_account_owner: 'LUC MINH NHAT',
        bank_name: 'Bank of Voz',
        bank_number: '0071000123456',
      },
    },
  },
  {
    id: 1033,
    name: 'mgr',
    about: 'an advocate who manages two branches of a clinic and exports their data',
    permissions: allPermissions,
    profile: {
      name: 'Từ Hải Đăng',
      gender: 1,
      can_export_report: true,
      is_advocate_admin: true,
      affiliator: {
        id: 34,
        lead_definition_group_code: 'BASIC',
        code: { code: 'DANG34' },
        branch: { name: 'District 1', is_active: true },
        organization: clinic,
        can_see_earnings: true,
        managed_branches: [71, 72].map(branchRecord),
      },
    },
  },
];
