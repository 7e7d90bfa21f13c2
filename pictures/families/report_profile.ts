/*
 * Draws the score faces, the profile header and a schooling scene, and maps them to picture names.
 * Faces and scene use fixed coordinates, while the header is worked out from its frame. The scene
 * is layered from back to front: board, teacher, pupils, table, then the things on it. The table
 * must come after the people, since it hides where their upper bodies end.
 */
import { colour } from '../parts/colours';
import { figure, type Person } from '../parts/figure';
import { people } from '../parts/people';
import { lyingPage, tableTop } from '../parts/places';
import { at, box, circle, type Drawing, type Family, shape, stroke } from '../parts/svg';
import { pencil } from '../parts/things';
import { words } from '../parts/words';

/**
 * Mouths for a face centred on 10, 10. As y grows downwards, a middle control point below the ends
 * (15.6 against 11.7) gives a smile and one above them a sad mouth. The keys are also the moods
 * that face accepts.
 */
const moods = {
  smile: 'M6.4 11.7Q10 15.6 13.6 11.7',
  neutral: 'M6.8 12.8H13.2',
  sad: 'M6.4 13.8Q10 10 13.6 13.8',
} as const;

/** One face for all scores: only its mouth and its colour differ. */
const face =
  (mood: keyof typeof moods, ink: string): Drawing =>
  () =>
    circle(10, 10, 8.9, colour.white, { stroke: ink, 'stroke-width': 1.7 }) +
    circle(7.2, 8, 1.25, ink) +
    circle(12.8, 8, 1.25, ink) +
    stroke(moods[mood], ink, 1.6);

/** Name and title stand in white on the upper half, so the waves begin below them. */
const header: Drawing = ({ width, height }) => {
  // Builds one translucent white area from a wavy upper edge down to the bottom. A negative swing
  // turns the wave over, so that it dips first and then rises.
  const wave = (from: number, swing: number, opacity: number) => {
    // Both are shares of the height: at 200 high, from 0.56 and swing 0.12 give y = 112 and bend =
    // 24.
    const [y, bend] = [height * from, height * swing];
    // S mirrors the last control point, so the second half swings the other way without a kink in
    // the middle. The curve covers three quarters of the bend: with 112 and 24 its crest lies at
    // 94.
    return shape(
      `M0 ${y}C${width * 0.18} ${y - bend} ${width * 0.34} ${y - bend} ${width * 0.5} ${y}S${width * 0.82} ${y + bend} ${width} ${y}V${height}H0Z`,
      colour.white,
      { opacity },
    );
  };
  // Each wave starts lower than the one before, so the white adds up downwards. Where the three
  // overlap, 0.9 × 0.88 × 0.86 leaves about 68 % of the blue.
  return (
    box(0, 0, width, height, colour.blue) + wave(0.56, 0.12, 0.1) + wave(0.68, -0.1, 0.12) + wave(0.82, 0.08, 0.14)
  );
};

/**
 * Takes head and build from the adviser and changes just the clothes, so a change to those parts
 * of the adviser shows here as well.
 */
const teacher: Person = {
  head: people.adviser.head,
  clothes: { top: '#7b8ff0', bottom: '#44558c', collar: 'shirt' },
  build: people.adviser.build,
};

/**
 * The writing keeps to the left and right, because the teacher stands before the middle of the
 * board.
 */
const board =
  box(-86, -40, 172, 88, '#3f9d88', 8, { stroke: '#e9b983', 'stroke-width': 5 }) +
  words('Abc', -58, 0, { size: 21, colour: '#e3f6ee', weight: 700, from: 'middle' }) +
  words('2 + 3', 56, 0, { size: 19, colour: '#e3f6ee', weight: 700, from: 'middle' }) +
  stroke('M-76 12H-42M38 12H74', '#9fd6c5', 3);

/** An open book that lies on a table, 64 wide, its middle on 0, 0. */
const openBook =
  shape('M-34-8Q-16-14 0-8Q16-14 34-8L40 12Q18 6 0 12Q-18 6-40 12Z', colour.blue) +
  shape('M-31-10Q-15-15 0-10Q15-15 31-10L36 8Q17 3 0 8Q-17 3-36 8Z', colour.white) +
  stroke('M0-10V8', '#c4d4f2', 1.4) +
  stroke('M-25-6Q-15-9-6-6.4M-27 0Q-16-3-6-.4M25-6Q15-9 6-6.4M27 0Q16-3 6-.4', '#b9cbee', 1.8);

/**
 * Turns of 172 and 188 are a half turn less and plus 8, so the pencils lean apart. The pot is
 * drawn last to hide what reaches below its rim.
 */
const pencilPot =
  at(-4, -18, pencil(), { scale: 0.3, turn: 172 }) +
  at(4, -18, pencil('#4fc08d'), { scale: 0.3, turn: 188 }) +
  box(-8, -14, 16, 17, colour.deepOrange, 3);

/** A small group learns together: the teacher among the pupils, not before them. */
const schooling: Drawing = () =>
  at(125, 50, board) +
  at(
    125,
    294,
    figure(teacher, { upperOnly: true, tilt: -5, faces: -0.4, leftHand: [-44, -142], rightHand: [42, -140] }),
    { scale: 0.9 },
  ) +
  at(46, 276, figure(people.girl, { upperOnly: true, faces: 0.8, mood: 'laugh' }), { scale: 1.1 }) +
  at(204, 276, figure(people.boy, { upperOnly: true, faces: -0.8 }), { scale: 1.1 }) +
  box(34, 224, 182, 41, '#f0bd86', 4) +
  box(34, 224, 182, 12, '#8a4b1f', 0, { opacity: 0.12 }) +
  at(125, 190, tableTop(246, 36)) +
  at(125, 209, openBook) +
  at(208, 210, pencilPot) +
  at(44, 211, lyingPage(colour.green), { scale: 0.8 });

/**
 * The five smiles differ in ink colour alone.
 */
export const drawings: Family = {
  'icon_face_smile.png': face('smile', '#8bc34a'),
  'icon_face_neutral.png': face('neutral', '#42acfc'),
  'icon_face_sad.png': face('sad', '#e05c5c'),
  'icon_face_smile_violet.png': face('smile', '#6f74e2'),
  'icon_face_smile_yellow.png': face('smile', '#efa705'),
  'icon_face_smile_grapefruit.png': face('smile', '#e07b04'),
  'bg_header_profile.png': header,
  'schooling_seek_out.png': schooling,
};
