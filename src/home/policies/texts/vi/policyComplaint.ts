import type { PolicySection } from '../../../../core/content/policies';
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
  {
    title: '2. Quy trình giải quyết khiếu nại',
    content: '',
    image: 'policy_complaint_2_vn',
    steps: [
      { title: '1. Khiếu nại', text: 'KH gọi hotline, gửi email hoặc nhắn tin cho Tessaron.' },
      { title: '2. CSKH tiếp nhận', text: 'Ghi nhận khiếu nại và xác nhận với KH trong 1 ngày làm việc.' },
      { title: '3. Xác minh', text: 'CSKH phối hợp với PXN, TVDT hoặc KT để tìm nguyên nhân.' },
      { title: '4. Trả lời', text: 'KH nhận câu trả lời bằng văn bản trong 7 ngày làm việc.' },
      {
        title: '5. KH đồng ý?',
        text: 'KH cho biết câu trả lời đã thỏa đáng hay chưa.',
        question: { next: 'Chưa', other: 'Đồng ý', to: 6, inWords: 'Nếu KH đồng ý, khiếu nại được kết thúc.' },
      },
      { title: '6. BGĐ xem xét', text: 'Xem lại toàn bộ sự việc và quyết định trong 10 ngày làm việc.' },
      { title: '7. Kết thúc', text: 'Thực hiện phương án đã thống nhất và lưu hồ sơ.' },
    ],
  },
] satisfies PolicySection[];
