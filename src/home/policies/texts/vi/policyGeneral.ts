import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, link, points, term } from '../markup';

export default [
  {
    content: [
      '<p>Các điều kiện này áp dụng cho mọi đơn hàng được đặt trên ứng dụng Tessaron, trên website hoặc qua điện thoại. Trong văn bản này:</p>',
      term(
        'Tessaron',
        `${operator.companyName}, đơn vị vận hành ứng dụng Tessaron và website ${link(operator.website)}`,
      ),
      term('Dịch vụ', 'xét nghiệm gen kèm báo cáo, buổi tư vấn hoặc bất kỳ sản phẩm nào khác do Tessaron cung cấp'),
      term('Khách hàng', 'cá nhân hoặc tổ chức đặt mua và thanh toán dịch vụ'),
      term(
        'Người được xét nghiệm',
        'người có mẫu nước bọt được xét nghiệm: chính khách hàng hoặc người được khách hàng đăng ký xét nghiệm',
      ),
      term('Bộ kit', 'bộ kit lấy mẫu nước bọt gồm ống đựng mẫu, hướng dẫn sử dụng và mã kit'),
      term('Mẫu', 'nước bọt trong ống và DNA được phòng xét nghiệm tách ra từ đó'),
      term('Báo cáo', 'kết quả xét nghiệm kèm phần giải thích, hiển thị trong ứng dụng'),
    ].join(''),
  },
  {
    title: '1. Nghĩa vụ của khách hàng',
    content: clauses(
      1,
      'Cung cấp thông tin chính xác và đầy đủ về khách hàng và người được xét nghiệm. Ngày sinh hoặc giới tính sai có thể khiến kết quả bị sai.',
      'Chỉ đặt xét nghiệm cho người lớn khác khi có sự đồng ý của người đó; với trẻ em hoặc người lớn không có khả năng tự quyết định, chỉ cha mẹ hoặc người giám hộ hợp pháp mới được đặt.',
      'Làm theo hướng dẫn trong bộ kit, chỉ dùng mỗi bộ kit cho một người và gửi mẫu trước hạn sử dụng in trên bộ kit.',
      `Gọi ${operator.hotline} trước khi lấy mẫu nếu người được xét nghiệm từng ghép tủy xương hoặc tế bào gốc.`,
      'Thanh toán đủ giá trị đơn hàng bằng một trong các phương thức có trong ứng dụng.',
      'Bảo vệ điện thoại và các mã OTP. Bất kỳ ai đăng nhập được vào tài khoản đều có thể đọc báo cáo.',
      'Không xem báo cáo là chẩn đoán bệnh và trao đổi với bác sĩ trước khi đưa ra quyết định y tế.',
      'Không mua bán báo cáo và không dùng báo cáo để gây bất lợi cho bất kỳ ai.',
    ),
  },
  {
    title: '2. Nghĩa vụ của Tessaron',
    content: clauses(
      2,
      'Gửi bộ kit trong vòng 1 đến 3 ngày làm việc sau khi đơn hàng được thanh toán.',
      'Trả báo cáo trong vòng 30 ngày làm việc kể từ khi mẫu đạt chuẩn đến phòng xét nghiệm, và thông báo trong ứng dụng nếu cần thêm thời gian.',
      'Gửi miễn phí một bộ kit mới, một lần, nếu mẫu đầu tiên không đạt kiểm tra chất lượng.',
      'Bảo mật mẫu, dữ liệu gen và báo cáo theo chính sách bảo mật.',
      'Giải đáp thắc mắc về báo cáo và thực hiện các buổi tư vấn đi kèm dịch vụ.',
      'Giải quyết khiếu nại theo mục “Giải quyết khiếu nại”.',
      `Tessaron có quyền từ chối thực hiện xét nghiệm hoặc trả báo cáo mà không phải chịu trách nhiệm và không hoàn tiền, nếu:${points(
        'thông tin của khách hàng hoặc người được xét nghiệm không đúng sự thật, hoặc không có sự đồng ý của người được xét nghiệm;',
        'mẫu không phải của người đã đăng ký, hoặc lẫn nước bọt của nhiều người;',
        'mẫu lấy lại vẫn không đạt chất lượng do không làm theo hướng dẫn;',
        'mẫu đến sau hạn sử dụng in trên bộ kit, hoặc khách hàng làm hỏng ống đựng mẫu;',
        'báo cáo được dùng vào mục đích trái pháp luật.',
      )}`,
      'Nếu Tessaron không thể thực hiện xét nghiệm vì bất kỳ lý do nào khác, khách hàng được hoàn lại số tiền đã thanh toán cho xét nghiệm đó.',
    ),
  },
] satisfies PolicySection[];
