/*
 * Gives advice on nutrition and fitness in three languages, as two lists of one shape: findings
 * tells results, questions asks instead. Entry by entry the lists agree in topic and product, so
 * the question about starch stands opposite the finding about slow starch. The topic number leads
 * to a name in findingTopics, the product number to the test behind the entry. The activities and
 * the usual plate are built once and shared between entries, so read them and do not change them
 * in place.
 */
import { SuggestionForYouType } from '../../src/foundation/constants/persons';
import { type Wording, words } from '../words';
import type { Motif } from './motifs';

/**
 * What details holds depends on the topic: shares with a value for a plate, activities with a
 * motif and no value for fitness. The type does not enforce this, so a new entry has to keep to it
 * by itself.
 */
export interface SampleFinding {
  /**
   * Any number compiles here. Take NUTRITION or FITNESS, since no other topic has a name in
   * findingTopics.
   */
  topic: number;
  statement: Wording;
  description: Wording;
  /** Of nutrition: what belongs on the plate; of fitness: what to do. */
  details: { value?: number; name: Wording; motif?: Motif }[];
  /** The test that tells it. */
  product: number;
}

/**
 * The entries and findingTopics use the same two constants, so their numbers still match if the
 * definition changes.
 */
const { NUTRITION, FITNESS } = SuggestionForYouType;

/** Shares that add up to one. */
export const plate = (fat: number, starch: number, protein: number) => [
  { value: starch, name: words('Starch', 'Tinh bột', '淀粉') },
  { value: fat, name: words('Fat', 'Chất béo', '脂肪') },
  { value: protein, name: words('Protein', 'Chất đạm', '蛋白质') },
];

/**
 * Here as const keeps the type of motif at the literal 'run'. Without it the type would widen to
 * string and lose the exact name that is checked against Motif.
 */
const run = { name: words('Running', 'Chạy bộ', '跑步'), motif: 'run' } as const;
const swim = { name: words('Swimming', 'Bơi lội', '游泳'), motif: 'swimming' } as const;
const cycle = { name: words('Cycling', 'Đạp xe', '骑行'), motif: 'bike' } as const;
/**
 * Used only in questions; none of the findings recommends weights.
 */
const lift = { name: words('Weights', 'Tập tạ', '举重'), motif: 'barbell' } as const;

/** What these reports say. The plate of a nutrition finding is that of the report. */
export const findings: SampleFinding[] = [
  {
    topic: NUTRITION,
    statement: words('Slow starch suits you', 'Bạn hợp với tinh bột hấp thu chậm', '慢淀粉适合您'),
    description: words(
      'Your blood sugar rises quickly after sweet food and white rice. Brown rice or sweet potato keep it calm.',
      'Đường huyết của bạn tăng nhanh sau khi ăn ngọt và cơm trắng. Gạo lứt hay khoai lang giúp đường huyết ổn định.',
      '吃甜食和白米饭后，您的血糖上升较快。糙米或红薯能让血糖更平稳。',
    ),
    details: [],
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
    statement: words('Protein does you good', 'Chất đạm có lợi cho bạn', '蛋白质对您有益'),
    description: words(
      'Fish, egg or tofu with each meal may help you more than others to keep your weight.',
      'Thêm cá, trứng hoặc đậu phụ vào mỗi bữa có thể giúp bạn giữ cân nặng tốt hơn so với người khác.',
      '每餐吃些鱼、蛋或豆腐，可能比别人更有助于您保持体重。',
    ),
    details: [],
    product: 211,
  },
  {
    topic: FITNESS,
    statement: words('Give your muscles a day off', 'Cho cơ bắp của bạn nghỉ một ngày', '让肌肉休息一天'),
    description: words(
      'They may stay sore a little longer than those of most people.',
      'Cơ của bạn có thể đau mỏi lâu hơn một chút so với phần lớn mọi người.',
      '您的肌肉酸痛可能比多数人持续稍久。',
    ),
    details: [swim, cycle],
    product: 212,
  },
  {
    topic: FITNESS,
    statement: words('Your fitness grows quickly', 'Thể lực của bạn tiến bộ nhanh', '您的体能提升很快'),
    description: words('Two sessions a week are enough.', 'Hai buổi mỗi tuần là đủ.', '每周两次就够了。'),
    details: [cycle, run],
    product: 212,
  },
  {
    topic: NUTRITION,
    statement: words('Breakfast does you good', 'Bữa sáng rất hợp với bạn', '早餐对您最有益'),
    description: words(
      'With protein in the morning you are hungry later, and less tempted by sweet things.',
      'Ăn chất đạm vào buổi sáng giúp bạn lâu đói và bớt thèm ngọt.',
      '早上吃些蛋白质，您会饿得更晚，也更少想吃甜食。',
    ),
    details: [],
    product: 214,
  },
];

/**
 * The arguments go fat, starch, protein, but the result lists starch first: 0.55 starch, 0.3 fat
 * and 0.15 protein, together 1. Nothing checks the sum, so raising one share means lowering
 * another. The three nutrition questions hold this very array, so a change made through one of
 * them would show in all.
 */
const usualPlate = plate(0.3, 0.55, 0.15);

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

/**
 * Covers both topics that the two lists use; a finding on a third topic needs an entry here too.
 * To find the name of a finding, compare its topic with topic_id.
 */
export const findingTopics = [
  { topic_id: NUTRITION, name: words('Nutrition', 'Dinh dưỡng', '营养') },
  { topic_id: FITNESS, name: words('Fitness', 'Vận động', '健身') },
];
