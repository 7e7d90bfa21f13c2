/*
 * Composes the consultation scenes from shared people, furniture and bubbles. Each scene is a
 * function without a frame, so its coordinates are fixed and a new size in the catalogue would not
 * move them. The parts are joined from back to front, since what comes later in the string is
 * painted over what came before.
 */
import { colour } from '../../parts/colours';
import { figure, type Person, type Pose } from '../../parts/figure';
import { plainMark } from '../../parts/mark';
import { groundShadow } from '../../parts/papers';
import { people } from '../../parts/people';
import { lyingPage, tableTop, wallClock } from '../../parts/places';
import { sign } from '../../parts/signs';
import { at, box, circle, circlePath, clipped, type Family, stroke } from '../../parts/svg';
import { backdrop, chair, plant, speechBubble, table } from '../../parts/things';

/**
 * The mark follows the height alone: a bubble 32 high scales it by 0.32 × 0.68, about 0.22. A
 * narrow, high bubble could therefore be too small for it.
 */
const helixBubble = (width: number, height: number, fill: string) =>
  speechBubble(width, height, fill) + at(0, 0, plainMark(colour.white), { scale: (height / 100) * 0.68 });

/**
 * Points are measured from the figure's own origin, with negative y upwards: the hips are 68 above
 * it and the feet reach out to the right. Both poses below add their hands to this.
 */
const sitting = { hips: [0, -68], kneesRight: true, leftFoot: [34, -9], rightFoot: [46, -9], faces: 0.6 } as const;
const talking: Pose = { ...sitting, rightHand: [44, -108], leftHand: [30, -88] };
const waiting: Pose = { ...sitting, rightHand: [32, -80], leftHand: [30, -82], elbows: ['out', 'in'] };

/** Somebody on a chair who looks right. */
const seated = (person: Person, pose: Pose, cover?: string) => at(0, -3, chair(cover)) + figure(person, pose);

/**
 * The table top comes after both people so that it stands before them. Page and plant are inside
 * its group and move with it.
 */
const single = () =>
  backdrop(84, 94, 166, 154) +
  at(48, 232, figure(people.adviser, { upperOnly: true, faces: 0.5, rightHand: [50, -160] }), { scale: 0.74 }) +
  at(122, 238, figure(people.woman, { upperOnly: true, faces: -0.5, mood: 'laugh' }), { scale: 0.74 }) +
  at(84, 142, tableTop(164, 24) + at(-6, 11, lyingPage()) + at(60, 13, plant(), { scale: 0.34 })) +
  at(86, 26, helixBubble(44, 32, colour.blue));

/**
 * The seated pose looks right, so the two on chairs are mirrored to look left at the adviser, who
 * stands at the left and faces them. The adviser comes last and is slightly larger, 0.57 against
 * 0.53, as the nearest person.
 */
const several = () =>
  backdrop(84, 92, 166, 158) +
  at(94, 30, wallClock(), { scale: 0.9 }) +
  at(84, 168, groundShadow(78)) +
  at(142, 164, figure(people.youngMan, { faces: -0.4 }), { scale: 0.53 }) +
  at(122, 167, seated(people.grandfather, waiting, '#ffc48a'), { scale: 0.53, mirrored: true }) +
  at(82, 168, seated(people.woman, { ...waiting, mood: 'laugh' }), { scale: 0.53, mirrored: true }) +
  at(26, 168, figure(people.adviser, { faces: 0.5, rightHand: [48, -164] }), { scale: 0.57 });

/**
 * The clip is the same circle as the ground, centre and radius 65.5, so people and table end
 * exactly at the disc's edge in a picture 131 wide.
 */
const family = () =>
  clipped(
    circlePath(65.5, 65.5, 65.5),
    circle(65.5, 65.5, 65.5, '#dbe7ff') +
      at(104, 176, figure(people.man, { upperOnly: true, faces: -0.5 }), { scale: 0.6 }) +
      at(72, 182, figure(people.woman, { upperOnly: true, faces: -0.4 }), { scale: 0.6 }) +
      at(90, 172, figure(people.girl, { upperOnly: true, faces: -0.4, mood: 'laugh' }), { scale: 0.66 }) +
      at(28, 180, figure(people.adviser, { upperOnly: true, faces: 0.6, rightHand: [36, -136] }), { scale: 0.6 }) +
      at(65, 110, tableTop(160, 30) + at(-4, 9, lyingPage(), { scale: 0.8 })),
  );

/**
 * The two chairs stand 52 from either side of the 277 wide ground: one at 52, the other at 225 and
 * mirrored. The bubbles are added outside the mirrored group, which keeps the question mark the
 * right way round.
 */
const questions = () =>
  box(0, 0, 277, 181, colour.white) +
  backdrop(138, 94, 268, 166) +
  at(138, 169, groundShadow(116)) +
  at(138, 134, plant(), { scale: 0.4 }) +
  at(138, 133, table(54, 36)) +
  at(52, 170, seated(people.woman, talking), { scale: 0.66 }) +
  at(225, 170, seated(people.adviser, talking, '#ffc48a'), { scale: 0.66, mirrored: true }) +
  at(110, 34, speechBubble(50, 36, colour.blue) + sign('question', 17, colour.white)) +
  at(166, 74, speechBubble(50, 32, colour.leafGreen, 'right') + stroke('M-14-5H14M-14 5H4', colour.white, 4));

export const consultations: Family = {
  'single_booking_available.png': single,
  'multipe_booking_available.png': several,
  'banner_family_booking.png': family,
  'bg_qna_section.png': questions,
};
