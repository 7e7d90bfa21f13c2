import type { OverviewTemplate } from '../../../core/reports/records';
import { Language } from '../../../foundation/texts/i18n';

/** A text in two languages, under a name that ends in "_VN" and "_EN". */
type Pair<Name extends string, T = string> = Partial<Record<`${Name}_VN` | `${Name}_EN`, T>>;

interface Cells {
  tb1?: string;
  tb2?: string;
  tb3?: string;
}

export type TableRow = Pair<'TITLE'> & Pair<'CONTENT', string | Cells>;

export interface Table extends Pair<'TITLE'> {
  /** 3: three columns. */
  numberRow?: number;
  LIST_CONTENT?: TableRow[];
  subTab?: Pair<'CONTENT'>;
}

export interface Block extends Pair<'CONTENT'> {
  TABLE_VITAMIN?: Table;
  IMAGE?: string;
}

/** What the service tells about a trait. */
export interface DefinitionContent {
  LIST_CONTENT?: Block[];
  TABLE_VITAMIN?: Pair<'TITLE'> & { DATA?: { AGE?: string; MALE?: string; FEMALE?: string }[] };
  REFERENCE_LINKS?: string;
}

/** Templates of the service have no common form; this is the one of definitions. */
export const asDefinition = (content?: OverviewTemplate): DefinitionContent => (content ?? {}) as DefinitionContent;

/** One half of a pair: only Vietnamese readers get the Vietnamese one. */
export function inLanguage<P extends object, Name extends string>(pair: P | undefined, name: Name, language: string) {
  const key = `${name}_${language === Language.VN ? 'VN' : 'EN'}` as `${Name}_EN` & keyof P;
  return pair?.[key];
}

const vietnameseAges: Readonly<Record<string, string>> = {
  Pregnancy: 'Phụ nữ\nmang thai',
  Lactation: 'Phụ nữ đang\ncho con bú',
};

export const ageText = (age = '', language: string): string => (language === Language.VN && vietnameseAges[age]) || age;
