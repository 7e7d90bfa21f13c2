import { categoryGeneticType, traitsType, Values } from '../../src/foundation/constants/reports';
import { type Wording, words } from '../words';
import type { Motif } from './motifs';

interface TraitGroup {
  id: number;
  name: Wording;
  /** Nutrition, metabolic or cancer. */
  type: number;
  motif: Motif;
  colour: string;
  /** What the group says of a person, in a sentence. */
  predisposition: Wording;
}

export const traitGroups: TraitGroup[] = [
  {
    id: 1,
    name: words('Vitamins and minerals', 'Vitamin và khoáng chất', '维生素与矿物质'),
    type: categoryGeneticType.nutrition,
    motif: 'carrot',
    colour: 'FA9939',
    predisposition: words(
      'Your body uses most vitamins well. Vitamin D is the one to keep an eye on.',
      'Cơ thể bạn sử dụng tốt hầu hết các vitamin. Chỉ cần để ý thêm vitamin D.',
      '您的身体能很好地利用大多数维生素，只需多留意维生素 D。',
    ),
  },
  {
    id: 2,
    name: words('Energy from food', 'Năng lượng từ thức ăn', '食物能量'),
    type: categoryGeneticType.nutrition,
    motif: 'bread',
    colour: 'F6B028',
    predisposition: words(
      'Protein keeps you full for longer than starch does. Start the day with it.',
      'Chất đạm giúp bạn no lâu hơn tinh bột. Hãy bắt đầu ngày mới bằng chất đạm.',
      '蛋白质比淀粉更能让您保持饱腹感，早餐不妨多吃一些。',
    ),
  },
  {
    id: 3,
    name: words('Taste', 'Vị giác', '味觉'),
    type: categoryGeneticType.nutrition,
    motif: 'candy',
    colour: 'ED3D7F',
    predisposition: words(
      'You taste bitterness strongly, so greens may need some help from the pan.',
      'Bạn cảm nhận vị đắng rất rõ, vì vậy rau xanh nên được chế biến đậm đà hơn.',
      '您对苦味较敏感，绿叶蔬菜不妨多花点心思烹调。',
    ),
  },
  {
    id: 4,
    name: words('Metabolism', 'Chuyển hóa', '新陈代谢'),
    type: categoryGeneticType.metabolic,
    motif: 'scale',
    colour: '5086F2',
    predisposition: words(
      'A little more inclined to gain weight than others.',
      'Có xu hướng dễ tăng cân hơn người khác một chút.',
      '比一般人稍容易增重。',
    ),
  },
];

export interface SampleTrait {
  id: number;
  /** The code by which the client knows texts and definitions. */
  code: string;
  group: number;
  name: Wording;
  motif: Motif;
  kind: number;
  /** 1: a high score is good, -1: a low one is, 0: neither. */
  better: 1 | 0 | -1;
  /** Findings behind the result: one word or two, then what to do about it. */
  findings: { short: Wording; advice: Wording; motif: Motif }[];
}

const { GENERIC } = traitsType;

export const traits: SampleTrait[] = [
  {
    id: 301,
    code: Values.P_VitD,
    group: 1,
    name: words('Vitamin D', 'Vitamin D', '维生素 D'),
    motif: 'sun',
    kind: GENERIC,
    better: 1,
    findings: [
      {
        short: words('Lower level in the blood', 'Nồng độ trong máu thấp hơn', '血液水平偏低'),
        advice: words(
          'Fifteen minutes of morning sun on arms and legs, three times a week.',
          'Phơi nắng sáng tay và chân mười lăm phút, ba lần mỗi tuần.',
          '每周三次，让手臂和腿部晒 15 分钟晨光。',
        ),
        motif: 'sun',
      },
      {
        short: words('Better from oily fish', 'Hấp thu tốt từ cá béo', '从多脂鱼中吸收更好'),
        advice: words(
          'Salmon, mackerel or sardines twice a week.',
          'Ăn cá hồi, cá thu hoặc cá mòi hai lần mỗi tuần.',
          '每周吃两次三文鱼、鲭鱼或沙丁鱼。',
        ),
        motif: 'fish',
      },
    ],
  },
  {
    id: 302,
    code: Values.P_VitB12,
    group: 1,
    name: words('Vitamin B12', 'Vitamin B12', '维生素 B12'),
    motif: 'meat',
    kind: GENERIC,
    better: 1,
    findings: [
      {
        short: words('Good uptake', 'Hấp thu tốt', '吸收良好'),
        advice: words(
          'Eggs, milk and fish cover what you need.',
          'Trứng, sữa và cá là đủ cho nhu cầu của bạn.',
          '鸡蛋、牛奶和鱼即可满足需要。',
        ),
        motif: 'milk',
      },
    ],
  },
  {
    id: 303,
    code: Values.P_VitC,
    group: 1,
    name: words('Vitamin C', 'Vitamin C', '维生素 C'),
    motif: 'lemon',
    kind: GENERIC,
    better: 1,
    findings: [
      {
        short: words('Used up faster', 'Tiêu hao nhanh hơn', '消耗较快'),
        advice: words(
          'A piece of fresh fruit with every meal.',
          'Ăn một phần trái cây tươi trong mỗi bữa.',
          '每餐搭配一份新鲜水果。',
        ),
        motif: 'lemon',
      },
      {
        short: words('Protects your skin', 'Bảo vệ làn da', '保护皮肤'),
        advice: words(
          'Peppers and guava hold more of it than oranges.',
          'Ớt chuông và ổi chứa nhiều vitamin C hơn cam.',
          '彩椒和番石榴的含量高于橙子。',
        ),
        motif: 'shield',
      },
    ],
  },
  {
    id: 304,
    code: Values.P_Carb,
    group: 2,
    name: words('Starch and sugar', 'Tinh bột và đường', '淀粉与糖'),
    motif: 'bread',
    kind: GENERIC,
    better: 0,
    findings: [
      {
        short: words('Blood sugar rises quickly', 'Đường huyết tăng nhanh', '血糖上升快'),
        advice: words(
          'Brown rice in place of white, and vegetables first.',
          'Thay gạo trắng bằng gạo lứt và ăn rau trước.',
          '用糙米代替白米，先吃蔬菜。',
        ),
        motif: 'bread',
      },
    ],
  },
  {
    id: 305,
    code: Values.P_Fat,
    group: 2,
    name: words('Fat', 'Chất béo', '脂肪'),
    motif: 'avocado',
    kind: GENERIC,
    better: 0,
    findings: [
      {
        short: words('Prefers plant oils', 'Hợp với dầu thực vật', '更适合植物油'),
        advice: words(
          'Nuts and olive oil in place of butter.',
          'Dùng các loại hạt và dầu ô liu thay cho bơ.',
          '用坚果和橄榄油代替黄油。',
        ),
        motif: 'nut',
      },
    ],
  },
  {
    id: 306,
    code: Values.P_Protein,
    group: 2,
    name: words('Protein', 'Chất đạm', '蛋白质'),
    motif: 'fish',
    kind: GENERIC,
    better: 1,
    findings: [
      {
        short: words('Helps you keep your weight', 'Giúp giữ cân nặng', '有助于保持体重'),
        advice: words(
          'A fifth of your plate at each meal.',
          'Chiếm một phần năm khẩu phần mỗi bữa.',
          '每餐占盘子的五分之一。',
        ),
        motif: 'scale',
      },
    ],
  },
  {
    id: 307,
    code: Values.P_Bitter,
    group: 3,
    name: words('Bitter taste', 'Vị đắng', '苦味'),
    motif: 'coffee',
    kind: GENERIC,
    better: 0,
    findings: [
      {
        short: words('Tastes bitterness strongly', 'Cảm nhận vị đắng rõ', '对苦味敏感'),
        advice: words(
          'A pinch of salt takes the edge off kale and bitter melon.',
          'Một nhúm muối giúp cải xoăn và khổ qua bớt đắng.',
          '少许盐可减轻羽衣甘蓝和苦瓜的苦味。',
        ),
        motif: 'coffee',
      },
    ],
  },
  {
    id: 308,
    code: Values.P_Sweet,
    group: 3,
    name: words('Sweet tooth', 'Thích đồ ngọt', '嗜甜'),
    motif: 'candy',
    kind: GENERIC,
    better: -1,
    findings: [
      {
        short: words('Reaches for sweets sooner', 'Dễ thèm đồ ngọt', '更容易想吃甜食'),
        advice: words(
          'Keep fruit within reach, and sweets out of it.',
          'Để trái cây trong tầm tay và cất đồ ngọt đi.',
          '把水果放在手边，把甜食收起来。',
        ),
        motif: 'candy',
      },
    ],
  },
  {
    id: 309,
    code: Values.P_Obesity,
    group: 4,
    name: words('Body weight', 'Cân nặng', '体重'),
    motif: 'scale',
    kind: GENERIC,
    better: -1,
    findings: [
      {
        short: words('Gains weight more easily', 'Dễ tăng cân hơn', '较易增重'),
        advice: words(
          'Half an hour of brisk walking a day makes up for most of it.',
          'Đi bộ nhanh nửa giờ mỗi ngày là đủ để bù lại phần lớn.',
          '每天快走半小时即可抵消大部分影响。',
        ),
        motif: 'run',
      },
    ],
  },
];
