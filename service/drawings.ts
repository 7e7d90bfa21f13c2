/*
 * Draws the service's pictures as SVG and turns them into PNG. The exported picture functions each
 * give a `Sized`, or undefined where nothing is drawn for the name asked, and `pngOf` renders a
 * `Sized` to bytes. Motif pictures go through the `shapes` table, whose entries put together a
 * ground, a scene and perhaps words. Layout is done in the units of the SVG; the pixel width is
 * applied at rendering, so the two can differ.
 */
import { Resvg } from '@resvg/resvg-js';
import { sampleStep } from '../pictures/families/tracking/atHome';
import { famousPortrait } from '../pictures/famousPeople';
import { at, circle, type Drawing, svgFile } from '../pictures/parts/svg';
import { policyChart } from '../pictures/policies/charts';
import { motifDrawings, productDrawing, productRow, RADIUS } from '../pictures/products';
import { profileHead } from '../pictures/profileHead';
import { font } from '../pictures/renderer';
import { lineSigns, type Motif, motifs } from './samples/motifs';
import { scorePicture } from './scorePictures';

/** A drawing, and how many pixels wide it is shown. */
export interface Sized {
  svg: string;
  width: number;
}

export function pngOf({ svg, width }: Sized): Uint8Array<ArrayBuffer> {
  // Our own letters have no Chinese ones: those are the machine's
  const loadSystemFonts = /\p{Script=Han}/u.test(svg);
  // Fixing the width alone keeps the proportions: a voucher of 1080 by 610 asked for at 540 comes
  // out 305 high.
  const options = { font: { ...font, loadSystemFonts }, fitTo: { mode: 'width', value: width } } as const;
  return Uint8Array.from(new Resvg(svg, options).render().asPng());
}

/**
 * Passes a missing drawing on as undefined, so the picture functions need no check of their own.
 */
const sized = (svg: string | undefined, width: number): Sized | undefined => (svg ? { svg, width } : undefined);
/**
 * `width` and `height` are the units drawn in, `shown` the pixels put out. A frame of 375 by 211
 * shown at 1125 is enlarged three times, to 633 high.
 */
const inFrame = (drawing: Drawing | undefined, shown: number, width: number, height: number) =>
  sized(drawing && svgFile({ width, height }, drawing({ width, height })), shown);

/**
 * Motif paths are laid out on a grid of 24, and x and y name the centre. Size 54 at 48,48 moves
 * the path to 21,21 and scales it by 2.25. The stroke is scaled along with it, so a weight of 1.6
 * comes out as 3.6.
 */
const sign = (motif: Motif, stroke: string, x: number, y: number, size: number, weight = 1.6) =>
  `<path d="${motifs[motif]}" fill="none" stroke="${stroke}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})"/>`;

/**
 * Turns & into &#38; and likewise the angle brackets, which would otherwise break the SVG. Quotes
 * stay as they are, so this suits text between tags, not attribute values.
 */
const inMarkup = (text: string) => text.replace(/[&<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Each line lower than the one before, the first one larger. */
const written = (lines: string[], x: number, y: number) =>
  lines
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * 72}" fill="#${index ? '5A5A5A' : '242424'}" font-family="Be Vietnam Pro" font-weight="${index ? 500 : 700}" font-size="${index ? 40 : 60}">${inMarkup(line)}</text>`,
    )
    .join('');

/** White with a breath of the colour. */
const ground = (colour: string, width: number, height: number) =>
  `<rect width="${width}" height="${height}" fill="#fff"/><rect width="${width}" height="${height}" fill="#${colour}" opacity=".13"/>`;

/**
 * Asks for own keys, so that an inherited name such as "toString" is not taken for a motif.
 */
const isMotif = (name: string): name is Motif => Object.hasOwn(motifs, name);

interface Look {
  motif: Motif;
  /**
   * Hex digits without the leading #, which the drawing code adds.
   */
  colour: string;
  lines: string[];
}

/** What it is about, where that has been drawn; else its sign. */
function scene({ motif, colour }: Look, x: number, y: number, radius: number): string {
  const drawing = motifDrawings[motif];
  if (drawing) {
    // A drawing reaches RADIUS from its centre in its own units; the scale makes that equal to the
    // radius of the white disc behind it. For a tile with radius 146 both come to 204.4.
    return circle(x, y, radius * 1.4, '#fff', { opacity: 0.7 }) + at(x, y, drawing, { scale: (radius * 1.4) / RADIUS });
  }
  return `<circle cx="${x}" cy="${y}" r="${radius * 1.5}" fill="#${colour}" opacity=".1"/><circle cx="${x}" cy="${y}" r="${radius}" fill="#fff"/>${sign(motif, `#${colour}`, x, y, radius * 1.14, 1.4)}`;
}

/**
 * Width and height are the units of the SVG, and the width is also the pixel width when no other
 * is wanted.
 */
type Shape = readonly [width: number, height: number, draw: (look: Look) => string];

/** Words on the left, one line of them or two, and what they are about on the right. */
const besideWords = (height: number, x: number, radius: number, left: number, [one, two]: [number, number]): Shape => [
  1080,
  height,
  (look) =>
    ground(look.colour, 1080, height) +
    scene(look, x, height / 2, radius) +
    written(look.lines, left, look.lines.length > 1 ? two : one),
];

/**
 * The pairs given to `besideWords` are the baselines of the first line, for one line of words and
 * for more. On a banner a single line sits at 290; two sit at 255 and 327, as `written` goes down
 * 72 for each line, which keeps them about the middle.
 */
const shapes = new Map<string, Shape>([
  [
    'icon',
    [
      96,
      96,
      ({ motif, colour }) =>
        `<circle cx="48" cy="48" r="46" fill="#${colour}" opacity=".14"/>${sign(motif, `#${colour}`, 48, 48, 54)}`,
    ],
  ],
  ['tile', [480, 480, (look) => ground(look.colour, 480, 480) + scene(look, 240, 240, 146)]],
  [
    'card',
    [
      960,
      540,
      (look) => `
        ${ground(look.colour, 960, 540)}
        <circle cx="120" cy="470" r="260" fill="#${look.colour}" opacity=".1"/>
        <circle cx="850" cy="60" r="210" fill="#${look.colour}" opacity=".12"/>
        ${scene(look, 480, 270, 158)}`,
    ],
  ],
  // Behind words, which leave it room at the right
  [
    'backdrop',
    [
      804,
      878,
      (look) => `
        ${ground(look.colour, 804, 878)}
        <circle cx="90" cy="800" r="330" fill="#${look.colour}" opacity=".1"/>
        ${scene(look, 690, 330, 84)}`,
    ],
  ],
  ['banner', besideWords(540, 878, 112, 72, [290, 255])],
  ['shelf', besideWords(453, 880, 104, 72, [246, 211])],
  ['strip', besideWords(322, 900, 88, 56, [180, 146])],
  // Free at its lower edge, where the code lies
  ['voucher', [1080, 610, (look) => ground(look.colour, 1080, 610) + scene(look, 540, 262, 150)]],
]);

/** A picture of a motif, in one of the shapes for which `pictures.ts` gives addresses. */
export function motifPicture(kind: string, motif: string, colour: string, lines: string[] = [], wanted = 0) {
  const shape = shapes.get(kind);
  if (!shape || !isMotif(motif)) return undefined;
  const [width, height, draw] = shape;
  // A wanted width of 0 means the shape's own.
  return sized(svgFile({ width, height }, draw({ motif, colour, lines })), wanted || width);
}

/**
 * The numbers come as a plain list, and those left out take the defaults, here step 0 of 1.
 * `isAhead` is a number too, and anything above 0 counts as true.
 */
export const stepPicture = (motif: string, [role = 0, step = 0, steps = 1, isAhead = 0]: number[]) =>
  isMotif(motif)
    ? inFrame(sampleStep({ role, step, steps, isAhead: isAhead > 0, icon: motifs[motif] }), 1125, 375, 211)
    : undefined;

/**
 * `width` is the output in pixels; the drawing itself is laid out at 375 by 211 whatever is asked
 * for.
 */
export const productPicture = (id: number, width: number) => inFrame(productDrawing(id), width, 375, 211);
export const productsPicture = (ids: number[], width: number) => inFrame(productRow(ids), width, 375, 120);

export const famousPicture = (name: string) => inFrame(famousPortrait(name), 390, 75, 100);
export const profilePicture = () => inFrame(profileHead, 801, 267, 314);
/**
 * The chart is already a whole SVG, so it needs no frame, just the width to show it at.
 */
export const policyPicture = (name: string) => sized(policyChart(name), 1000);
export const resultPicture = (name: string) => sized(scorePicture(name), 150);

/** The small sign of a link. */
export const linePicture = (name: string) =>
  sized(svgFile({ width: 36, height: 36 }, sign(lineSigns[name] ?? 'dna', '#242424', 18, 18, 32, 1.8)), 108);
