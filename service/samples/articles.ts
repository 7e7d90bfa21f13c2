import { type Wording, words } from '../words';
import type { Motif } from './motifs';

export interface SampleArticle {
  id: number;
  title: Wording;
  paragraphs: Wording[];
  motif: Motif;
  colour: string;
  /** Days since it came out. */
  age: number;
}

export const articles: SampleArticle[] = [
  {
    id: 701,
    title: words('What a saliva sample can tell', 'Một mẫu nước bọt nói lên điều gì', '一份唾液样本能说明什么'),
    paragraphs: [
      words(
        'A teaspoon of saliva holds some two million cells, and in each of them a full copy of your DNA. The laboratory reads about 600,000 places of it.',
        'Một thìa nước bọt chứa khoảng hai triệu tế bào, mỗi tế bào mang một bản sao đầy đủ DNA của bạn. Phòng xét nghiệm đọc khoảng 600.000 vị trí trong đó.',
        '一茶匙唾液约含两百万个细胞，每个细胞都有您完整的 DNA。实验室会读取其中约 60 万个位点。',
      ),
      words(
        'These places differ between people. Some of them tell how you digest milk, others how your heart copes with salt. None of them decides alone: habits count as much as genes for most of what we call health.',
        'Những vị trí này khác nhau giữa mọi người. Có vị trí cho biết bạn tiêu hóa sữa ra sao, có vị trí cho biết tim bạn phản ứng thế nào với muối. Không vị trí nào quyết định một mình: với phần lớn vấn đề sức khỏe, thói quen quan trọng không kém gen.',
        '这些位点因人而异。有的说明您如何消化牛奶，有的说明心脏如何应对盐分。没有哪一个能单独决定结果：对大多数健康问题来说，习惯与基因同样重要。',
      ),
    ],
    motif: 'droplet',
    colour: '299FFF',
    age: 0.2,
  },
  {
    id: 702,
    title: words(
      'Five dishes with more vitamin D than you think',
      'Năm món ăn giàu vitamin D hơn bạn nghĩ',
      '五道维生素 D 含量超乎想象的菜',
    ),
    paragraphs: [
      words(
        'Braised mackerel, egg coffee, grilled salmon, mushrooms left in the sun for an hour, and a glass of fortified milk.',
        'Cá thu kho, cà phê trứng, cá hồi nướng, nấm phơi nắng một giờ và một ly sữa bổ sung vitamin.',
        '红烧鲭鱼、鸡蛋咖啡、烤三文鱼、晒过一小时的蘑菇，以及一杯强化牛奶。',
      ),
      words(
        'Fat helps the body take it up, so add a little oil.',
        'Chất béo giúp cơ thể hấp thu tốt hơn, vì vậy hãy thêm chút dầu.',
        '脂肪有助于吸收，不妨加一点油。',
      ),
    ],
    motif: 'fish',
    colour: '31BE7B',
    age: 2,
  },
  {
    id: 703,
    title: words('When should a child be tested?', 'Khi nào nên xét nghiệm cho trẻ?', '孩子什么时候适合检测？'),
    paragraphs: [
      words(
        'There is no hurry. A test helps most when its answer changes something now: what goes into the bottle, or which sport is fun.',
        'Không cần vội. Xét nghiệm có ích nhất khi kết quả giúp thay đổi điều gì đó ngay lúc này: chọn loại sữa nào, hay môn thể thao nào bé thích.',
        '不必着急。当结果能改变当下的选择时，检测最有帮助：选哪种奶粉，或哪项运动更有趣。',
      ),
    ],
    motif: 'baby',
    colour: 'FA9939',
    age: 5,
  },
  {
    id: 704,
    title: words('How to read a risk', 'Đọc hiểu một con số nguy cơ', '如何看懂风险数字'),
    paragraphs: [
      words(
        'Twice the usual risk sounds frightening. If one person in a hundred gets an illness, it means two in a hundred: 98 people stay well.',
        'Nguy cơ gấp đôi nghe thật đáng sợ. Nếu cứ một trăm người có một người mắc bệnh, thì gấp đôi nghĩa là hai người: 98 người vẫn khỏe mạnh.',
        '“风险加倍”听起来吓人。如果一百人中有一人患病，加倍意味着两人：仍有 98 人健康。',
      ),
      words(
        'Ask for the absolute number first, and for what lowers it second.',
        'Trước hết hãy hỏi con số tuyệt đối, sau đó hỏi cách làm giảm nó.',
        '先问绝对数字，再问如何降低它。',
      ),
    ],
    motif: 'heartbeat',
    colour: 'ED3D51',
    age: 9,
  },
  {
    id: 705,
    title: words('Night owls are born, too', 'Cú đêm cũng là bẩm sinh', '夜猫子也是天生的'),
    paragraphs: [
      words(
        'A few genes set the inner clock up to two hours apart. If mornings are hard, move the important things to eleven.',
        'Một vài gen khiến đồng hồ sinh học chênh nhau đến hai giờ. Nếu buổi sáng khó khăn, hãy dời việc quan trọng sang mười một giờ.',
        '少数几个基因会让生物钟相差多达两小时。如果早起困难，就把重要的事安排在十一点。',
      ),
    ],
    motif: 'moon',
    colour: '9D37F4',
    age: 16,
  },
  {
    id: 706,
    title: words('Coffee: one cup or four?', 'Cà phê: một hay bốn tách?', '咖啡：一杯还是四杯？'),
    paragraphs: [
      words(
        'Half of us clear caffeine within four hours, the others need ten. Your cup at three o’clock may still be with you at midnight.',
        'Một nửa chúng ta đào thải caffeine trong bốn giờ, nửa còn lại cần mười giờ. Tách cà phê lúc ba giờ chiều có thể còn tác dụng đến nửa đêm.',
        '一半人四小时内就能代谢咖啡因，另一半人需要十小时。下午三点的那杯，半夜可能还在起作用。',
      ),
    ],
    motif: 'coffee',
    colour: '777777',
    age: 24,
  },
];
