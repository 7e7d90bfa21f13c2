import { flowchart, type Step } from './flowchart';

const delivery = {
  en: [
    { icon: 'shopping-cart', title: '1. Order', text: 'The customer chooses a test in the app and pays for it.' },
    {
      icon: 'gift',
      title: '2. Kit',
      text: 'Tessaron sends the saliva collection kit within 1 to 3 working days.',
    },
    {
      icon: 'tube-rack',
      title: '3. Sample',
      text: 'The tested person collects saliva, registers the kit ID and asks for a pick-up.',
    },
    {
      icon: 'search',
      title: '4. Quality check',
      text: 'Does the sample hold enough DNA of one person?',
      question: { next: 'Yes', other: 'No: new kit', to: 1 },
    },
    {
      icon: 'sequencer',
      title: '5. Analysis',
      text: 'The laboratory reads the DNA, and specialists check the results.',
    },
    {
      icon: 'file-check',
      title: '6. Report',
      text: 'It is ready in the app within 30 working days after the sample has arrived.',
    },
    { icon: 'messages', title: '7. Questions', text: 'Genetic counselors help to understand the results.' },
  ],
  vn: [
    { icon: 'shopping-cart', title: '1. Đặt hàng', text: 'Khách hàng chọn xét nghiệm trong ứng dụng và thanh toán.' },
    {
      icon: 'gift',
      title: '2. Bộ kit',
      text: 'Tessaron gửi bộ kit lấy mẫu nước bọt trong vòng 1 đến 3 ngày làm việc.',
    },
    {
      icon: 'tube-rack',
      title: '3. Lấy mẫu',
      text: 'Người được xét nghiệm lấy mẫu, đăng ký mã kit và yêu cầu Tessaron đến nhận.',
    },
    {
      icon: 'search',
      title: '4. Kiểm tra mẫu',
      text: 'Mẫu có đủ DNA và chỉ của một người?',
      question: { next: 'Đạt', other: 'Không đạt: kit mới', to: 1 },
    },
    {
      icon: 'sequencer',
      title: '5. Phân tích',
      text: 'Phòng xét nghiệm giải mã DNA, chuyên gia kiểm tra kết quả.',
    },
    {
      icon: 'file-check',
      title: '6. Báo cáo',
      text: 'Có trong ứng dụng trong vòng 30 ngày làm việc kể từ khi mẫu đến phòng xét nghiệm.',
    },
    { icon: 'messages', title: '7. Giải đáp', text: 'Chuyên gia tư vấn di truyền giúp hiểu rõ kết quả.' },
  ],
} satisfies Record<string, Step[]>;

const payment = {
  en: [
    {
      icon: 'shopping-cart',
      title: '1. Check the order',
      text: 'The app shows services, vouchers and the total price.',
    },
    {
      icon: 'wallet',
      title: '2. Choose how to pay',
      text: 'Bank transfer, ATM card, credit or debit card, or e-wallet.',
    },
    {
      icon: 'credit-card',
      title: '3. Pay',
      text: 'Transfer the amount with the narrative shown, or confirm on the page of the bank or e-wallet.',
    },
    {
      icon: 'hourglass',
      title: '4. Has it arrived?',
      text: 'Tessaron checks the payment with the bank.',
      question: { next: 'Yes', other: 'No', to: 1 },
    },
    { icon: 'file-check', title: '5. Confirmation', text: 'The receipt shows in the app, and the order is processed.' },
  ],
  vn: [
    {
      icon: 'shopping-cart',
      title: '1. Kiểm tra đơn hàng',
      text: 'Ứng dụng hiển thị dịch vụ, voucher và tổng số tiền.',
    },
    {
      icon: 'wallet',
      title: '2. Chọn cách thanh toán',
      text: 'Chuyển khoản, thẻ ATM, thẻ tín dụng hoặc ghi nợ, hoặc ví điện tử.',
    },
    {
      icon: 'credit-card',
      title: '3. Thanh toán',
      text: 'Chuyển đúng số tiền và nội dung hiển thị, hoặc xác nhận trên trang của ngân hàng hay ví điện tử.',
    },
    {
      icon: 'hourglass',
      title: '4. Đã nhận được tiền?',
      text: 'Tessaron kiểm tra giao dịch với ngân hàng.',
      question: { next: 'Rồi', other: 'Chưa', to: 1 },
    },
    {
      icon: 'file-check',
      title: '5. Xác nhận',
      text: 'Biên nhận hiển thị trong ứng dụng và đơn hàng được xử lý.',
    },
  ],
} satisfies Record<string, Step[]>;

const complaint = {
  en: [
    {
      icon: 'phone',
      title: '1. Complaint',
      text: 'The customer calls the hotline, writes an email or uses the chat.',
    },
    { icon: 'headset', title: '2. Customer care', text: 'Records the complaint and confirms it within 1 working day.' },
    {
      icon: 'file-search',
      title: '3. Examination',
      text: 'Laboratory, genetic counselors or accounting find out what happened.',
    },
    { icon: 'mail', title: '4. Answer', text: 'The customer gets a written answer within 7 working days.' },
    {
      icon: 'help-circle',
      title: '5. Is it settled?',
      text: 'The customer tells whether the answer helps.',
      question: { next: 'No', other: 'Yes', to: 6 },
    },
    { icon: 'users-group', title: '6. Management', text: 'Looks at the case anew and decides within 10 working days.' },
    { icon: 'checks', title: '7. Close', text: 'What was agreed is carried out, and the case is filed.' },
  ],
  vn: [
    { icon: 'phone', title: '1. Khiếu nại', text: 'KH gọi hotline, gửi email hoặc nhắn tin cho Tessaron.' },
    {
      icon: 'headset',
      title: '2. CSKH tiếp nhận',
      text: 'Ghi nhận khiếu nại và xác nhận với KH trong 1 ngày làm việc.',
    },
    { icon: 'file-search', title: '3. Xác minh', text: 'CSKH phối hợp với PXN, TVDT hoặc KT để tìm nguyên nhân.' },
    { icon: 'mail', title: '4. Trả lời', text: 'KH nhận câu trả lời bằng văn bản trong 7 ngày làm việc.' },
    {
      icon: 'help-circle',
      title: '5. KH đồng ý?',
      text: 'KH cho biết câu trả lời đã thỏa đáng hay chưa.',
      question: { next: 'Chưa', other: 'Đồng ý', to: 6 },
    },
    {
      icon: 'users-group',
      title: '6. BGĐ xem xét',
      text: 'Xem lại toàn bộ sự việc và quyết định trong 10 ngày làm việc.',
    },
    { icon: 'checks', title: '7. Kết thúc', text: 'Thực hiện phương án đã thống nhất và lưu hồ sơ.' },
  ],
} satisfies Record<string, Step[]>;

const charts: Readonly<Record<string, readonly Step[]>> = {
  policy_general_transaction_en: delivery.en,
  policy_general_transaction_vn: delivery.vn,
  policy_payment_method_en: payment.en,
  policy_payment_method_vn: payment.vn,
  policy_complaint_2_en: complaint.en,
  policy_complaint_2_vn: complaint.vn,
};

/** The flowcharts of the policies, which the app shows by address. */
export const policyChart = (name: string): string | undefined =>
  Object.hasOwn(charts, name) ? flowchart(charts[name] ?? []) : undefined;
