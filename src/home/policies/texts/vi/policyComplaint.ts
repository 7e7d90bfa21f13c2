import type { PolicySection } from '../../policyTexts';
import { term } from '../markup';

export default [
  {
    title: '1. Từ viết tắt',
    content: [
      term('KH', 'khách hàng'),
      term('CSKH', 'bộ phận Chăm sóc khách hàng, nơi tiếp nhận và trả lời mọi khiếu nại'),
      term('PXN', 'Phòng xét nghiệm'),
      term('TVDT', 'nhóm Tư vấn di truyền'),
      term('KT', 'bộ phận Kế toán'),
      term('BGĐ', 'Ban Giám đốc'),
    ].join(''),
  },
  { title: '2. Quy trình giải quyết khiếu nại', content: '', image: 'policy_complaint_2_vn' },
] satisfies PolicySection[];
