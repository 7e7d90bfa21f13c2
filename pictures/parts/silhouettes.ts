import { clipped, cutOut, shape } from './svg';

type Outline = { readonly hair: string; readonly face: string; readonly shoulders: string };

/** Head and shoulders, 48 wide and 48 high, from 0, 0 downwards, the middle on x = 0. */
const outlines = {
  woman: {
    hair: 'M0 0C-10 0-14.5 6.4-14.5 15C-14.5 22-16 26-19 29.6C-13 33.4 13 33.4 19 29.6C16 26 14.5 22 14.5 15C14.5 6.4 10 0 0 0Z',
    face: 'M-9.2 13.5C-5 13.4 1.4 11.4 4.2 7.8C5.4 10.8 7.4 12.6 9.2 13.2C9.4 20.6 5.8 25.6 0 25.6S-9.4 20.6-9.2 13.5Z',
    shoulders: 'M-5 20V29C-5 31-7 32-10 32.8C-18.4 35-24 38.6-24 48H24C24 38.6 18.4 35 10 32.8C7 32 5 31 5 29V20Z',
  },
  man: {
    hair: 'M0 0C-9.6 0-13 5-12.6 12.4L-11.4 17H11.4L12.6 12.4C13 5 9.6 0 0 0Z',
    face: 'M-10 11C-3 11 3 9.6 6.4 7C7.6 9 8.8 10.4 10 11V15C10 22 5.8 26.4 0 26.4S-10 22-10 15Z',
    shoulders:
      'M-5.4 20V29C-5.4 30.6-7 31.4-10 32.2C-19 34.4-24 38-24 48H24C24 38 19 34.4 10 32.2C7 31.4 5.4 30.6 5.4 29V20Z',
  },
} as const satisfies Record<string, Outline>;

export type Silhouette = keyof typeof outlines;

/** The person in one colour, the face left open. */
export function silhouette(who: Silhouette, fill: string, face?: string): string {
  const { hair, face: open, shoulders } = outlines[who];
  const body = shape(shoulders, fill) + shape(hair, fill);
  return cutOut(body, shape(open, '#000')) + (face ? shape(open, face) : '');
}

/** The same person with the left half in another colour. */
export function halvedSilhouette(who: Silhouette, left: string, right: string, face: string): string {
  return silhouette(who, right, face) + clipped('M-30-2H0V50H-30Z', silhouette(who, left, face));
}
