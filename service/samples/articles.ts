import { picture } from '../pictures';
import { type Wording, words } from '../words';
import type { Motif } from './motifs';

export interface SampleArticle {
  id: number;
  title: Wording;
  /** Markup, as editors of the web site write it. */
  body: Wording;
  motif: Motif;
  colour: string;
  /** Days since it came out. */
  age: number;
}

const figure = (address: string, caption: string) =>
  `<figure class="wp-caption"><img src="${address}" alt="" style="display: block; width: 100%"><figcaption class="wp-caption-text">${caption}</figcaption></figure>`;

export const articles: SampleArticle[] = [
  {
    id: 701,
    title: words(
      'What a saliva sample can tell &#8211; and what it can&#8217;t',
      'Một mẫu nước bọt nói lên điều gì &#8211; và không nói lên điều gì',
      '一份唾液样本能说明什么，不能说明什么',
    ),
    body: words(
      `<p>A teaspoon of saliva holds some two million cells, and in each of them a full copy of your DNA. The laboratory reads about <strong>600,000 places</strong> of it: those at which people differ.</p>
<h2>What it can tell</h2>
<ul><li>how your body handles milk, caffeine or alcohol;</li><li>whether you carry a known variant that raises the risk of a disease, such as breast cancer;</li><li>how far your risk of a common disease lies above or below the average.</li></ul>
${figure(picture('dna', '5086F2'), 'Each place is read many times over, so that single errors do not count.')}
<h2>What it can&#8217;t</h2>
<p>It can&#8217;t say whether you will fall ill. For most diseases, age, habits and surroundings count at least as much as genes.</p>
<blockquote>A result is a reason to talk to a doctor, never a reason to stop a treatment.</blockquote>
<p>More about the method stands in the <a href="https://example.com/method">laboratory&#8217;s own description</a>.</p>`,
      `<p>Một thìa nước bọt chứa khoảng hai triệu tế bào, mỗi tế bào mang một bản sao đầy đủ DNA của bạn. Phòng xét nghiệm đọc khoảng <strong>600.000 vị trí</strong> trong đó: những vị trí khác nhau giữa mọi người.</p>
<h2>Những điều có thể biết</h2>
<ul><li>cơ thể bạn xử lý sữa, cafein hay rượu bia ra sao;</li><li>bạn có mang một biến thể đã biết làm tăng nguy cơ mắc bệnh, ví dụ ung thư vú, hay không;</li><li>nguy cơ mắc một bệnh phổ biến của bạn cao hơn hay thấp hơn mức trung bình.</li></ul>
${figure(picture('dna', '5086F2'), 'Mỗi vị trí được đọc nhiều lần để loại bỏ các lỗi đơn lẻ.')}
<h2>Những điều không thể biết</h2>
<p>Xét nghiệm không thể nói bạn có mắc bệnh hay không. Với phần lớn các bệnh, tuổi tác, thói quen và môi trường quan trọng không kém gen.</p>
<blockquote>Kết quả là lý do để trao đổi với bác sĩ, không phải lý do để ngừng điều trị.</blockquote>
<p>Tìm hiểu thêm về phương pháp trong <a href="https://example.com/method">phần giới thiệu của phòng xét nghiệm</a>.</p>`,
      `<p>一茶匙唾液约含两百万个细胞，每个细胞都有您完整的 DNA。实验室会读取其中约 <strong>60 万个位点</strong>，也就是人与人之间存在差异的位置。</p>
<h2>能说明什么</h2>
<ul><li>身体如何处理牛奶、咖啡因或酒精；</li><li>是否携带会增加患病风险的已知变异，例如乳腺癌；</li><li>常见疾病的风险高于还是低于平均水平。</li></ul>
${figure(picture('dna', '5086F2'), '每个位点都会被反复读取，以排除偶然误差。')}
<h2>不能说明什么</h2>
<p>它无法断定您是否会患病。对大多数疾病来说，年龄、习惯和环境至少与基因同样重要。</p>
<blockquote>结果是与医生交流的理由，绝不是停止治疗的理由。</blockquote>
<p>有关检测方法的更多信息，请参阅<a href="https://example.com/method">实验室的介绍</a>。</p>`,
    ),
    motif: 'droplet',
    colour: '299FFF',
    age: 1,
  },
  {
    id: 702,
    title: words(
      'Five dishes with more vitamin D than you think',
      'Năm món ăn giàu vitamin D hơn bạn nghĩ',
      '五道维生素 D 含量超乎想象的菜',
    ),
    body: words(
      `<p>Even where the sun shines all year, many people lack vitamin D: they work indoors, and outside they cover up. Food helps.</p>
<table><tr><th>Dish</th><th>Vitamin D</th></tr><tr><td>Grilled salmon, 100 g</td><td>11 µg</td></tr><tr><td>Braised mackerel, 100 g</td><td>8 µg</td></tr><tr><td>Mushrooms left in the sun for an hour, 100 g</td><td>7 µg</td></tr><tr><td>Fortified milk, a glass</td><td>3 µg</td></tr><tr><td>Egg coffee</td><td>2 µg</td></tr></table>
<p>An adult needs about 15 µg a day. Fat helps the body take it up, so add a little oil.</p>
<h3>And your genes?</h3>
<p>Some people need more than others for the same level in the blood. Your nutrition report shows to whom you belong. Please ask a doctor before you take high doses.</p>`,
      `<p>Ngay cả ở nơi có nắng quanh năm, nhiều người vẫn thiếu vitamin D: họ làm việc trong nhà và che kín khi ra ngoài. Bữa ăn có thể giúp bạn.</p>
<table><tr><th>Món ăn</th><th>Vitamin D</th></tr><tr><td>Cá hồi nướng, 100 g</td><td>11 µg</td></tr><tr><td>Cá thu kho, 100 g</td><td>8 µg</td></tr><tr><td>Nấm phơi nắng một giờ, 100 g</td><td>7 µg</td></tr><tr><td>Sữa bổ sung vitamin, một ly</td><td>3 µg</td></tr><tr><td>Cà phê trứng</td><td>2 µg</td></tr></table>
<p>Người lớn cần khoảng 15 µg mỗi ngày. Chất béo giúp cơ thể hấp thu tốt hơn, vì vậy hãy thêm chút dầu.</p>
<h3>Còn gen của bạn thì sao?</h3>
<p>Để có cùng một mức trong máu, có người cần nhiều hơn người khác. Báo cáo dinh dưỡng cho biết bạn thuộc nhóm nào. Vui lòng hỏi bác sĩ trước khi dùng liều cao.</p>`,
      `<p>即使在终年阳光充足的地方，也有许多人缺乏维生素 D：他们在室内工作，外出时又遮得严严实实。食物可以帮上忙。</p>
<table><tr><th>菜品</th><th>维生素 D</th></tr><tr><td>烤三文鱼，100 克</td><td>11 µg</td></tr><tr><td>红烧鲭鱼，100 克</td><td>8 µg</td></tr><tr><td>晒过一小时的蘑菇，100 克</td><td>7 µg</td></tr><tr><td>强化牛奶，一杯</td><td>3 µg</td></tr><tr><td>鸡蛋咖啡</td><td>2 µg</td></tr></table>
<p>成年人每天约需 15 µg。脂肪有助于吸收，不妨加一点油。</p>
<h3>那么基因呢？</h3>
<p>要达到相同的血液水平，有些人需要摄入更多。营养报告会告诉您属于哪一类。服用高剂量补充剂前，请先咨询医生。</p>`,
    ),
    motif: 'fish',
    colour: '31BE7B',
    age: 2,
  },
  {
    id: 703,
    title: words('When should a child be tested?', 'Khi nào nên xét nghiệm cho trẻ?', '孩子什么时候适合检测？'),
    body: words(
      `<p>There is no hurry. A test helps most when its answer changes something now: what goes into the bottle, or which sport is fun.</p>
<h2>Three questions before you order</h2>
<ol><li>What would we do differently with the result?</li><li>Could the child decide this later, as an adult?</li><li>Who else in the family would learn something about themselves?</li></ol>
<p>For diseases that begin only in adulthood, doctors advise to wait until the child can choose.</p>`,
      `<p>Không cần vội. Xét nghiệm có ích nhất khi kết quả giúp thay đổi điều gì đó ngay lúc này: chọn loại sữa nào, hay môn thể thao nào bé thích.</p>
<h2>Ba câu hỏi trước khi đặt</h2>
<ol><li>Chúng ta sẽ làm gì khác đi khi có kết quả?</li><li>Bé có thể tự quyết định điều này khi trưởng thành không?</li><li>Ai khác trong gia đình sẽ biết thêm điều gì đó về chính mình?</li></ol>
<p>Với những bệnh chỉ khởi phát ở tuổi trưởng thành, bác sĩ khuyên nên chờ đến khi con có thể tự lựa chọn.</p>`,
      `<p>不必着急。当结果能改变当下的选择时，检测最有帮助：选哪种奶粉，或哪项运动更有趣。</p>
<h2>下单前的三个问题</h2>
<ol><li>有了结果，我们会有什么不同的做法？</li><li>孩子成年后能否自己决定？</li><li>家里还有谁会因此了解到自己的情况？</li></ol>
<p>对于成年后才会发生的疾病，医生建议等孩子能够自己选择时再检测。</p>`,
    ),
    motif: 'baby',
    colour: 'FA9939',
    age: 5,
  },
  {
    id: 704,
    title: words('How to read a risk', 'Đọc hiểu một con số nguy cơ', '如何看懂风险数字'),
    body: words(
      `<p>Twice the usual risk sounds frightening. If one person in a hundred gets an illness, it means two in a hundred: <strong>98 people stay well</strong>.</p>
<p><big>Ask for the absolute number first, and for what lowers it second.</big></p>
<h3>An example</h3>
<p>Of 1,000 women of 40, about 15 get breast cancer within ten years. With a higher polygenic risk it may be 25. That is a reason for an earlier check-up, not for fear.</p>`,
      `<p>Nguy cơ gấp đôi nghe thật đáng sợ. Nếu cứ một trăm người có một người mắc bệnh, thì gấp đôi nghĩa là hai người: <strong>98 người vẫn khỏe mạnh</strong>.</p>
<p><big>Trước hết hãy hỏi con số tuyệt đối, sau đó hỏi cách làm giảm nó.</big></p>
<h3>Một ví dụ</h3>
<p>Trong 1.000 phụ nữ 40 tuổi, khoảng 15 người mắc ung thư vú trong vòng mười năm. Với nguy cơ đa gen cao hơn, con số này có thể là 25. Đó là lý do để tầm soát sớm hơn, không phải để sợ hãi.</p>`,
      `<p>“风险加倍”听起来吓人。如果一百人中有一人患病，加倍意味着两人：<strong>仍有 98 人健康</strong>。</p>
<p><big>先问绝对数字，再问如何降低它。</big></p>
<h3>举个例子</h3>
<p>在 1,000 名 40 岁女性中，约有 15 人会在十年内患乳腺癌。多基因风险较高时，可能是 25 人。这是提早筛查的理由，而不是恐惧的理由。</p>`,
    ),
    motif: 'heartbeat',
    colour: 'ED3D51',
    age: 9,
  },
  {
    id: 705,
    title: words('Night owls are born, too', 'Cú đêm cũng là bẩm sinh', '夜猫子也是天生的'),
    body: words(
      '<p>A few hundred places in our DNA set the inner clock up to two hours apart. If mornings are hard, move the important things to eleven.</p><p>Light shifts the clock as well: ten minutes outside right after getting up do more than the second coffee.</p>',
      '<p>Vài trăm vị trí trong DNA khiến đồng hồ sinh học của mỗi người chênh nhau đến hai giờ. Nếu buổi sáng khó khăn, hãy dời việc quan trọng sang mười một giờ.</p><p>Ánh sáng cũng điều chỉnh đồng hồ này: mười phút ngoài trời ngay sau khi thức dậy có ích hơn tách cà phê thứ hai.</p>',
      '<p>DNA 中的几百个位点会让生物钟相差多达两小时。如果早起困难，就把重要的事安排在十一点。</p><p>光线也能调节生物钟：起床后到户外待十分钟，比第二杯咖啡更有用。</p>',
    ),
    motif: 'moon',
    colour: '9D37F4',
    age: 16,
  },
  {
    id: 706,
    title: words('Coffee: one cup or four?', 'Cà phê: một hay bốn tách?', '咖啡：一杯还是四杯？'),
    body: words(
      '<p>Half of us clear most of the caffeine within a few hours, the others need far longer. Your cup at three o’clock may still be with you at midnight.</p><p>Sleep badly for no reason? Try two weeks without coffee after noon.</p>',
      '<p>Một nửa chúng ta đào thải phần lớn cafein trong vài giờ, nửa còn lại cần lâu hơn nhiều. Tách cà phê lúc ba giờ chiều có thể còn tác dụng đến nửa đêm.</p><p>Bạn ngủ không ngon mà không rõ lý do? Hãy thử hai tuần không uống cà phê sau buổi trưa.</p>',
      '<p>一半人几小时内就能代谢大部分咖啡因，另一半人需要更久。下午三点的那杯，半夜可能还在起作用。</p><p>莫名睡不好？试着两周内午后不喝咖啡。</p>',
    ),
    motif: 'coffee',
    colour: '777777',
    age: 24,
  },
  {
    id: 707,
    title: words(
      'Thirty days in the laboratory: the way of a sample',
      'Ba mươi ngày trong phòng xét nghiệm: hành trình của một mẫu xét nghiệm',
      '实验室里的三十天：样本的旅程',
    ),
    body: words(
      `<p>The tube has left your hands. What happens now?</p>
<h3>Days 1 to 5</h3><p>The sample is registered under its kit ID, never under a name. Then its quality is checked.</p>
<h3>Days 6 to 20</h3><p>The DNA is taken out of the cells, copied and read.</p>
<h3>Days 21 to 30</h3><p>Two specialists look at the results, each without knowing the other&#8217;s view. Only when they agree is the report issued.</p>`,
      `<p>Ống mẫu đã rời tay bạn. Điều gì diễn ra tiếp theo?</p>
<h3>Ngày 1 đến 5</h3><p>Mẫu được ghi nhận theo mã kit, không bao giờ theo tên. Sau đó, chất lượng mẫu được kiểm tra.</p>
<h3>Ngày 6 đến 20</h3><p>DNA được tách chiết từ tế bào, nhân bản và giải mã.</p>
<h3>Ngày 21 đến 30</h3><p>Hai chuyên gia xem xét kết quả một cách độc lập. Chỉ khi họ thống nhất, báo cáo mới được trả.</p>`,
      `<p>采样管已经离开您的手。接下来会发生什么？</p>
<h3>第 1 至 5 天</h3><p>样本按采样盒编号登记，从不使用姓名，随后进行质量检查。</p>
<h3>第 6 至 20 天</h3><p>从细胞中提取 DNA，进行扩增和读取。</p>
<h3>第 21 至 30 天</h3><p>两位专家各自独立审核结果，意见一致后才出具报告。</p>`,
    ),
    motif: 'dna',
    colour: '5086F2',
    age: 33,
  },
  {
    id: 708,
    title: words(
      'What to ask a genetic counselor',
      'Nên hỏi gì khi gặp chuyên gia tư vấn di truyền',
      '可以向遗传咨询师问什么',
    ),
    body: words(
      '<p>Half an hour goes by quickly. These four questions help most:</p><ol><li>Which of my results matters, and which can I forget?</li><li>Which check-up should I have, and when?</li><li>Whom in my family should I tell?</li><li>What would you do in my place?</li></ol>',
      '<p>Nửa giờ trôi qua rất nhanh. Bốn câu hỏi sau có ích nhất:</p><ol><li>Kết quả nào của tôi quan trọng, kết quả nào có thể bỏ qua?</li><li>Tôi nên tầm soát gì và khi nào?</li><li>Tôi nên cho ai trong gia đình biết?</li><li>Nếu ở vị trí của tôi, chuyên gia sẽ làm gì?</li></ol>',
      '<p>半小时很快就会过去。以下四个问题最有帮助：</p><ol><li>我的哪些结果重要，哪些可以不必在意？</li><li>我应该做哪些检查，什么时候做？</li><li>我应该告诉家里的谁？</li><li>如果您是我，会怎么做？</li></ol>',
    ),
    motif: 'talk',
    colour: '31BE7B',
    age: 47,
  },
  {
    id: 709,
    title: words(
      'Why milk suits some of us only',
      'Vì sao chỉ một số người hợp với sữa',
      '为什么只有一部分人适合喝牛奶',
    ),
    body: words(
      '<p>Babies digest milk; most adults in Asia no longer do, because one gene is switched off with the years. Yogurt and hard cheese hold little lactose, and anchovies, tofu and greens bring calcium without any.</p>',
      '<p>Trẻ sơ sinh tiêu hóa được sữa; phần lớn người lớn ở châu Á thì không, vì một gen dần ngừng hoạt động theo năm tháng. Sữa chua và phô mai cứng chứa ít lactose, còn cá cơm, đậu phụ và rau xanh cung cấp canxi mà không có lactose.</p>',
      '<p>婴儿能消化牛奶；亚洲的大多数成年人却不能，因为有一个基因会随着年龄增长而关闭。酸奶和硬奶酪含乳糖较少，而小鱼、豆腐和绿叶菜不含乳糖也能补钙。</p>',
    ),
    motif: 'milk',
    colour: '5086F2',
    age: 61,
  },
];
