import { fitEthnicity } from '../../../core/reports/templates';
import { gender as Gender } from '../../../foundation/constants/persons';
import { Language } from '../../../foundation/texts/i18n';

/** "1 in N" people, of a share in per cent; nothing when there is no such N. */
const oneIn = (percent: number | undefined): number | undefined =>
  percent && percent > 0 ? Math.round(100 / percent) : undefined;

interface Risks {
  /** The lifetime risk of an average man and of an average woman, per cent. */
  male?: number | null;
  female?: number | null;
  /** The reader's sex: of a cancer of both, the figure of the other one alone would mislead. */
  gender?: number;
  /** The code of the cancer. */
  cancer?: string;
  name?: string;
  language: string;
  /** See `fitEthnicity`. */
  ethnicity?: number;
  /** Stands after "is", where a sentence has a source. */
  reference?: string;
}

const points = (first: string, second: string) =>
  `<div class="row"><diot></diot>${first}</div><div class="row-view"><diot></diot>${second}</div>`;

const english = {
  rare: points(
    "The average person's chances of developing a pheochromocytoma or a paraganglioma are about 0.02%. People with high blood pressure are about 20 times more likely to have a pheochromocytoma or a paraganglioma.",
    'At least 10% of these tumors are cancerous.',
  ),
  inMen: (name: string, risk: string) =>
    `An Asian man’s overall lifetime risk of developing ${name} is <b>1 in ${risk}.`,
  man: (name: string, risk: string, reference: string) =>
    `<p>It’s possible for a person to develop ${name} even without a genetic mutation. For Asian man, the overall lifetime risk of developing ${name} is${reference} <b>1 in ${risk}.</p>`,
  woman: (name: string, risk: string, reference: string) =>
    `<p>It’s possible for a person to develop ${name} even without a genetic mutation. For Asian women, the overall lifetime risk of developing ${name} is${reference} <b>1 in ${risk}.</p>`,
  breast: (male: string, female: string) =>
    points(
      `<b>1 in ${female} women will have breast cancer.`,
      `Men get breast cancer too. The life time risk&nbsp;for men is <b>1 in ${male}.`,
    ),
  both: (name: string, male: string, female: string) =>
    points(
      `The risk that a man will develop ${name} in his lifetime is about<b> 1 in ${male}.`,
      `For women the chance is about <b>1 in ${female}.`,
    ),
};

const vietnamese: typeof english = {
  rare: points(
    'Người bình thường có nguy cơ phát triển u cận hạch và u tủy thượng thận là 0.02%. Nguy cơ mắc hai loại ung thư này tăng gấp 20 lần ở người bị tăng huyết áp.',
    'Tối thiểu 10% các khối u này là ác tính.',
  ),
  inMen: (name, risk) => `Nguy cơ mắc ${name} suốt quãng đời của nam giới là <b>1 trên ${risk}`,
  man: (name, risk, reference) =>
    `<p>Một người hoàn toàn có thể mắc ${name} dù không mang đột biến di truyền liên quan. Nguy cơ mắc ${name} suốt quãng đời của 1 người đàn ông Châu Á là${reference} <b>1 trên ${risk}.</p>`,
  woman: (name, risk, reference) =>
    `<p>Một người hoàn toàn có thể mắc ${name} dù không mang đột biến di truyền liên quan. Nguy cơ mắc ${name} suốt quãng đời của 1 người phụ nữ Châu Á là${reference} <b>1 trên ${risk}.</p>`,
  breast: (male, female) =>
    points(
      `Nguy cơ một người phụ nữ mắc ung thư vú trong suốt quãng đời là khoảng<b> 1 trên ${female}.`,
      `Đàn ông cũng bị ung thư vú. Nguy cơ mắc bệnh ung thư vú của nam giới là<b> 1 trên ${male}.`,
    ),
  both: (name, male, female) =>
    points(
      `Nguy cơ một người đàn ông mắc ${name} trong suốt quãng đời là khoảng<b> 1 trên ${male}.`,
      `Đối với phụ nữ rủi ro là khoảng<b> 1 trên ${female}.`,
    ),
};

/** "8</b> (12.9%)": ends what a sentence has begun in bold. Nothing for a risk that isn't known. */
function chance(percent: number | null | undefined): string | undefined {
  const people = oneIn(percent ?? undefined);
  return people ? `${people}</b> (${percent}%)` : undefined;
}

function sentence({ male, female, gender, cancer, name = '', language, reference = '' }: Risks): string | undefined {
  const words = language === Language.VN ? vietnamese : english;
  if (cancer === 'PPC') return words.rare;
  const [man, woman] = [chance(male), chance(female)];
  if (cancer === 'BREASTM') return man && words.inMen(name, man);
  if (cancer === 'TESTICULAR') return man && words.man(name, man, reference);
  if (man && woman) return cancer === 'BREAST' ? words.breast(man, woman) : words.both(name, man, woman);
  if (cancer === 'CERVICAL' || gender === Gender.FEMALE) return woman && words.woman(name, woman, reference);
  return gender === Gender.MALE ? man && words.man(name, man, reference) : undefined;
}

/** How many people get a cancer in their lives, as markup. Empty when no figure is known. */
export const renderTextRiskofCancer = (risks: Risks): string => fitEthnicity(sentence(risks), risks.ethnicity);
