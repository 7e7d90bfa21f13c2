import type { Country, GeoDivision } from '../../src/core/account/records';
import { type Worded, words } from '../words';

export const countries: Worded<Country>[] = [
  { id: 1, code: 'VNM', name: words('Vietnam', 'Việt Nam', '越南'), is_deliverable: true },
  { id: 2, code: 'AUS', name: words('Australia', 'Úc', '澳大利亚'), is_deliverable: true },
  { id: 3, code: 'CAN', name: words('Canada', 'Canada', '加拿大'), is_deliverable: false },
  { id: 4, code: 'CHN', name: words('China', 'Trung Quốc', '中国'), is_deliverable: false },
  { id: 5, code: 'FRA', name: words('France', 'Pháp', '法国'), is_deliverable: false },
  { id: 6, code: 'DEU', name: words('Germany', 'Đức', '德国'), is_deliverable: false },
  { id: 7, code: 'JPN', name: words('Japan', 'Nhật Bản', '日本'), is_deliverable: false },
  { id: 8, code: 'KOR', name: words('South Korea', 'Hàn Quốc', '韩国'), is_deliverable: false },
  { id: 9, code: 'SGP', name: words('Singapore', 'Singapore', '新加坡'), is_deliverable: true },
  { id: 10, code: 'THA', name: words('Thailand', 'Thái Lan', '泰国'), is_deliverable: false },
  { id: 11, code: 'GBR', name: words('United Kingdom', 'Vương quốc Anh', '英国'), is_deliverable: false },
  { id: 12, code: 'USA', name: words('United States', 'Hoa Kỳ', '美国'), is_deliverable: true },
];

/** The provinces and cities, each with some wards; the first ones also with the districts of the older addresses. */
const names: [province: string, wards: string, districts?: string][] = [
  [
    'TP. Hồ Chí Minh',
    'Phường Ví Dụ, Phường An Khánh, Phường Bến Thành, Phường Bình Thạnh, Phường Chợ Lớn, Phường Cầu Ông Lãnh, Phường Gò Vấp, Phường Nhiêu Lộc, Phường Phú Nhuận, Phường Sài Gòn, Phường Tân Định, Phường Thủ Đức, Phường Xuân Hòa, Xã Bình Chánh, Xã Cần Giờ, Xã Củ Chi, Xã Nhà Bè',
    'Quận 1, Quận 3, Quận 5, Quận 7, Quận Bình Thạnh, Quận Phú Nhuận, Thành phố Thủ Đức, Huyện Bình Chánh',
  ],
  [
    'Hà Nội',
    'Phường Ba Đình, Phường Cầu Giấy, Phường Cửa Nam, Phường Đống Đa, Phường Hai Bà Trưng, Phường Hoàn Kiếm, Phường Hồng Hà, Phường Long Biên, Phường Ngọc Hà, Phường Tây Hồ, Phường Văn Miếu - Quốc Tử Giám, Xã Đông Anh, Xã Gia Lâm, Xã Sóc Sơn',
    'Quận Ba Đình, Quận Cầu Giấy, Quận Đống Đa, Quận Hai Bà Trưng, Quận Hoàn Kiếm, Quận Long Biên, Quận Tây Hồ',
  ],
  [
    'Đà Nẵng',
    'Phường An Hải, Phường Hải Châu, Phường Hòa Cường, Phường Hội An, Phường Ngũ Hành Sơn, Phường Sơn Trà, Phường Thanh Khê, Xã Hòa Vang',
    'Quận Cẩm Lệ, Quận Hải Châu, Quận Ngũ Hành Sơn, Quận Sơn Trà, Quận Thanh Khê',
  ],
  ['Cần Thơ', 'Phường Bình Thủy, Phường Cái Răng, Phường Ninh Kiều, Phường Ô Môn, Phường Sóc Trăng'],
  ['Hải Phòng', 'Phường Hồng Bàng, Phường Kiến An, Phường Lê Chân, Phường Ngô Quyền, Đặc khu Cát Hải'],
  ['Huế', 'Phường Hương Thủy, Phường Phú Xuân, Phường Thuận Hóa, Phường Vỹ Dạ'],
  ['An Giang', 'Phường Long Xuyên, Phường Rạch Giá, Đặc khu Phú Quốc'],
  ['Bắc Ninh', 'Phường Bắc Giang, Phường Kinh Bắc, Phường Từ Sơn'],
  ['Cà Mau', 'Phường An Xuyên, Phường Bạc Liêu, Xã Đất Mũi'],
  ['Cao Bằng', 'Phường Nùng Trí Cao, Phường Thục Phán'],
  ['Đắk Lắk', 'Phường Buôn Ma Thuột, Phường Tuy Hòa'],
  ['Điện Biên', 'Phường Điện Biên Phủ, Phường Mường Lay'],
  ['Đồng Nai', 'Phường Biên Hòa, Phường Đồng Xoài, Phường Long Khánh'],
  ['Đồng Tháp', 'Phường Cao Lãnh, Phường Mỹ Tho, Phường Sa Đéc'],
  ['Gia Lai', 'Phường Pleiku, Phường Quy Nhơn'],
  ['Hà Tĩnh', 'Phường Thành Sen, Phường Vũng Áng'],
  ['Hưng Yên', 'Phường Phố Hiến, Phường Thái Bình'],
  ['Khánh Hòa', 'Phường Cam Ranh, Phường Nha Trang, Phường Phan Rang'],
  ['Lai Châu', 'Phường Đoàn Kết, Phường Tân Phong'],
  ['Lạng Sơn', 'Phường Lương Văn Tri, Phường Tam Thanh'],
  ['Lào Cai', 'Phường Lào Cai, Phường Sa Pa, Phường Yên Bái'],
  ['Lâm Đồng', 'Phường Bảo Lộc, Phường Phan Thiết, Phường Xuân Hương - Đà Lạt'],
  ['Nghệ An', 'Phường Cửa Lò, Phường Trường Vinh'],
  ['Ninh Bình', 'Phường Hoa Lư, Phường Nam Định, Phường Phủ Lý'],
  ['Phú Thọ', 'Phường Hòa Bình, Phường Việt Trì, Phường Vĩnh Yên'],
  ['Quảng Ngãi', 'Phường Kon Tum, Phường Trương Quang Trọng, Đặc khu Lý Sơn'],
  ['Quảng Ninh', 'Phường Bãi Cháy, Phường Hồng Gai, Phường Móng Cái 1'],
  ['Quảng Trị', 'Phường Đồng Hới, Phường Nam Đông Hà'],
  ['Sơn La', 'Phường Mộc Châu, Phường Tô Hiệu'],
  ['Tây Ninh', 'Phường Long An, Phường Tân Ninh'],
  ['Thái Nguyên', 'Phường Bắc Kạn, Phường Phan Đình Phùng'],
  ['Thanh Hóa', 'Phường Hạc Thành, Phường Sầm Sơn'],
  ['Tuyên Quang', 'Phường Hà Giang 1, Phường Minh Xuân'],
  ['Vĩnh Long', 'Phường Bến Tre, Phường Long Châu, Phường Trà Vinh'],
];

type Division = GeoDivision & { id: number };

/** Ids tell what lies where: a ward's begins with that of its province. */
const numbered = (list: string, parent: number, first = 0): Division[] =>
  list.split(', ').map((name, index) => ({ id: parent * 100 + first + index + 1, name }));

export const provinces: Division[] = names
  .map(([name], index) => ({ id: 100 + index + 1, name }))
  .sort((one, other) => one.name.replace('TP. ', '').localeCompare(other.name.replace('TP. ', ''), 'vi'));

const entryOf = (id: number) => names[id - 101];

export function wardsOf(provinceId: number): Division[] {
  const entry = entryOf(provinceId);
  return entry ? numbered(entry[1], provinceId) : [];
}

/** The older way down: districts below a province, wards below a district. */
export function childrenOf(id: number): Division[] {
  const entry = entryOf(id);
  if (entry) return numbered(entry[2] ?? `Thành phố ${entry[0]}, Huyện Ví Dụ`, id, 50);
  const wards = wardsOf(Math.floor(id / 100));
  const place = (id % 100) - 51;
  return wards
    .filter((_, index) => index % 4 === place % 4)
    .map((ward) => ({ ...ward, id: id * 100 + (ward.id % 100) }));
}
