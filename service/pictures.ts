import type { Motif } from './samples/motifs';
import { inLanguage, type Language, type Wording, words } from './words';

/** Below this path the service draws its pictures, see `domains/pictures.ts`. */
export const PICTURES = '/site/pictures/';

/** Pictures that users have sent. */
export const UPLOADS = `${PICTURES}uploads/`;

/** The client's own pictures, each by its folder and name. */
export const OWN = `${PICTURES}own/`;

/** Where a sample is, with somebody of the tested person's gender. */
export const STEPS = `${PICTURES}step/`;
export const stepPicture = (motif: Motif, step: { role: number; step: number; steps: number; isAhead?: boolean }) =>
  `${STEPS}${motif}-${step.role}-${step.step}-${step.steps}-${step.isAhead ? 1 : 0}.png`;

/** A small sign of a motif in a colour, six hexadecimal digits. */
export const icon = (motif: Motif, colour: string): string => `${PICTURES}icon/${motif}-${colour}.png`;

/** A wide card, as products and articles have one. */
export const picture = (motif: Motif, colour: string): string => `${PICTURES}card/${motif}-${colour}.png`;

/** The head of a voucher's page, whose code lies over its lower edge. */
export const voucherHead = (motif: Motif, colour: string): string => `${PICTURES}voucher/${motif}-${colour}.png`;

/** The same as a square, for vouchers. */
export const tile = (motif: Motif, colour: string): string => `${PICTURES}tile/${motif}-${colour}.png`;

const withWords =
  (kind: 'banner' | 'shelf' | 'strip') =>
  (motif: Motif, colour: string, ...lines: Wording[]): Wording => {
    const address = (language: Language) =>
      `${PICTURES}${kind}/${motif}-${colour}.png?words=${encodeURIComponent(lines.map((line) => inLanguage(language, line)).join('|'))}`;
    return words(address('en'), address('vi'), address('zh'));
  };

/** A banner with a line or two, in the reader's language. */
export const banner = withWords('banner');

/** The same for the advocates' shop, which is lower. */
export const shelf = withWords('shelf');

/** The same, as flat as the banner of the vouchers. */
export const strip = withWords('strip');

/** What a product is about, in three sizes. */
export const productPictures = (id: number) => {
  const address = `${PICTURES}product/${id}.png`;
  return { thumbnail: `${address}?width=160`, medium: `${address}?width=480`, origin: address };
};

/** A flat banner with some products of a category. */
export const productRow = (products: number[]): string => `${PICTURES}products/${products.join('-')}.png`;
