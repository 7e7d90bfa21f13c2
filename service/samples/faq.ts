import type { Faq } from '../../src/core/content/records';
import { type Worded, words } from '../words';

/** In the order in which people ask. */
export const faq: Worded<Faq>[] = [
  {
    question: words('How long do the results take?', 'Bao lâu thì có kết quả?', '多久能出结果？'),
    answer: words(
      '<p>Reports are ready within <strong>30 working days</strong> after a qualified sample has reached the laboratory. The app tells you when each step is done:</p><p>● sample received<br>● quality check passed<br>● analysis finished<br>● report issued</p>',
      '<p>Báo cáo có trong vòng <strong>30 ngày làm việc</strong> kể từ khi mẫu đạt chuẩn đến phòng xét nghiệm. Ứng dụng thông báo khi từng bước hoàn tất:</p><p>● đã nhận mẫu<br>● mẫu đạt kiểm tra chất lượng<br>● phân tích xong<br>● báo cáo đã sẵn sàng</p>',
      '<p>合格样本到达实验室后 <strong>30 个工作日</strong>内出具报告。每一步完成后，应用都会通知您：</p><p>● 已收到样本<br>● 通过质量检查<br>● 分析完成<br>● 报告已出具</p>',
    ),
  },
  {
    question: words('How do I collect the saliva?', 'Tôi lấy mẫu nước bọt như thế nào?', '如何采集唾液？'),
    answer: words(
      '<ol><li>Do not eat, drink, smoke or chew gum for 30 minutes beforehand.</li><li>Fill the tube up to the line; bubbles do not count.</li><li>Close it with the lid that holds the blue liquid, and shake it for 5 seconds.</li></ol><p>Children who cannot spit yet get a kit with small sponges.</p>',
      '<ol><li>Không ăn, uống, hút thuốc hoặc nhai kẹo cao su trong 30 phút trước khi lấy mẫu.</li><li>Cho nước bọt vào ống đến vạch; bọt khí không được tính.</li><li>Đậy bằng nắp có dung dịch màu xanh và lắc trong 5 giây.</li></ol><p>Trẻ chưa biết nhổ nước bọt sẽ dùng bộ kit có miếng thấm nhỏ.</p>',
      '<ol><li>采样前 30 分钟内不要进食、喝水、吸烟或嚼口香糖。</li><li>将唾液装至刻度线，气泡不计在内。</li><li>盖上装有蓝色液体的盖子，摇晃 5 秒。</li></ol><p>还不会吐口水的孩子，可使用带小海绵的采样盒。</p>',
    ),
  },
  {
    question: words('Who can see my results?', 'Ai có thể xem kết quả của tôi?', '谁能看到我的结果？'),
    answer: words(
      '<p>You, and the staff who work on your test. Insurers, employers and relatives get nothing unless you show it to them.</p><p><span class="mydot"></span> Whoever can sign in to your account can read your reports: please keep your codes to yourself.</p>',
      '<p>Chính bạn và những nhân viên thực hiện xét nghiệm của bạn. Công ty bảo hiểm, nơi làm việc và người thân không nhận được gì, trừ khi bạn cho họ xem.</p><p><span class="mydot"></span> Bất kỳ ai đăng nhập được vào tài khoản đều có thể đọc báo cáo: vui lòng không chia sẻ mã OTP.</p>',
      '<p>您本人，以及参与检测工作的人员。除非您主动出示，否则保险公司、雇主和亲属都看不到。</p><p><span class="mydot"></span> 能登录您账户的人都能阅读报告，请勿将验证码告诉他人。</p>',
    ),
  },
  {
    question: words(
      'Does a higher risk mean that I will fall ill?',
      'Nguy cơ cao hơn có nghĩa là tôi sẽ mắc bệnh không?',
      '风险较高是否意味着我会患病？',
    ),
    answer: words(
      '<p>No. Many people with a higher risk never fall ill, and some with a low risk do. A higher risk is a good reason to go to check-ups on time. Our genetic counselors can tell you which.</p>',
      '<p>Không. Nhiều người có nguy cơ cao hơn không bao giờ mắc bệnh, và một số người có nguy cơ thấp vẫn mắc. Nguy cơ cao hơn là lý do tốt để tầm soát đúng hạn. Chuyên gia tư vấn di truyền có thể cho bạn biết nên tầm soát gì.</p>',
      '<p>不是。许多风险较高的人从未患病，而一些风险较低的人却会患病。风险较高是按时检查的好理由，遗传咨询师可以告诉您应做哪些检查。</p>',
    ),
  },
  {
    question: words('Can I test my child?', 'Tôi có thể xét nghiệm cho con không?', '我可以给孩子做检测吗？'),
    answer: words(
      '<p>Yes, from birth on, if you are the child’s parent or legal guardian. There are tests made for children; those for diseases that begin only in adulthood are not offered for them.</p>',
      '<p>Có, ngay từ khi bé chào đời, nếu bạn là cha mẹ hoặc người giám hộ hợp pháp. Có những xét nghiệm dành riêng cho trẻ em; các xét nghiệm về bệnh chỉ khởi phát ở tuổi trưởng thành không áp dụng cho trẻ.</p>',
      '<p>可以。只要您是孩子的父母或法定监护人，从出生起就能检测。我们提供专为儿童设计的检测；成年后才会发生的疾病不在儿童检测范围内。</p>',
    ),
  },
  {
    question: words('How can I pay?', 'Tôi có thể thanh toán bằng cách nào?', '可以用哪些方式付款？'),
    answer: words(
      '<p>By bank transfer, ATM card, credit or debit card, or e-wallet. Some cards allow installments. See “Payment method” among the policies.</p>',
      '<p>Bằng chuyển khoản, thẻ ATM, thẻ tín dụng hoặc ghi nợ, hoặc ví điện tử. Một số thẻ cho phép trả góp. Xem mục “Phương thức thanh toán” trong phần chính sách.</p>',
      '<p>银行转账、国内银行卡、信用卡或借记卡、电子钱包。部分银行卡支持分期付款。详见政策中的“付款方式”。</p>',
    ),
  },
  {
    question: words('I have lost my kit. What now?', 'Tôi làm mất bộ kit, phải làm sao?', '采样盒丢了怎么办？'),
    answer: words(
      '<p>Call our hotline. We block its kit ID and send you a new one.</p>',
      '<p>Vui lòng gọi hotline. Chúng tôi sẽ khóa mã kit đó và gửi cho bạn bộ kit mới.</p>',
      '<p>请致电客服热线。我们会停用该采样盒编号，并为您补寄新的采样盒。</p>',
    ),
  },
  {
    question: words(
      'Can I have a further test without a new sample?',
      'Tôi có thể làm thêm xét nghiệm mà không cần lấy mẫu lại không?',
      '不重新采样，可以再做其他检测吗？',
    ),
    answer: words(
      '<p>In most cases, yes: the shop then offers to unlock the report from the genetic data we already have.</p>',
      '<p>Trong phần lớn trường hợp là có: khi đó, cửa hàng cho phép mở khóa báo cáo từ dữ liệu gen sẵn có.</p>',
      '<p>大多数情况下可以：商店会提供解锁选项，利用已有的基因数据出具报告。</p>',
    ),
  },
  {
    question: words('What does a consultation cost?', 'Buổi tư vấn có mất phí không?', '咨询需要付费吗？'),
    answer: words(
      '<p>Many tests include one. The app shows under “Consultation booking” what is open to you. More on <a href="https://example.com/counselling">our website</a>.</p>',
      '<p>Nhiều xét nghiệm đã bao gồm một buổi tư vấn. Mục “Đặt lịch tư vấn” trong ứng dụng cho biết bạn còn buổi nào. Xem thêm trên <a href="https://example.com/counselling">website của chúng tôi</a>.</p>',
      '<p>许多检测已包含一次咨询。应用中的“咨询预约”会显示您可使用的次数。更多信息请见<a href="https://example.com/counselling">我们的网站</a>。</p>',
    ),
  },
  {
    question: words('How do I delete my account?', 'Làm sao để xóa tài khoản?', '如何删除账户？'),
    answer: words(
      '<p>Open “Others” in the account tab, choose “Delete Account” and send the form. Your data is deleted with the account, except for what the law obliges us to keep.</p>',
      '<p>Mở mục “Khác” trong trang tài khoản, chọn “Xóa tài khoản” và gửi yêu cầu. Dữ liệu của bạn sẽ được xóa cùng tài khoản, trừ phần pháp luật buộc phải lưu giữ.</p>',
      '<p>在账户页打开“其他”，选择“删除账户”并提交申请。除法律要求我们保留的部分外，您的数据会随账户一并删除。</p>',
    ),
  },
];
