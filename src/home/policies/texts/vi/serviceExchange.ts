import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, link, points, term } from '../markup';

const mail = link(`mailto:${operator.supportEmail}`, operator.supportEmail);

export default [
  {
    title: '1. Định nghĩa và từ viết tắt',
    content: [
      term('Đổi dịch vụ', 'thay dịch vụ đã đặt bằng một dịch vụ khác'),
      term('Hủy dịch vụ', 'chấm dứt toàn bộ hoặc một phần đơn hàng trước khi dịch vụ được thực hiện'),
      term('Hoàn tiền', 'khách hàng nhận lại số tiền đã thanh toán cho dịch vụ'),
      term('Phân tích', 'công việc của phòng xét nghiệm, bắt đầu khi mẫu đạt kiểm tra chất lượng'),
      term('Ngày làm việc', 'từ thứ Hai đến thứ Sáu, trừ ngày lễ, Tết tại Việt Nam'),
    ].join(''),
  },
  {
    title: '2. Đổi dịch vụ',
    content: clauses(
      2,
      'Khách hàng có thể đổi một xét nghiệm sang xét nghiệm khác, một lần cho mỗi đơn hàng, trước khi việc phân tích bắt đầu.',
      'Nếu xét nghiệm mới có giá cao hơn, khách hàng thanh toán phần chênh lệch trước. Nếu giá thấp hơn, phần chênh lệch được hoàn lại.',
      'Khách hàng tiếp tục dùng bộ kit đã nhận, trừ khi xét nghiệm mới cần bộ kit khác. Khi đó, bộ kit cũ phải được gửi trả trong tình trạng chưa sử dụng.',
      'Không thể đổi xét nghiệm được mở khóa, vì việc phân tích bắt đầu ngay.',
      `Để yêu cầu đổi dịch vụ, vui lòng gọi ${operator.hotline} hoặc gửi email đến ${mail} kèm mã đơn hàng.`,
    ),
  },
  {
    title: '3. Hủy dịch vụ',
    content: clauses(
      3,
      `Khách hàng có thể hủy xét nghiệm bất cứ lúc nào. Số tiền được hoàn tùy thuộc vào giai đoạn thực hiện:${points(
        '<strong>trước khi bộ kit được gửi đi</strong>: toàn bộ giá dịch vụ;',
        '<strong>sau đó, cho đến khi việc phân tích bắt đầu</strong>: giá dịch vụ trừ chi phí bộ kit và vận chuyển được ghi trong đơn hàng;',
        '<strong>khi việc phân tích đã bắt đầu</strong>: không hoàn tiền. Nếu được yêu cầu, Tessaron sẽ ngừng sử dụng và xóa dữ liệu như nêu trong phiếu đồng thuận.',
      )}`,
      'Buổi tư vấn mua riêng có thể hủy miễn phí khi ứng dụng còn cho phép.',
      'Nếu Tessaron hủy dịch vụ vì lý do từ phía mình, khách hàng được hoàn lại toàn bộ số tiền.',
    ),
  },
  {
    title: '4. Hoàn tiền',
    content: clauses(
      4,
      'Tessaron xác nhận việc hoàn tiền trong vòng 3 ngày làm việc kể từ khi nhận yêu cầu và chuyển tiền trong vòng 10 ngày làm việc tiếp theo.',
      'Tiền được hoàn theo đúng cách đã thanh toán: về thẻ, ví điện tử hoặc tài khoản ngân hàng đã dùng. Ngân hàng có thể cần thêm thời gian để ghi có.',
      'Số tiền được hoàn là số tiền khách hàng thực trả. Voucher và phần thưởng đã dùng được trả lại tài khoản nếu còn hạn.',
      'Với đơn hàng trả góp, phí trả góp của ngân hàng không được hoàn lại.',
    ),
  },
  {
    title: '5. Hiệu lực',
    content:
      '<p>Chính sách này áp dụng cho mọi đơn hàng được đặt từ ngày <strong>01/01/2026</strong>. Đơn hàng trước đó theo chính sách có hiệu lực vào ngày đặt hàng. Mọi thay đổi được Tessaron thông báo trong ứng dụng ít nhất 7 ngày trước khi áp dụng.</p>',
  },
] satisfies PolicySection[];
