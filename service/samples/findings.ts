import { SuggestionForYouType } from '../../src/foundation/constants/persons';
import { type Wording, words } from '../words';
import type { Motif } from './motifs';

export interface SampleFinding {
  topic: number;
  statement: Wording;
  description: Wording;
  /** Of nutrition: shares that add up to one; of fitness: what to do. */
  details: { value?: number; name: Wording; motif?: Motif }[];
  /** The test that tells it. */
  product: number;
}

const { NUTRITION, FITNESS } = SuggestionForYouType;

const plate = (starch: number, fat: number, protein: number) => [
  { value: starch, name: words('Starch', 'Tinh bột', '淀粉') },
  { value: fat, name: words('Fat', 'Chất béo', '脂肪') },
  { value: protein, name: words('Protein', 'Chất đạm', '蛋白质') },
];

const run = { name: words('Running', 'Chạy bộ', '跑步'), motif: 'run' } as const;
const swim = { name: words('Swimming', 'Bơi lội', '游泳'), motif: 'swimming' } as const;
const cycle = { name: words('Cycling', 'Đạp xe', '骑行'), motif: 'bike' } as const;
const lift = { name: words('Weights', 'Tập tạ', '举重'), motif: 'barbell' } as const;

/** What the reports of a tested person say. */
export const findings: SampleFinding[] = [
  {
    topic: NUTRITION,
    statement: words('Less starch suits you', 'Bạn hợp ăn ít tinh bột', '少淀粉的饮食适合您'),
    description: words(
      'Your blood sugar rises quickly after sweet food. Protein first keeps you awake after lunch.',
      'Đường huyết của bạn tăng nhanh sau khi ăn ngọt. Ăn chất đạm trước giúp bạn tỉnh táo sau bữa trưa.',
      '吃甜食后您的血糖上升较快。先吃蛋白质，午后更清醒。',
    ),
    details: plate(0.4, 0.3, 0.3),
    product: 211,
  },
  {
    topic: FITNESS,
    statement: words(
      'Your muscles are made for endurance',
      'Cơ bắp của bạn sinh ra cho sức bền',
      '您的肌肉天生适合耐力运动',
    ),
    description: words(
      'Long and steady beats short and hard.',
      'Tập lâu và đều tốt hơn tập ngắn và nặng.',
      '长而稳胜过短而猛。',
    ),
    details: [run, swim, cycle],
    product: 212,
  },
  {
    topic: NUTRITION,
    statement: words('Good fats agree with you', 'Chất béo tốt hợp với bạn', '优质脂肪适合您'),
    description: words(
      'Nuts, avocado and fish do more for you than for most.',
      'Các loại hạt, bơ và cá tốt cho bạn hơn so với nhiều người.',
      '坚果、牛油果和鱼对您的益处高于多数人。',
    ),
    details: plate(0.45, 0.35, 0.2),
    product: 211,
  },
  {
    topic: FITNESS,
    statement: words('Give your joints a day off', 'Cho khớp của bạn nghỉ một ngày', '让关节休息一天'),
    description: words(
      'They recover more slowly than your muscles.',
      'Khớp hồi phục chậm hơn cơ bắp.',
      '关节的恢复速度慢于肌肉。',
    ),
    details: [swim, cycle],
    product: 212,
  },
  {
    topic: FITNESS,
    statement: words('Strength comes quickly to you', 'Bạn tăng sức mạnh rất nhanh', '您的力量提升很快'),
    description: words('Two sessions a week are enough.', 'Hai buổi mỗi tuần là đủ.', '每周两次就够了。'),
    details: [lift, run],
    product: 212,
  },
  {
    topic: NUTRITION,
    statement: words('Breakfast does you good', 'Bữa sáng rất hợp với bạn', '早餐对您最有益'),
    description: words(
      'You burn more in the morning than in the evening.',
      'Buổi sáng bạn đốt năng lượng nhiều hơn buổi tối.',
      '您早晨消耗的能量高于晚上。',
    ),
    details: plate(0.5, 0.2, 0.3),
    product: 214,
  },
];

const usualPlate = plate(0.55, 0.3, 0.15);

/** What a test would answer. Nobody without a report is told a result: these ask, and show what holds for everybody. */
export const questions: SampleFinding[] = [
  {
    topic: NUTRITION,
    statement: words('How much starch suits you?', 'Bao nhiêu tinh bột là vừa?', '多少淀粉适合您？'),
    description: words(
      'This is the usual advice for adults. Your genes tell whether less would be better for you.',
      'Đây là khuyến nghị chung cho người lớn. Gen cho biết bạn có nên ăn ít hơn không.',
      '这是对成人的一般建议。基因会告诉您是否应该少吃一些。',
    ),
    details: usualPlate,
    product: 211,
  },
  {
    topic: FITNESS,
    statement: words(
      'Endurance or strength: which comes easier?',
      'Sức bền hay sức mạnh hợp với bạn?',
      '耐力还是力量更适合您？',
    ),
    description: words(
      'Your muscles have a bent for one of them.',
      'Cơ bắp của mỗi người thiên về một bên.',
      '每个人的肌肉各有所长。',
    ),
    details: [run, lift, swim],
    product: 212,
  },
  {
    topic: NUTRITION,
    statement: words('Which fats agree with you?', 'Chất béo nào hợp với bạn?', '哪些脂肪适合您？'),
    description: words(
      'This is the usual advice for adults. The test tells how your body handles each kind of fat.',
      'Đây là khuyến nghị chung cho người lớn. Xét nghiệm cho biết cơ thể bạn xử lý từng loại chất béo ra sao.',
      '这是对成人的一般建议。检测会告诉您身体如何处理各类脂肪。',
    ),
    details: usualPlate,
    product: 211,
  },
  {
    topic: FITNESS,
    statement: words('How much rest do your joints need?', 'Khớp của bạn cần nghỉ bao lâu?', '您的关节需要休息多久？'),
    description: words(
      'Some people recover overnight, others in two days.',
      'Có người hồi phục sau một đêm, có người cần hai ngày.',
      '有人一夜恢复，有人需要两天。',
    ),
    details: [swim, cycle],
    product: 212,
  },
  {
    topic: FITNESS,
    statement: words('How quickly do you gain strength?', 'Bạn tăng sức mạnh nhanh đến đâu?', '您的力量提升有多快？'),
    description: words(
      'The answer helps you to plan your week.',
      'Câu trả lời giúp bạn lên lịch tập mỗi tuần.',
      '答案有助于您安排每周训练。',
    ),
    details: [lift, run],
    product: 212,
  },
  {
    topic: NUTRITION,
    statement: words('What should your plate look like?', 'Đĩa ăn của bạn nên có gì?', '您的餐盘应如何搭配？'),
    description: words(
      'This is the usual advice for adults. Your genes may ask for a different mix.',
      'Đây là khuyến nghị chung cho người lớn. Gen của bạn có thể cần một tỷ lệ khác.',
      '这是对成人的一般建议。您的基因可能需要不同的搭配。',
    ),
    details: usualPlate,
    product: 214,
  },
];

export const findingTopics = [
  { topic_id: NUTRITION, name: words('Nutrition', 'Dinh dưỡng', '营养') },
  { topic_id: FITNESS, name: words('Fitness', 'Vận động', '健身') },
];
