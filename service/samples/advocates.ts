import type { Lead } from '../../src/core/advocate/records';
import { gender } from '../../src/foundation/constants/persons';

/** Of some an advocate knows all, of most little more than the name. */
export const leadPeople: readonly (NonNullable<Lead['userprofile']> & { name: string })[] = [
  {
    name: 'Nguyễn Thị Hồng',
    gender: gender.FEMALE,
    dob: '12/08/1987',
    email: 'hong.nguyen87@example.com',
    address: 'Phường Bến Thành, TP. Hồ Chí Minh',
  },
  { name: 'Trần Văn Khải', gender: gender.MALE },
  {
    name: 'Lê Ngọc Diệp',
    gender: gender.FEMALE,
    dob: '25/03/1994',
    email: 'ngocdiep.le@example.com',
    address: 'Phường Tân Định, TP. Hồ Chí Minh',
  },
  { name: 'Phạm Gia Hân', gender: gender.FEMALE },
  { name: 'Hoàng Minh Tuấn', gender: gender.MALE, dob: '07/11/1979' },
  { name: 'Võ Thanh Trúc', gender: gender.FEMALE, email: 'thanhtruc.vo@example.com' },
  { name: 'Đặng Quang Huy', gender: gender.MALE },
  { name: 'Bùi Khánh Linh', gender: gender.FEMALE },
  {
    name: 'Đỗ Tiến Đạt',
    gender: gender.MALE,
    dob: '30/01/1968',
    email: 'dat.do@example.com',
    address: 'Phường An Phú, TP. Hồ Chí Minh',
  },
  { name: 'Ngô Phương Thảo', gender: gender.FEMALE },
  { name: 'Dương Hải Yến', gender: gender.FEMALE },
  { name: 'Lý Gia Bảo', gender: gender.MALE, dob: '19/06/1990' },
  { name: 'Phan Thùy Dương', gender: gender.FEMALE },
  { name: 'Vũ Đình Phúc', gender: gender.MALE, email: 'phuc.vu@example.com' },
  {
    name: 'Trương Mỹ Duyên',
    gender: gender.FEMALE,
    dob: '03/09/1983',
    email: 'myduyen.truong@example.com',
    address: 'Phường Thảo Điền, TP. Hồ Chí Minh',
  },
  { name: 'Hồ Anh Khoa', gender: gender.MALE },
];
