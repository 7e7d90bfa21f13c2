import { colour } from '../parts/colours';
import { figure, type Person } from '../parts/figure';
import { people } from '../parts/people';
import { lyingPage, tableTop } from '../parts/places';
import { at, box, circle, type Drawing, ellipse, type Family, shape, stroke } from '../parts/svg';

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
  const wave = (from: number, swing: number, opacity: number) => {
    const [y, bend] = [height * from, height * swing];
    return shape(
      `M0 ${y}C${width * 0.18} ${y - bend} ${width * 0.34} ${y - bend} ${width * 0.5} ${y}S${width * 0.82} ${y + bend} ${width} ${y}V${height}H0Z`,
      colour.white,
      { opacity },
    );
  };
  return (
    box(0, 0, width, height, colour.blue) + wave(0.56, 0.12, 0.1) + wave(0.68, -0.1, 0.12) + wave(0.82, 0.08, 0.14)
  );
};

const teacher: Person = {
  head: people.adviser.head,
  clothes: { top: '#7b8ff0', bottom: '#44558c', collar: 'shirt' },
  build: people.adviser.build,
};

/** A small group learns together: the teacher among the pupils, not before them. */
const schooling: Drawing = () =>
  ellipse(125, 150, 122, 112, colour.white, { opacity: 0.55 }) +
  at(
    125,
    44,
    box(-78, -34, 156, 84, '#3f9d88', 8, { stroke: '#e9b983', 'stroke-width': 5 }) +
      stroke('M-62-14Q-50-26-40-12T-20-14M-60 10H-34M-60 24H-42M44-16V14M30-2H60', '#d9f2e8', 3),
  ) +
  at(125, 244, figure(teacher, { tilt: -4, leftHand: [-46, -150], rightHand: [40, -126] }), { scale: 0.8 }) +
  at(46, 232, figure(people.girl, { faces: 0.7, rightHand: [36, -134], leftHand: [10, -126] }), { scale: 0.98 }) +
  at(206, 232, figure(people.boy, { faces: -0.7, leftHand: [-36, -134], rightHand: [-8, -126] }), { scale: 0.98 }) +
  at(125, 156, tableTop(232, 48)) +
  box(38, 211, 12, 50, '#e9b983', 4) +
  box(200, 211, 12, 50, '#e9b983', 4) +
  at(92, 180, lyingPage()) +
  at(160, 180, lyingPage(colour.green));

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
