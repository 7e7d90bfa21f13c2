import type { TraitIcon } from './records';

/** A trait that the service can tell of, with its name in each language. */
export interface PhenotypeEntry {
  /** The code of the trait; that of the adult form ends in "Adult". */
  score_mapper_id: string;
  name_vi: string;
  name_en: string;
  'name_zh-CN': string;
}

/** Code, and the names in English, Vietnamese and Chinese. */
const traits = [
  ['Carb', 'Carbohydrate Metabolism', 'Chuyển hoá bột đường', '碳水化合物代谢'],
  ['Fat', 'Fat Metabolism', 'Chuyển hoá chất béo', '脂肪代谢'],
  ['Protein', 'Protein Metabolism', 'Chuyển hóa chất đạm', '蛋白质代谢'],
  ['VitA', 'Vitamin A Requirement', 'Nhu cầu Vitamin A', '维生素A需求'],
  ['VitB2', 'Vitamin B2 Requirement', 'Nhu cầu Vitamin B2', '维生素 B2 要求'],
  ['VitB6', 'Vitamin B6 Requirement', 'Nhu cầu Vitamin B6', '维生素 B6 要求'],
  ['VitB9', 'Folate Requirement', 'Nhu cầu Folate', '叶酸需求'],
  ['VitB12', 'Vitamin B12 Requirement', 'Nhu cầu Vitamin B12', '维生素 B12 要求'],
  ['VitC', 'Vitamin C Requirement', 'Nhu cầu Vitamin C', '维生素C要求'],
  ['VitD', 'Vitamin D Requirement', 'Nhu cầu Vitamin D', '维生素 D 需求'],
  ['VitE', 'Vitamin E Requirement', 'Nhu cầu Vitamin E', '维生素E要求'],
  ['FADS', 'Food and Drink Sensitivity', 'Nhạy cảm với đồ ăn và thức uống', '食物和饮料敏感性'],
  ['Eating', 'Emotional Eating', 'Ăn uống theo cảm xúc', '情绪化进食'],
  ['Detox', 'Detoxification Ability', 'Khả năng thải độc', '排毒能力'],
  ['WLD', 'Response to Weight-loss Diets', 'Thích ứng với chế độ ăn giảm cân', '对减肥饮食的反应'],
  ['Endurance', 'Endurance Ability', 'Sức bền', '耐力能力'],
  ['Power', 'Power Performance', 'Sức mạnh', '力量'],
  ['Aerobic', 'Cardiorespiratory Fitness', 'Sức khỏe tim phổi', '心肺健康'],
  ['Recover', 'Recover Ability', 'Khả năng hồi phục', '恢复能力'],
  ['Muscle', 'Muscle Strength', 'Sức mạnh cơ bắp', '肌肉力量'],
  ['Benefits', 'Exercise Benefits', 'Lợi ích từ tập luyện', '锻炼的好处'],
  ['Injury', 'Injury Tendency', 'Nguy cơ chấn thương', '受伤危机'],
  ['Weight', 'Weight Management Difficulty', 'Khó khăn trong kiểm soát cân nặng', '体重管理难度'],
  ['Extraversion', 'Extraversion', 'Hướng ngoại', '外向'],
  ['Conscientiousness', 'Conscientiousness', 'Tính kỷ luật', '责任心'],
  ['Neuroticism', 'Emotional Instability', 'Bất ổn cảm xúc', '情绪不稳定'],
  ['Aggression', 'Aggression', 'Nóng tính', '暴躁'],
  ['Risk', 'Risk-taking Tendency', 'Xu hướng mạo hiểm', '冒险倾向'],
  ['Stress', 'Stress-handling Ability', 'Khả năng kiểm soát căng thẳng', '压力处理能力'],
  ['IQ', 'IQ', 'IQ', '智商'],
  ['EQ', 'EQ', 'Trí tuệ cảm xúc (EQ)', '情商'],
  ['Education', 'Educational Attainment', 'Năng lực học thuật', '教育程度'],
  ['Cognitive', 'Cognitive Ability', 'Khả năng nhận thức', '认知能力'],
  ['Math', 'Math Ability', 'Tiềm năng toán học', '数学能力'],
  ['Language', 'Language-learning Ability', 'Tiềm năng ngôn ngữ', '语言学习能力'],
  ['Music', 'Musical Ability', 'Tiềm năng âm nhạc', '音乐能力'],
  ['Insomnia', 'Insomnia Tendency', 'Nguy cơ mất ngủ', '失眠倾向'],
  ['Belly', 'Belly Fat', 'Mỡ bụng', '腹部脂肪'],
  ['Caffeine', 'Caffeine Metabolism', 'Chuyển hóa cafein', '咖啡因代谢'],
] as const;

/** Each trait twice: for adults, then for children. */
export const phenotypeList: readonly PhenotypeEntry[] = traits.flatMap(([code, english, vietnamese, chinese]) => [
  { score_mapper_id: `${code}Adult`, name_vi: vietnamese, name_en: english, 'name_zh-CN': chinese },
  {
    score_mapper_id: code,
    name_vi: `${vietnamese} (Trẻ em)`,
    name_en: `${english} (Kid)`,
    'name_zh-CN': `${chinese} (儿童)`,
  },
]);

/** The list in another order each time. */
export function shuffledPhenotypes(): PhenotypeEntry[] {
  const entries = [...phenotypeList];
  for (let last = entries.length - 1; last > 0; last -= 1) {
    const chosen = Math.floor(Math.random() * (last + 1));
    const [one, other] = [entries[last], entries[chosen]];
    if (one && other) [entries[last], entries[chosen]] = [other, one];
  }
  return entries;
}

/** An entry's name in the language of the client; nothing when it has none there. */
export const phenotypeName = (entry: PhenotypeEntry, language: string): string =>
  (entry as unknown as Record<string, string | undefined>)[`name_${language}`] ?? '';

/** The picture of a trait: icons are coded without "Adult", so one serves the adult form and the child's. */
export const phenotypeIcon = ({ score_mapper_id: code }: PhenotypeEntry, icons: readonly TraitIcon[]): string =>
  icons.find((icon) => icon.score_mapper_id && code.includes(String(icon.score_mapper_id)))?.icon ?? '';
