import type { PolicySection } from '../../../../core/content/policies';

export default [
  {
    image: 'policy_general_transaction_vn',
    steps: [
      { title: '1. Đặt hàng', text: 'Khách hàng chọn xét nghiệm trong ứng dụng và thanh toán.' },
      { title: '2. Bộ kit', text: 'Tessaron gửi bộ kit lấy mẫu nước bọt trong vòng 1 đến 3 ngày làm việc.' },
      { title: '3. Lấy mẫu', text: 'Người được xét nghiệm lấy mẫu, đăng ký mã kit và yêu cầu Tessaron đến nhận.' },
      {
        title: '4. Kiểm tra mẫu',
        text: 'Mẫu có đủ DNA và chỉ của một người?',
        question: {
          next: 'Đạt',
          other: 'Không đạt: kit mới',
          to: 1,
          inWords: 'Nếu không đạt, Tessaron gửi bộ kit mới.',
        },
      },
      { title: '5. Phân tích', text: 'Phòng xét nghiệm giải mã DNA, chuyên gia kiểm tra kết quả.' },
      {
        title: '6. Báo cáo',
        text: 'Có trong ứng dụng trong vòng 30 ngày làm việc kể từ khi mẫu đến phòng xét nghiệm.',
      },
      { title: '7. Giải đáp', text: 'Chuyên gia tư vấn di truyền giúp hiểu rõ kết quả.' },
    ],
  },
] satisfies PolicySection[];
