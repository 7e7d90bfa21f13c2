/*
 * Holds the Vietnamese payment policy, with the same three sections and five steps as the English
 * one. The markup helpers build the HTML, and operator supplies the accounts and the hotline, here
 * with the Vietnamese names of the bank branches. A change to the rules in one language has to be
 * carried over by hand, as the tests compare only the number of sections and not their words.
 */
import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, details, note, points, term } from '../markup';

/**
 * The image name ends in vn although the folder is called vi; it has to be one that policyChart
 * knows, or the test of the pictures fails. Vietnamese is written in Latin letters, so the helpers
 * put a colon and a space after a term and not the wide Chinese colon. In step 4, "Rồi" goes on to
 * step 5 and "Chưa" to index 1, counted from zero, which is "2. Chọn cách thanh toán". The example
 * in the note follows the pattern described just above it, a phone number and three characters, so
 * both must change together.
 */
export default [
  {
    title: '1. Từ viết tắt',
    content: [
      term('ATM', 'thẻ ghi nợ nội địa của ngân hàng tại Việt Nam'),
      term('OTP', 'mã dùng một lần do ngân hàng gửi để xác nhận thanh toán'),
      term('PCI DSS', 'tiêu chuẩn bảo mật của các tổ chức thẻ dành cho mọi đơn vị xử lý dữ liệu thẻ'),
      term('VND', 'đồng Việt Nam. Mọi khoản thanh toán đều được thực hiện bằng đồng tiền này'),
    ].join(''),
  },
  {
    title: '2. Bảo mật thanh toán',
    content: clauses(
      2,
      'Thanh toán bằng thẻ và ví điện tử được thực hiện trên trang của các đơn vị trung gian thanh toán được cấp phép và đạt chuẩn PCI DSS. Kết nối được mã hóa.',
      'Tessaron không nhìn thấy và không lưu số thẻ, mã bảo mật của thẻ hay mã OTP.',
      'Nhân viên Tessaron không bao giờ hỏi mã OTP, mã bảo mật của thẻ hoặc mật khẩu, dù qua điện thoại, email hay tin nhắn.',
      `Nếu phát hiện khoản thanh toán lạ, khách hàng vui lòng báo ngay cho ngân hàng và gọi ${operator.hotline}.`,
    ),
  },
  {
    title: '3. Thông tin thanh toán',
    content: [
      '<p><strong>Phương thức thanh toán</strong></p>',
      points(
        'chuyển khoản đến một trong các tài khoản ngân hàng bên dưới;',
        'thẻ ATM nội địa có chức năng thanh toán trực tuyến;',
        'thẻ tín dụng hoặc ghi nợ quốc tế, thanh toán một lần hoặc trả góp nếu ngân hàng hỗ trợ;',
        'ví điện tử, hoặc quét mã QR bằng ứng dụng ngân hàng.',
      ),
      '<margin8></margin8><p><strong>Chuyển khoản ngân hàng</strong></p>',
      details(
        ['Chủ tài khoản', operator.companyName],
        ['Vietcombank', `${operator.vietcombankAccount}, ${operator.vietcombankBranch.vi}`],
        ['RiVOruv', `${operator.rivoruvAccount}, ${operator.rivoruvBranch.vi}`],
      ),
      '<p><strong>Thanh toán bằng thẻ</strong></p>',
      details(
        ['Chủ tài khoản', operator.companyName],
        ['Vietcombank', `${operator.cardPaymentsAccount}, ${operator.vietcombankBranch.vi}`],
      ),
      '<p><strong>Nội dung chuyển khoản</strong></p>',
      '<p>Vui lòng nhập đúng nội dung hiển thị cạnh số tiền trong ứng dụng, gồm một số điện thoại và ba ký tự. Nhờ đó, khoản chuyển được ghi nhận cho đúng đơn hàng. Đơn hàng được xử lý ngay khi tiền đến tài khoản.</p>',
      note('Ví dụ: <em>0901234567 A1B</em>'),
    ].join(''),
    image: 'policy_payment_method_vn',
    steps: [
      { title: '1. Kiểm tra đơn hàng', text: 'Ứng dụng hiển thị dịch vụ, voucher và tổng số tiền.' },
      {
        title: '2. Chọn cách thanh toán',
        text: 'Chuyển khoản, thẻ ATM, thẻ tín dụng hoặc ghi nợ, hoặc ví điện tử.',
      },
      {
        title: '3. Thanh toán',
        text: 'Chuyển đúng số tiền và nội dung hiển thị, hoặc xác nhận trên trang của ngân hàng hay ví điện tử.',
      },
      {
        title: '4. Đã nhận được tiền?',
        text: 'Tessaron kiểm tra giao dịch với ngân hàng.',
        question: { next: 'Rồi', other: 'Chưa', to: 1, inWords: 'Nếu chưa nhận được, hãy chọn lại cách thanh toán.' },
      },
      { title: '5. Xác nhận', text: 'Biên nhận hiển thị trong ứng dụng và đơn hàng được xử lý.' },
    ],
  },
] satisfies PolicySection[];
