import type { Motif } from './samples/motifs';

/** Below this path the service draws its pictures, see `domains/pictures.ts`. */
export const PICTURES = '/site/pictures/';

/** Pictures that users have sent. */
export const UPLOADS = `${PICTURES}uploads/`;

/** The client's own pictures, each by its folder and name. */
export const OWN = `${PICTURES}own/`;

/** A small sign of a motif in a colour, six hexadecimal digits. */
export const icon = (motif: Motif, colour: string): string => `${PICTURES}icon/${motif}-${colour}.png`;

/** A wide card, as products and articles have one. */
export const picture = (motif: Motif, colour: string): string => `${PICTURES}card/${motif}-${colour}.png`;

/** A banner with a line or two. */
export const banner = (motif: Motif, colour: string, ...lines: string[]): string =>
  `${PICTURES}banner/${motif}-${colour}.png?words=${encodeURIComponent(lines.join('|'))}`;

/** The same, as flat as the banner of the vouchers. */
export const strip = (motif: Motif, colour: string, ...lines: string[]): string =>
  banner(motif, colour, ...lines).replace('/banner/', '/strip/');

/** The three sizes of a card. */
export const pictureSizes = (motif: Motif, colour: string) => {
  const address = picture(motif, colour);
  return { thumbnail: `${address}?width=160`, medium: `${address}?width=480`, origin: address };
};
