import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { policyChart } from '../../pictures/policies/charts';
import { notFound, routes, worldOf } from '../http';
import { OWN, PICTURES, UPLOADS } from '../pictures';
import { type Motif, motifs } from '../samples/motifs';

interface Look {
  motif: string;
  colour: string;
  lines: string[];
}

const sizes = { icon: [96, 96], card: [960, 540], banner: [1080, 540], strip: [1080, 322] } as const;

const sign = (motif: string, stroke: string, x: number, y: number, size: number, weight = 1.6) =>
  `<path d="${motif}" fill="none" stroke="${stroke}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})"/>`;

const inMarkup = (text: string) => text.replace(/[&<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Each line lower than the one before, the first one larger. */
const written = (lines: string[], x: number, y: number) =>
  lines
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * 74}" fill="#fff" font-family="Be Vietnam Pro" font-weight="${index ? 500 : 700}" font-size="${index ? 40 : 62}">${inMarkup(line)}</text>`,
    )
    .join('');

const drawings: Record<keyof typeof sizes, (look: Look) => string> = {
  icon: ({ motif, colour }) =>
    `<circle cx="48" cy="48" r="46" fill="#${colour}" opacity=".14"/>${sign(motif, `#${colour}`, 48, 48, 54)}`,
  card: ({ motif, colour }) => `
    <rect width="960" height="540" fill="#fff"/><rect width="960" height="540" fill="#${colour}" opacity=".13"/>
    <circle cx="120" cy="470" r="260" fill="#${colour}" opacity=".1"/>
    <circle cx="850" cy="60" r="210" fill="#${colour}" opacity=".12"/>
    <circle cx="480" cy="270" r="158" fill="#fff"/>${sign(motif, `#${colour}`, 480, 270, 180, 1.4)}`,
  banner: ({ motif, colour, lines }) => `
    <rect width="1080" height="540" fill="#${colour}"/>
    <circle cx="900" cy="270" r="330" fill="#fff" opacity=".14"/><circle cx="900" cy="270" r="220" fill="#fff" opacity=".16"/>
    ${sign(motif, '#fff', 880, 270, 290, 1.3)}
    ${written(lines, 72, lines.length > 1 ? 250 : 290)}`,
  strip: ({ motif, colour, lines }) => `
    <rect width="1080" height="322" fill="#${colour}"/>
    <circle cx="900" cy="161" r="230" fill="#fff" opacity=".14"/><circle cx="900" cy="161" r="140" fill="#fff" opacity=".16"/>
    ${sign(motif, '#fff', 900, 161, 180, 1.4)}
    ${written(lines, 56, lines.length > 1 ? 150 : 182)}`,
};

const FOLDER_OF_OWN = join(__dirname, '../../src/assets/images');

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

async function pngOf(svg: string, width: number): Promise<Uint8Array<ArrayBuffer>> {
  // The renderer is heavy, and most tests ask for no picture
  // By require: the runner of the browser flows cannot import a file of ours later
  const { Resvg }: typeof import('@resvg/resvg-js') = require('@resvg/resvg-js');
  const { font }: typeof import('../../pictures/renderer') = require('../../pictures/renderer');
  return Uint8Array.from(new Resvg(svg, { font, fitTo: { mode: 'width', value: width } }).render().asPng());
}

function draw(kind: keyof typeof sizes, look: Look, wanted: number): Promise<Uint8Array<ArrayBuffer>> {
  const [width, height] = sizes[kind];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawings[kind](look)}</svg>`;
  return pngOf(svg, wanted || width);
}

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
  .get(`${PICTURES}:kind/:file`, async (c) => {
    const kind = c.req.param('kind') as keyof typeof sizes;
    const [, motif = '', colour = ''] = /^(\w+)-([0-9A-F]{6})\.png$/i.exec(c.req.param('file')) ?? [];
    if (!Object.hasOwn(sizes, kind) || !Object.hasOwn(motifs, motif)) throw notFound();
    const lines = (c.req.query('words') ?? '').split('|').filter(Boolean);
    const width = Math.min(Number(c.req.query('width')) || 0, 1080);
    const found = drawn.get(c.req.url) ?? (await draw(kind, { motif: motifs[motif as Motif], colour, lines }, width));
    drawn.set(c.req.url, found);
    return c.body(found, 200, png);
  })
  .get('/site/assets/gene-policy/:file', async (c) => {
    const chart = policyChart(c.req.param('file').replace(/\.png$/, ''));
    if (!chart) throw notFound();
    return c.body(await pngOf(chart, 1000), 200, png);
  });
