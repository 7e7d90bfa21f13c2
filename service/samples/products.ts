import { ReportClass, Values } from '../../src/foundation/constants/reports';
import { type Wording, words } from '../words';
import type { Motif } from './motifs';

export interface Category {
  id: number;
  name: Wording;
  motif: Motif;
  colour: string;
  /** 3 marks the one that the home page opens. */
  type: number;
  isStarred?: boolean;
}

export const categories: Category[] = [
  {
    id: 11,
    name: words('Health and disease', 'Sức khỏe và bệnh lý', '健康与疾病'),
    motif: 'heartbeat',
    colour: 'ED3D51',
    type: 3,
    isStarred: true,
  },
  {
    id: 12,
    name: words('Nutrition and fitness', 'Dinh dưỡng và vận động', '营养与健身'),
    motif: 'salad',
    colour: '31BE7B',
    type: 1,
  },
  { id: 13, name: words('For children', 'Dành cho trẻ em', '儿童'), motif: 'baby', colour: 'FA9939', type: 2 },
  {
    id: 14,
    name: words('Talk to a specialist', 'Gặp chuyên gia', '专家咨询'),
    motif: 'talk',
    colour: '299FFF',
    type: 4,
  },
];

export interface Product {
  id: number;
  name: Wording;
  about: Wording;
  category: number;
  /** In đồng, as are all amounts here. */
  price: number;
  /** For a person whose sample the laboratory already has. */
  unlockPrice?: number;
  /** Taken off by the standing offer. */
  saving?: number;
  motif: Motif;
  colour: string;
  /** What the test's report is; a consultation has none. */
  report?: { type: number; code: number; isForChildren?: boolean; genes: number };
}

const { WELLNESS_CASS, HEALTH_CLASS, RISK_SCORE_CLASS, CANCER_CLASS, MIX_GENERIC_RISKCORE, NEW_STROKE } = ReportClass;

export const products: Product[] = [
  {
    id: 201,
    name: words('Digestive cancers', 'Ung thư đường tiêu hóa', '消化道肿瘤'),
    about: words(
      'Looks for inherited variants in 31 genes that raise the risk of cancers of the stomach, bowel and pancreas.',
      'Tìm các biến thể di truyền ở 31 gen làm tăng nguy cơ ung thư dạ dày, đại trực tràng và tuyến tụy.',
      '检测 31 个基因中会增加胃癌、肠癌和胰腺癌风险的遗传变异。',
    ),
    category: 11,
    price: 4_500_000,
    unlockPrice: 3_200_000,
    saving: 900_000,
    motif: 'ribbon',
    colour: 'ED3D51',
    report: { type: CANCER_CLASS, code: Values.T_GASTRO, genes: 31 },
  },
  {
    id: 202,
    name: words('Breast cancer', 'Ung thư vú', '乳腺癌'),
    about: words(
      'Tells whether you carry a variant in BRCA1, BRCA2 or 17 further genes, and what you can do if you do.',
      'Cho biết bạn có mang biến thể ở BRCA1, BRCA2 hay 17 gen khác không, và nên làm gì nếu có.',
      '了解您是否携带 BRCA1、BRCA2 或另外 17 个基因的变异，以及相应的对策。',
    ),
    category: 11,
    price: 3_900_000,
    unlockPrice: 2_700_000,
    motif: 'ribbon',
    colour: 'ED3D7F',
    report: { type: WELLNESS_CASS, code: Values.T_MAMMO, genes: 19 },
  },
  {
    id: 203,
    name: words('Heart and blood vessels', 'Tim mạch và đột quỵ', '心脑血管'),
    about: words(
      'Your inherited share of the risk of stroke and heart disease, and the habits that lower it.',
      'Phần nguy cơ đột quỵ và bệnh tim do di truyền của bạn, cùng những thói quen giúp giảm nguy cơ.',
      '了解脑卒中和心脏病的遗传风险，以及有助于降低风险的习惯。',
    ),
    category: 11,
    price: 2_800_000,
    unlockPrice: 1_900_000,
    saving: 560_000,
    motif: 'heartbeat',
    colour: 'D31648',
    report: { type: NEW_STROKE, code: Values.T_VASO, genes: 42 },
  },
  {
    id: 204,
    name: words('Diabetes', 'Tiểu đường', '糖尿病'),
    about: words(
      'How your genes handle sugar, and what that means for your plate.',
      'Gen của bạn xử lý đường ra sao, và điều đó có ý nghĩa gì cho bữa ăn hằng ngày.',
      '您的基因如何处理糖分，以及这对日常饮食意味着什么。',
    ),
    category: 11,
    price: 1_600_000,
    unlockPrice: 1_100_000,
    motif: 'droplet',
    colour: '299FFF',
    report: { type: RISK_SCORE_CLASS, code: Values.T_DIABETES, genes: 28 },
  },
  {
    id: 205,
    name: words('Immunity', 'Miễn dịch', '免疫力'),
    about: words(
      'How strongly your body answers to infections of the airways.',
      'Cơ thể bạn phản ứng mạnh đến mức nào với các bệnh nhiễm trùng đường hô hấp.',
      '您的身体对呼吸道感染的反应强度。',
    ),
    category: 11,
    price: 1_200_000,
    unlockPrice: 800_000,
    motif: 'shield',
    colour: '5086F2',
    report: { type: RISK_SCORE_CLASS, code: Values.T_COVI, genes: 16 },
  },
  {
    id: 206,
    name: words('Inherited diseases', 'Bệnh di truyền', '遗传病'),
    about: words(
      'Carrier status for conditions that run in families, for your own health and for family planning.',
      'Tình trạng mang gen của các bệnh di truyền trong gia đình, cho sức khỏe của bạn và kế hoạch sinh con.',
      '筛查家族遗传病的携带情况，为您的健康和生育计划提供参考。',
    ),
    category: 11,
    price: 5_200_000,
    unlockPrice: 3_900_000,
    motif: 'dna',
    colour: '193A76',
    report: { type: HEALTH_CLASS, code: Values.T_HEALTH, genes: 120 },
  },
  {
    id: 211,
    name: words('Nutrition', 'Dinh dưỡng', '营养'),
    about: words(
      'Which vitamins, fats and sugars your body handles well, with a diet plan to go by.',
      'Cơ thể bạn hấp thu tốt những vitamin, chất béo và đường nào, kèm thực đơn để áp dụng.',
      '了解您的身体善于利用哪些维生素、脂肪和糖类，并附饮食方案。',
    ),
    category: 12,
    price: 1_900_000,
    unlockPrice: 1_250_000,
    saving: 380_000,
    motif: 'salad',
    colour: '31BE7B',
    report: { type: WELLNESS_CASS, code: Values.V_NUTRI, genes: 54 },
  },
  {
    id: 212,
    name: words('Fitness', 'Vận động', '健身'),
    about: words(
      'Endurance or strength: the training that suits your muscles, and how they recover.',
      'Sức bền hay sức mạnh: kiểu tập luyện hợp với cơ bắp của bạn và cách chúng hồi phục.',
      '耐力还是力量：适合您肌肉的训练方式及恢复特点。',
    ),
    category: 12,
    price: 1_700_000,
    unlockPrice: 1_100_000,
    motif: 'run',
    colour: 'FA9939',
    report: { type: WELLNESS_CASS, code: Values.V_FIT, genes: 37 },
  },
  {
    id: 213,
    name: words('Sleep', 'Giấc ngủ', '睡眠'),
    about: words(
      'Early bird or night owl, deep or light sleeper: what your inner clock wants.',
      'Dậy sớm hay thức khuya, ngủ sâu hay ngủ nông: đồng hồ sinh học của bạn cần gì.',
      '早起型还是夜猫子，深睡还是浅眠：了解您的生物钟。',
    ),
    category: 12,
    price: 900_000,
    unlockPrice: 600_000,
    motif: 'moon',
    colour: '9D37F4',
    report: { type: WELLNESS_CASS, code: Values.V_SLEEP, genes: 14 },
  },
  {
    id: 214,
    name: words('Whole life', 'Toàn diện', '全面检测'),
    about: words(
      'Nutrition, fitness, sleep and the common health risks from one sample.',
      'Dinh dưỡng, vận động, giấc ngủ và các nguy cơ sức khỏe thường gặp chỉ từ một mẫu.',
      '一份样本，涵盖营养、健身、睡眠和常见健康风险。',
    ),
    category: 12,
    price: 6_900_000,
    unlockPrice: 4_900_000,
    saving: 1_400_000,
    motif: 'tree',
    colour: 'F6B028',
    report: { type: MIX_GENERIC_RISKCORE, code: Values.T_CLEVER, genes: 180 },
  },
  {
    id: 221,
    name: words('First years', 'Những năm đầu đời', '成长初期'),
    about: words(
      'For babies: which milk and food agree with them, and what to look after early.',
      'Dành cho em bé: loại sữa và thức ăn nào phù hợp, và điều gì cần chú ý sớm.',
      '婴幼儿专用：适合的奶粉和食物，以及需要尽早关注的方面。',
    ),
    category: 13,
    price: 2_400_000,
    unlockPrice: 1_700_000,
    saving: 480_000,
    motif: 'baby',
    colour: 'FA6E39',
    report: { type: WELLNESS_CASS, code: Values.NESTLING, isForChildren: true, genes: 33 },
  },
  {
    id: 222,
    name: words('Children’s nutrition', 'Dinh dưỡng cho bé', '儿童营养'),
    about: words(
      'What a growing body needs more of, and what it should have less.',
      'Cơ thể đang lớn cần thêm gì, và nên bớt gì.',
      '成长中的身体需要多补充什么，又该少吃什么。',
    ),
    category: 13,
    price: 1_900_000,
    unlockPrice: 1_250_000,
    motif: 'carrot',
    colour: '69BF58',
    report: { type: WELLNESS_CASS, code: Values.V_K_NUTRI, isForChildren: true, genes: 48 },
  },
  {
    id: 231,
    name: words('Consultation, 30 minutes', 'Tư vấn 30 phút', '30 分钟咨询'),
    about: words(
      'Half an hour with a genetic counselor about any of your reports.',
      'Nửa giờ cùng chuyên gia tư vấn di truyền về bất kỳ báo cáo nào của bạn.',
      '与遗传咨询师就您的任意报告交流半小时。',
    ),
    category: 14,
    price: 300_000,
    motif: 'talk',
    colour: '299FFF',
  },
];

export function productOf(id: unknown): Product | undefined {
  return products.find((product) => String(product.id) === String(id));
}
