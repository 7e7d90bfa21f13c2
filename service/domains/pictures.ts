import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { policyChart } from '../../pictures/policies/charts';
import { notFound, routes, worldOf } from '../http';
import { OWN, PICTURES, STEPS, UPLOADS } from '../pictures';
import { lineSigns, type Motif, motifs } from '../samples/motifs';
import { scorePicture } from '../scorePictures';

interface Look {
  name: string;
  motif: string;
  colour: string;
  lines: string[];
}

const sizes = {
  icon: [96, 96],
  tile: [480, 480],
  card: [960, 540],
  banner: [1080, 540],
  shelf: [1080, 453],
  strip: [1080, 322],
  voucher: [1080, 610],
} as const;

const sign = (motif: string, stroke: string, x: number, y: number, size: number, weight = 1.6) =>
  `<path d="${motif}" fill="none" stroke="${stroke}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})"/>`;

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

const inCircle = ({ motif, colour }: Look, x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius * 1.5}" fill="#${colour}" opacity=".1"/><circle cx="${x}" cy="${y}" r="${radius}" fill="#fff"/>${sign(motif, `#${colour}`, x, y, radius * 1.14, 1.4)}`;

/** What it is about, where that has been drawn; else its sign. */
function scene(look: Look, x: number, y: number, radius: number): string {
  const { motifDrawings, RADIUS }: typeof import('../../pictures/products') = require('../../pictures/products');
  const drawing = motifDrawings[look.name];
  if (!drawing) return inCircle(look, x, y, radius);
  const { at, circle }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
  return circle(x, y, radius * 1.4, '#fff', { opacity: 0.7 }) + at(x, y, drawing, { scale: (radius * 1.4) / RADIUS });
}

const drawings: Record<keyof typeof sizes, (look: Look) => string> = {
  icon: ({ motif, colour }) =>
    `<circle cx="48" cy="48" r="46" fill="#${colour}" opacity=".14"/>${sign(motif, `#${colour}`, 48, 48, 54)}`,
  tile: (look) => ground(look.colour, 480, 480) + scene(look, 240, 240, 146),
  card: (look) => `
    ${ground(look.colour, 960, 540)}
    <circle cx="120" cy="470" r="260" fill="#${look.colour}" opacity=".1"/>
    <circle cx="850" cy="60" r="210" fill="#${look.colour}" opacity=".12"/>
    ${scene(look, 480, 270, 158)}`,
  banner: (look) =>
    ground(look.colour, 1080, 540) +
    scene(look, 878, 270, 112) +
    written(look.lines, 72, look.lines.length > 1 ? 255 : 290),
  shelf: (look) =>
    ground(look.colour, 1080, 453) +
    scene(look, 880, 226, 104) +
    written(look.lines, 72, look.lines.length > 1 ? 211 : 246),
  strip: (look) =>
    ground(look.colour, 1080, 322) +
    scene(look, 900, 161, 88) +
    written(look.lines, 56, look.lines.length > 1 ? 146 : 180),
  // Free at its lower edge, where the code lies
  voucher: (look) => ground(look.colour, 1080, 610) + scene(look, 540, 262, 150),
};

const FOLDER_OF_OWN = join(__dirname, '../../src/assets/images');

let byName: Map<string, string> | undefined;

/** The client's own pictures at their largest, by their names alone. */
function ownPictures(): Map<string, string> {
  byName ??= new Map(
    readdirSync(FOLDER_OF_OWN, { recursive: true })
      .map(String)
      .sort()
      .flatMap((file) => {
        const name = /([\w-]+?)(@3x)?\.png$/.exec(file)?.[1];
        return name && !file.includes('@2x') ? [[name, join(FOLDER_OF_OWN, file)] as const] : [];
      }),
  );
  return byName;
}

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

export async function pngOf(svg: string, width: number): Promise<Uint8Array<ArrayBuffer>> {
  // The renderer is heavy, and most tests ask for no picture
  // By require: the runner of the browser flows cannot import a file of ours later
  const { Resvg }: typeof import('@resvg/resvg-js') = require('@resvg/resvg-js');
  const { font }: typeof import('../../pictures/renderer') = require('../../pictures/renderer');
  // Our own letters have no Chinese ones: those are the machine's
  const loadSystemFonts = /\p{Script=Han}/u.test(svg);
  const options = { font: { ...font, loadSystemFonts }, fitTo: { mode: 'width', value: width } } as const;
  return Uint8Array.from(new Resvg(svg, options).render().asPng());
}

function draw(kind: keyof typeof sizes, look: Look, wanted: number): Promise<Uint8Array<ArrayBuffer>> {
  const [width, height] = sizes[kind];
  const { svgFile }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
  return pngOf(svgFile({ width, height }, drawings[kind](look)), wanted || width);
}

/** Pictures that only the asset store has. */
const standIns: Readonly<Record<string, string>> = {
  ic_suggestion: 'ic_protect',
  national_stroke_association: 'icon_intepretation',
  use_guilde_tessaron: 'create_profile_1',
};

/** Drawings of food in the baby report. */
const nutrients: Readonly<Record<string, readonly [Motif, string]>> = {
  Carb: ['bread', 'F6B028'],
  Fat: ['fish', 'FA9939'],
  Protein: ['bottle', '2FA3F5'],
};

const png = { 'Content-Type': 'image/png', 'Cache-Control': 'public, max-age=86400' };

/** The pictures that replies name by address: what users have sent, and drawings made when first asked for. */
export const pictures = routes()
  .get(`${UPLOADS}:file`, async (c) => {
    const found = worldOf(c).uploads.get(c.req.param('file'));
    if (!found) throw notFound();
    return c.body(await found.arrayBuffer(), 200, { 'Content-Type': found.type });
  })
  .get(`${OWN}:folder/:file`, async (c) => {
    const { folder, file } = c.req.param();
    const name = /^(\w+)\/([\w-]+)\.png$/.exec(`${folder}/${file}`);
    const found = name && (await readFile(join(FOLDER_OF_OWN, `${name[1]}/${name[2]}@3x.png`)).catch(() => null));
    if (!found) throw notFound();
    return c.body(Uint8Array.from(found), 200, png);
  })
  .get(`${STEPS}:file`, async (c) => {
    const [, motif = '', ...figures] = /^(\w+)-(\d)-(\d+)-(\d+)-([01])\.png$/.exec(c.req.param('file')) ?? [];
    if (!Object.hasOwn(motifs, motif)) throw notFound();
    const [role = 0, step = 0, steps = 1, isAhead] = figures.map(Number);
    const { sampleStep }: typeof import('../../pictures/families/tracking/atHome') =
      require('../../pictures/families/tracking/atHome');
    const { svgFile }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
    const frame = { width: 375, height: 211 };
    const drawing = sampleStep({ role, step, steps, isAhead: Boolean(isAhead), icon: motifs[motif as Motif] });
    const found = drawn.get(c.req.url) ?? (await pngOf(svgFile(frame, drawing(frame)), 1125));
    drawn.set(c.req.url, found);
    return c.body(found, 200, png);
  })
  .get(`${PICTURES}:kind{product|products}/:file`, async (c) => {
    const { productDrawing, productRow }: typeof import('../../pictures/products') = require('../../pictures/products');
    const { svgFile }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
    const ids = c.req.param('file').replace('.png', '').split('-').map(Number);
    const isRow = c.req.param('kind') === 'products';
    const drawing = isRow ? productRow(ids) : productDrawing(ids[0] ?? 0);
    if (!drawing) throw notFound();
    const frame = { width: 375, height: isRow ? 120 : 211 };
    const width = Math.min(Number(c.req.query('width')) || 750, 1125);
    const found = drawn.get(c.req.url) ?? (await pngOf(svgFile(frame, drawing(frame)), width));
    drawn.set(c.req.url, found);
    return c.body(found, 200, png);
  })
  .get(`${PICTURES}:kind/:file`, async (c) => {
    const kind = c.req.param('kind') as keyof typeof sizes;
    const [, motif = '', colour = ''] = /^(\w+)-([0-9A-F]{6})\.png$/i.exec(c.req.param('file')) ?? [];
    if (!Object.hasOwn(sizes, kind) || !Object.hasOwn(motifs, motif)) throw notFound();
    const lines = (c.req.query('words') ?? '').split('|').filter(Boolean);
    const width = Math.min(Number(c.req.query('width')) || 0, 1080);
    const found =
      drawn.get(c.req.url) ?? (await draw(kind, { name: motif, motif: motifs[motif as Motif], colour, lines }, width));
    drawn.set(c.req.url, found);
    return c.body(found, 200, png);
  })
  .get('/site/assets/gene-policy/:file', async (c) => {
    const chart = policyChart(c.req.param('file').replace(/\.png$/, ''));
    if (!chart) throw notFound();
    return c.body(await pngOf(chart, 1000), 200, png);
  })
  .get('/site/assets/report-scoring/:file', async (c) => {
    const picture = scorePicture(c.req.param('file').replace(/\.png$/, ''));
    if (!picture) throw notFound();
    return c.body(await pngOf(picture, 150), 200, png);
  })
  .get('/site/assets/phenotype-overview/:file', async (c) => {
    const code = c.req
      .param('file')
      .replace(/\.png$/, '')
      .replace('Nutrition_', '');
    const [motif, colour] = nutrients[code] ?? (code.startsWith('Vit') ? ['carrot', 'FA9939'] : ['baby', '2FA3F5']);
    const found =
      drawn.get(c.req.url) ?? (await draw('tile', { name: motif, motif: motifs[motif], colour, lines: [] }, 750));
    drawn.set(c.req.url, found);
    return c.body(found, 200, png);
  })
  .get('/site/assets/famous-examples/:file', async (c) => {
    const { famousPortrait }: typeof import('../../pictures/famousPeople') = require('../../pictures/famousPeople');
    const { svgFile }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
    const drawing = famousPortrait(c.req.param('file').replace(/\.png$/, ''));
    if (!drawing) throw notFound();
    const frame = { width: 75, height: 100 };
    return c.body(await pngOf(svgFile(frame, drawing(frame)), 390), 200, png);
  })
  .get('/site/assets/profile-report-overview/WCID_DontPanic.png', async (c) => {
    const { profileHead }: typeof import('../../pictures/profileHead') = require('../../pictures/profileHead');
    const { svgFile }: typeof import('../../pictures/parts/svg') = require('../../pictures/parts/svg');
    const frame = { width: 267, height: 314 };
    return c.body(await pngOf(svgFile(frame, profileHead(frame)), 801), 200, png);
  })
  // What templates name, wherever the client keeps it
  .get('/site/assets/:folder/:file', async (c) => {
    const name = c.req.param('file').replace(/\.png$/, '');
    const line = Object.hasOwn(lineSigns, name) && lineSigns[name];
    if (line) {
      const drawing = sign(motifs[line], '#242424', 18, 18, 32, 1.8);
      return c.body(
        await pngOf(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36">${drawing}</svg>`, 108),
        200,
        png,
      );
    }
    const found = ownPictures().get(standIns[name] ?? name);
    if (!found) throw notFound();
    return c.body(Uint8Array.from(await readFile(found)), 200, png);
  });
