import type { WebPage } from '../../src/core/content/records';

const page = (title: string, content: string): WebPage => ({
  title: { rendered: title },
  content: { rendered: content },
});

const terms = {
  en: page(
    'Terms of Service &#8211; Tessaron',
    `<p>These terms hold between you and Tessaron when you use the app or the website.</p>
<h2>1. Your account</h2><p>You sign in with your phone number or email address and a one-time code. Please do not pass the code on: whoever has it can read your reports.</p>
<h2>2. The tests</h2><p>Our tests describe genetic traits and risks. They are not a diagnosis and don&#8217;t take the place of a doctor. What each test covers stands in its description.</p>
<h2>3. Orders &amp; payment</h2><p>An order binds both sides once it has been paid. For changes, cancellations and refunds, see the policies in the app.</p>
<h2>4. Liability</h2><p>We answer for the care of our work. We can&#8217;t answer for decisions that are taken because of a report without medical advice.</p>
<h2>5. Changes</h2><p>We announce new terms in the app at least 7 days before they apply. Questions? Write to <a href="mailto:support@example.com">support@example.com</a>.</p>`,
  ),
  vi: page(
    'Điều khoản dịch vụ &#8211; Tessaron',
    `<p>Các điều khoản này áp dụng giữa bạn và Tessaron khi bạn dùng ứng dụng hoặc website.</p>
<h2>1. Tài khoản của bạn</h2><p>Bạn đăng nhập bằng số điện thoại hoặc email và mã OTP. Vui lòng không chia sẻ mã này: ai có mã đều có thể đọc báo cáo của bạn.</p>
<h2>2. Các xét nghiệm</h2><p>Xét nghiệm của chúng tôi mô tả các đặc điểm và nguy cơ di truyền. Đây không phải là chẩn đoán và không thay thế bác sĩ. Phạm vi của từng xét nghiệm được nêu trong phần mô tả.</p>
<h2>3. Đặt hàng &amp; thanh toán</h2><p>Đơn hàng có hiệu lực với cả hai bên khi đã được thanh toán. Về việc đổi, hủy và hoàn tiền, vui lòng xem phần chính sách trong ứng dụng.</p>
<h2>4. Trách nhiệm</h2><p>Chúng tôi chịu trách nhiệm về sự cẩn trọng trong công việc của mình. Chúng tôi không thể chịu trách nhiệm về những quyết định dựa trên báo cáo mà không có ý kiến của bác sĩ.</p>
<h2>5. Thay đổi</h2><p>Điều khoản mới được thông báo trong ứng dụng ít nhất 7 ngày trước khi áp dụng. Bạn có câu hỏi? Vui lòng gửi email đến <a href="mailto:support@example.com">support@example.com</a>.</p>`,
  ),
  zh: page(
    '服务条款 &#8211; Tessaron',
    `<p>您使用本应用或网站时，您与 Tessaron 之间适用本条款。</p>
<h2>1. 您的账户</h2><p>您可用手机号码或电子邮箱加验证码登录。请勿将验证码告诉他人：持有验证码的人能阅读您的报告。</p>
<h2>2. 检测</h2><p>我们的检测说明遗传特征和风险，并非诊断，也不能代替医生。每项检测的范围见其说明。</p>
<h2>3. 订单与付款</h2><p>订单付款后对双方生效。有关更换、取消和退款，请参阅应用中的政策。</p>
<h2>4. 责任</h2><p>我们对自身工作的严谨负责，但无法对未经医生建议、仅凭报告作出的决定负责。</p>
<h2>5. 变更</h2><p>新条款会在生效前至少 7 天在应用中公布。如有疑问，请发送邮件至 <a href="mailto:support@example.com">support@example.com</a>。</p>`,
  ),
};

const privacy = {
  en: page(
    'Privacy Policy &#8211; Tessaron',
    `<p>Genetic data is about you and your family. This is how we treat it.</p>
<h2>What we hold</h2><ul><li>your name, phone number, email and postal address;</li><li>the sample, until the test and its quality checks are done;</li><li>the genetic data and the reports, as long as your account exists.</li></ul>
<h2>Who sees it</h2><p>Only the people who work on your test. We don&#8217;t pass results on to insurers, employers or anyone else unless you ask us to or the law requires it.</p>
<h2>Research</h2><p>Only with a separate consent, which you may withdraw at any time.</p>
<h2>Your rights</h2><p>You may see, correct and delete your data. Call our hotline or write to <a href="mailto:support@example.com">support@example.com</a>.</p>`,
  ),
  vi: page(
    'Chính sách bảo mật &#8211; Tessaron',
    `<p>Dữ liệu gen nói về bạn và gia đình bạn. Chúng tôi xử lý dữ liệu này như sau.</p>
<h2>Dữ liệu chúng tôi lưu giữ</h2><ul><li>tên, số điện thoại, email và địa chỉ của bạn;</li><li>mẫu, cho đến khi hoàn tất xét nghiệm và kiểm tra chất lượng;</li><li>dữ liệu gen và báo cáo, trong thời gian tài khoản của bạn còn tồn tại.</li></ul>
<h2>Ai được xem</h2><p>Chỉ những người thực hiện xét nghiệm của bạn. Chúng tôi không chuyển kết quả cho công ty bảo hiểm, nơi làm việc hay bất kỳ ai khác, trừ khi bạn yêu cầu hoặc pháp luật bắt buộc.</p>
<h2>Nghiên cứu</h2><p>Chỉ khi có sự đồng ý riêng, và bạn có thể rút lại bất cứ lúc nào.</p>
<h2>Quyền của bạn</h2><p>Bạn có thể xem, chỉnh sửa và xóa dữ liệu của mình. Vui lòng gọi hotline hoặc gửi email đến <a href="mailto:support@example.com">support@example.com</a>.</p>`,
  ),
  zh: page(
    '隐私政策 &#8211; Tessaron',
    `<p>基因数据关乎您和您的家人。我们这样对待它。</p>
<h2>我们保存什么</h2><ul><li>您的姓名、电话、电子邮箱和地址；</li><li>样本，保存至检测和质量检查完成；</li><li>基因数据和报告，在您的账户存续期间保存。</li></ul>
<h2>谁能看到</h2><p>只有参与检测工作的人员。除非您提出要求或法律规定，我们不会将结果提供给保险公司、雇主或任何其他人。</p>
<h2>研究</h2><p>仅在您另行同意的情况下进行，您可随时撤回同意。</p>
<h2>您的权利</h2><p>您可以查看、更正和删除自己的数据。请致电客服热线，或发送邮件至 <a href="mailto:support@example.com">support@example.com</a>。</p>`,
  ),
};

const disclaimer = {
  en: page(
    'Limits &amp; Exclusions of Gene Testing',
    `<p>A gene test shows how your genes may affect your health. Before you buy, please note:</p>
<ul><li>It looks for the variants named in its description, and for no others.</li><li>No variant found does not mean no risk.</li><li>A higher risk does not mean that a disease will develop.</li><li>The meaning of a variant may change as science moves on.</li></ul>
<h2>When not to test</h2><p>Don&#8217;t use a test in place of urgent medical care, and wait after a bone marrow or stem cell transplant until you have spoken with us.</p>`,
  ),
  vi: page(
    'Giới hạn &amp; loại trừ của xét nghiệm gen',
    `<p>Xét nghiệm gen cho biết gen có thể ảnh hưởng đến sức khỏe của bạn như thế nào. Trước khi mua, vui lòng lưu ý:</p>
<ul><li>Xét nghiệm chỉ tìm các biến thể nêu trong phần mô tả.</li><li>Không tìm thấy biến thể không có nghĩa là không có nguy cơ.</li><li>Nguy cơ cao hơn không có nghĩa là bệnh sẽ xảy ra.</li><li>Ý nghĩa của một biến thể có thể thay đổi khi khoa học tiến bộ.</li></ul>
<h2>Khi nào không nên xét nghiệm</h2><p>Không dùng xét nghiệm thay cho cấp cứu, và nếu từng ghép tủy xương hoặc tế bào gốc, hãy trao đổi với chúng tôi trước.</p>`,
  ),
  zh: page(
    '基因检测的局限与除外事项',
    `<p>基因检测说明基因可能如何影响您的健康。购买前请注意：</p>
<ul><li>检测只查找说明中列出的变异。</li><li>未发现变异，不等于没有风险。</li><li>风险较高，不等于一定会患病。</li><li>随着科学发展，对变异的解读可能改变。</li></ul>
<h2>何时不宜检测</h2><p>请勿用检测代替紧急医疗；如曾接受骨髓或干细胞移植，请先与我们联系。</p>`,
  ),
};

/** By their numbers on the web site. */
export const sitePages: Readonly<Record<string, WebPage>> = {
  20010: terms.vi,
  20011: terms.zh,
  20210: terms.en,
  20001: privacy.vi,
  20002: privacy.zh,
  20207: privacy.en,
  20302: disclaimer.vi,
  20303: disclaimer.zh,
  20301: disclaimer.en,
};
