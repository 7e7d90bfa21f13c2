import type { ShopCategory, ShopService } from '../../src/core/shop/records';
import { gender } from '../../src/foundation/constants/persons';
import { ReportClass, Values } from '../../src/foundation/constants/reports';
import type { Worded, Wording } from '../words';
import { content } from './content';
import type { Motif } from './motifs';

interface Category {
  id: number;
  name: Wording;
  motif: Motif;
  colour: string;
  /** 3 marks the one that the home page opens. */
  type: number;
  isStarred?: boolean;
}

const looks: Record<number, Pick<Category, 'motif' | 'colour'>> = {
  11: { motif: 'heartbeat', colour: 'ED3D51' },
  12: { motif: 'salad', colour: '31BE7B' },
  13: { motif: 'baby', colour: 'FA9939' },
  14: { motif: 'talk', colour: '299FFF' },
  15: { motif: 'stethoscope', colour: '193A76' },
};

const shelves = ['health', 'nutrition-and-fitness', 'children', 'consultations', 'partners'].map((name) =>
  content<ShopCategory>(`shop/shop-category-${name}`),
);

export const categories: Category[] = shelves.map(({ id, name, type, is_starred }) => ({
  id: Number(id),
  name: name as Wording,
  type: type ?? 0,
  isStarred: is_starred,
  ...(looks[Number(id)] ?? { motif: 'gift', colour: '5086F2' }),
}));

export interface Product {
  id: number;
  name: Wording;
  /** All that the shop tells about it. */
  texts: Worded<ShopService>;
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

type Sold = Omit<Product, 'name' | 'texts'>;

const sold: Sold[] = [
  {
    id: 201,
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
    category: 11,
    price: 3_900_000,
    unlockPrice: 2_700_000,
    motif: 'ribbon',
    colour: 'ED3D7F',
    report: { type: WELLNESS_CASS, code: Values.T_MAMMO, genes: 19 },
  },
  {
    id: 203,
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
    category: 11,
    price: 1_600_000,
    unlockPrice: 1_100_000,
    motif: 'droplet',
    colour: '299FFF',
    report: { type: RISK_SCORE_CLASS, code: Values.T_DIABETES, genes: 28 },
  },
  {
    id: 205,
    category: 11,
    price: 1_200_000,
    unlockPrice: 800_000,
    motif: 'shield',
    colour: '5086F2',
    report: { type: RISK_SCORE_CLASS, code: Values.T_COVI, genes: 16 },
  },
  {
    id: 206,
    category: 11,
    price: 5_200_000,
    unlockPrice: 3_900_000,
    motif: 'dna',
    colour: '193A76',
    report: { type: HEALTH_CLASS, code: Values.T_HEALTH, genes: 120 },
  },
  {
    id: 211,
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
    category: 12,
    price: 1_700_000,
    unlockPrice: 1_100_000,
    motif: 'run',
    colour: 'FA9939',
    report: { type: WELLNESS_CASS, code: Values.V_FIT, genes: 37 },
  },
  {
    id: 213,
    category: 12,
    price: 900_000,
    unlockPrice: 600_000,
    motif: 'moon',
    colour: '9D37F4',
    report: { type: WELLNESS_CASS, code: Values.V_SLEEP, genes: 14 },
  },
  {
    id: 214,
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
    category: 13,
    price: 1_900_000,
    unlockPrice: 1_250_000,
    motif: 'carrot',
    colour: '69BF58',
    report: { type: WELLNESS_CASS, code: Values.V_K_NUTRI, isForChildren: true, genes: 48 },
  },
  { id: 231, category: 14, price: 300_000, motif: 'talk', colour: '299FFF' },
];

interface AddedProduct extends Omit<Sold, 'report'> {
  report?: Omit<Required<Sold>['report'], 'type' | 'code'> & {
    type: keyof typeof ReportClass;
    code: keyof typeof Values;
  };
}

/** Their reports are named, not numbered. */
const added = (content<AddedProduct[]>('shop/new-products') as AddedProduct[]).map(
  ({ report, ...product }): Sold => ({
    ...product,
    ...(report && { report: { ...report, type: ReportClass[report.type], code: Number(Values[report.code]) } }),
  }),
);

/** In the order of the shop. */
export const products: Product[] = shelves
  .flatMap(({ test_categories = [] }) => test_categories)
  .flatMap((texts) => {
    const product = [...sold, ...added].find(({ id }) => id === texts.id);
    return product ? [{ ...product, name: texts.name as Wording, texts }] : [];
  });

/** From this age on people are tested as adults. */
export const GROWN_UP = 13;
/** Tests of organs that one sex alone has. */
export const onlyFor: Readonly<Record<string, number>> = { 248: gender.MALE, 249: gender.FEMALE };

/** Products that are talks about a report, by their minutes. */
export const talks: Readonly<Record<number, number>> = { 231: 30 };

/** Neither a consultation nor a partner's product. */
export const isTest = ({ category }: Product): boolean => category < 14;

export function productOf(id: unknown): Product | undefined {
  return products.find((product) => String(product.id) === String(id));
}

/** Larger tests, and those that are part of them. */
export const partsOf: Readonly<Record<number, number[]>> = {
  214: [211, 212, 213],
  223: [221, 222, 224, 227],
  228: [222, 225, 227],
  229: [222, 224, 225, 227, 228],
  240: [203, 204, 205, 242],
  241: [240, 203, 204, 205, 242, 201, 202, 206, 211, 212],
};
