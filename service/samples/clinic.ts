import type { Branch } from '../../src/core/advocate/records';
import { inDays } from '../days';
import { type Worded, words } from '../words';

const organization = { id: 7, name: 'Example Clinic', lead_definition_type_group: 'BASIC' };
const opened = inDays(-400, 9);
const ofBranch = { is_branch: true, is_leaf: false, created_at: opened, organization, supporters: [] };

const branchType = { name: words('Branch', 'Chi nhánh', '分院') };
const departmentType = { name: words('Department', 'Phòng ban', '部门') };

const advocates = (first: number, ...names: string[]) =>
  names.map((name, place) => ({ id: first + place, name, is_advocate_only: true }));

/** A clinic with two branches; the second one has its advocates directly below it. */
export const clinic: Worded<Branch> = {
  ...ofBranch,
  id: 70,
  name: 'Example Clinic',
  type: { name: words('Headquarters', 'Trụ sở', '总部') },
  admins: [{ name: 'Từ Hải Đăng' }],
  children: [
    {
      ...ofBranch,
      id: 71,
      name: 'District 1',
      type: branchType,
      admins: [{ name: 'Từ Hải Đăng' }],
      supporters: [{ name: 'Phạm Đức Long' }],
      children: [
        {
          ...ofBranch,
          id: 711,
          name: words('Family practice', 'Phòng khám gia đình', '家庭医疗部'),
          type: departmentType,
          is_leaf: true,
          admins: [],
          children: advocates(3301, 'Thái Ngọc Trâm', 'Châu Hoàng Nam'),
        },
        {
          ...ofBranch,
          id: 712,
          name: words('Check-ups', 'Khám sức khỏe', '体检部'),
          type: departmentType,
          is_leaf: true,
          admins: [],
          children: advocates(3303, 'La Thị Bích Ngọc', 'Tạ Công Minh', 'Ông Thị Kim Chi'),
        },
      ],
    },
    {
      ...ofBranch,
      id: 72,
      name: 'District 7',
      type: branchType,
      is_leaf: true,
      admins: [{ name: 'Từ Hải Đăng' }],
      children: advocates(3306, 'Văn Thành Đạt', 'Kha Mỹ Dung'),
    },
  ],
};
