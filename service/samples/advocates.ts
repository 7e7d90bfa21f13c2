import { words } from '../words';

export const leadNames = [
  'Nguyễn Thị Hồng',
  'Trần Văn Khải',
  'Lê Ngọc Diệp',
  'Phạm Gia Hân',
  'Hoàng Minh Tuấn',
  'Võ Thanh Trúc',
  'Đặng Quang Huy',
  'Bùi Khánh Linh',
  'Đỗ Tiến Đạt',
  'Ngô Phương Thảo',
  'Dương Hải Yến',
  'Lý Gia Bảo',
  'Phan Thùy Dương',
  'Vũ Đình Phúc',
  'Trương Mỹ Duyên',
  'Hồ Anh Khoa',
];

/** The departments of every sample branch. */
export const branchesBelow = [
  words('Personal customers', 'Khách hàng cá nhân', '个人客户部'),
  words('Corporate customers', 'Khách hàng doanh nghiệp', '企业客户部'),
  words('Family practice', 'Phòng khám gia đình', '家庭医疗部'),
];
