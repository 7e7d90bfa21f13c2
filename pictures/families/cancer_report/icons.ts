/*
 * Draws the small symbols of the report and the two large backgrounds for its result banners. Some
 * drawings take their centre and radius from the frame they are given, others use fixed
 * coordinates. Both backgrounds share `bannerHelix` and lay their own sign over it, a ticked
 * shield or a magnifying glass.
 */
import { arrowHead } from '../../parts/arrows';
import { colour } from '../../parts/colours';
import { helix } from '../../parts/helix';
import { sheet } from '../../parts/papers';
import { pictogram } from '../../parts/pictogram';
import { disc, shield, sign } from '../../parts/signs';
import { silhouette } from '../../parts/silhouettes';
import { at, circle, circlePath, clipped, type Drawing, type Family, shape, stroke } from '../../parts/svg';
import { magnifier, raisedDisc } from '../../parts/things';

/**
 * Takes the colour first and returns the drawing, so the positive and negative icons differ in
 * nothing else.
 */
const womansHead =
  (fill: string): Drawing =>
  () =>
    at(12.5, 0.8, silhouette('woman', fill), { scale: 0.49 });

/** An upright person on the broad foot of the population. */
const averagePerson: Drawing = () =>
  at(12, 21.9, pictogram('man', colour.ink)) +
  shape('M6.2 23.4H17.8L22.6 33H1.4Z', colour.ink, {
    stroke: colour.ink,
    'stroke-width': 1,
    'stroke-linejoin': 'round',
  }) +
  stroke('M3.6 28.2H20.4', colour.white, 1.3, { 'stroke-linecap': 'butt' });

/**
 * The disc grows with the width and keeps half a unit free at its edge: width 24 gives radius
 * 11.5. Shield and tick follow the centre but keep their size.
 */
const protective: Drawing = ({ width, height }) =>
  circle(width / 2, height / 2, width / 2 - 0.5, colour.leafGreen) +
  at(width / 2, height / 2 + 0.3, shield(colour.white, colour.white), { scale: 0.25 }) +
  at(width / 2, height / 2, sign('tick', 10.5, colour.leafGreen));

const interpretation: Drawing = () =>
  at(25, 27.5, sheet({ width: 38, height: 50, content: 'report' })) +
  at(38, 36, magnifier(colour.deepBlue), { scale: 0.36 });

/** Two turns of the helix in white, for the coloured banner that the client draws. */
function bannerHelix(height: number, strand: string, rungs: string): string {
  // Turn length and line weight follow the height, the width does not: height 134 gives a turn of
  // 67 and a weight of 6.7.
  const look = {
    width: 50,
    turn: height / 2,
    weight: height / 20,
    strands: [colour.white, strand],
    rungs: [[rungs, rungs]],
  } as const;
  return at(0, 0, helix(height, look), { turn: 24 });
}

/**
 * Two shields on one centre, scaled 0.8 and 0.68, leave a darker rim around the pale one.
 */
const noMutation: Drawing = () =>
  circle(76, 80, 66, colour.white, { opacity: 0.13 }) +
  at(74, 77, bannerHelix(134, '#dcf2d6', '#b9e3ae')) +
  at(102, 104, shield('#52a442', '#52a442'), { scale: 0.8 }) +
  at(102, 104, shield('#eaf7e6', colour.white), { scale: 0.68 }) +
  at(102, 103, sign('tick', 25, '#4fa33f'));

const mutation: Drawing = () => {
  // At 92 long with a turn of 124 it shows about three quarters of a turn. It is longer than the
  // glass is wide, 76, so its ends are cut off.
  const enlarged = helix(92, {
    width: 58,
    turn: 124,
    weight: 9,
    strands: [colour.softRed, '#f58a97'],
    rungs: [['#f9c2ca', '#f9c2ca']],
    marked: { rung: 0, colour: colour.crimson, broken: true },
  });
  // The white disc of radius 45 and the clip of 38 leave a rim of 7. The enlarged helix is turned
  // by 24 like the one behind it, so both lean the same way.
  return (
    circle(84, 96, 74, colour.white, { opacity: 0.12 }) +
    at(84, 95, bannerHelix(168, '#fcd9de', '#f9aeb8')) +
    at(
      80,
      96,
      stroke('M33 33L58 58', colour.white, 12) +
        circle(0, 0, 45, colour.white) +
        clipped(circlePath(0, 0, 38), at(0, 0, enlarged, { turn: 24 })),
    )
  );
};

/**
 * The arrow's 12 by 12 box at 11.5, 10.5 has its middle on the centre of the raised disc, 17.5,
 * 16.5.
 */
export const icons: Family = {
  'icon_female_positive.png': womansHead(colour.softRed),
  'icon_female_negative.png': womansHead(colour.leafGreen),
  'pyramid_asian.png': averagePerson,
  'icon_colapse_shadow_arround.png': () =>
    at(17.5, 16.5, raisedDisc(14)) + at(11.5, 10.5, arrowHead({ width: 12, height: 12 }, 'down', colour.ink)),
  'icon_pathogenic_canner.png': ({ width, height }) =>
    at(width / 2, height / 2, disc('triangle', width / 2 - 0.5, colour.softRed)),
  'icon_protective.png': protective,
  'icon_intepretation.png': interpretation,
  'negative_gen_bg.png': noMutation,
  'positive_gen_bg.png': mutation,
};
