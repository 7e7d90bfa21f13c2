import { colour } from './colours';
import { figure, type Person } from './figure';
import { at, box, circle, type Drawing } from './svg';
import { sparkles } from './things';
import { words } from './words';

const grounds = {
  blue: { plain: '#d6e5ff', ink: colour.navy },
  orange: { plain: '#ffe7cc', ink: '#7a3d0c' },
} as const;

type BannerLook = {
  readonly ground: keyof typeof grounds;
  /** One or two lines. */
  readonly title?: readonly string[];
  /** Markup over the right half, from 0, 0 of the banner. */
  readonly picture: string;
};

/** A banner 338 by 100: words, or room for them, at the left, a picture at the right. */
export function banner({ ground, title = [], picture }: BannerLook): Drawing {
  const { plain, ink } = grounds[ground];
  const top = (100 - title.length * 21) / 2 + 16;
  return ({ width, height }) =>
    box(0, 0, width, height, plain) +
    circle(262, 62, 100, colour.white, { opacity: 0.4 }) +
    circle(262, 62, 62, colour.white, { opacity: 0.45 }) +
    title.map((row, index) => words(row, 18, top + index * 21, { size: 17.5, colour: ink, weight: 800 })).join('') +
    picture;
}

/** Two friends at the right of a banner, cut by its lower edge, with something between them. */
export function passing(giver: Person, taker: Person, gift: string): string {
  return (
    at(206, 156, figure(giver, { faces: 0.6, rightHand: [52, -146], leftHand: [44, -134] }), { scale: 0.58 }) +
    at(304, 156, figure(taker, { faces: -0.6, mood: 'laugh', leftHand: [-50, -146], rightHand: [-42, -134] }), {
      scale: 0.58,
    }) +
    at(256, 78, gift) +
    sparkles(
      [
        [236, 30],
        [270, 24],
        [256, 12],
      ],
      colour.amber,
      6,
    )
  );
}
