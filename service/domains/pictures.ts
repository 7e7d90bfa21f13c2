import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Sized } from '../drawings';
import { type Call, notFound, routes, worldOf } from '../http';
import { OWN, PICTURES, STEPS, UPLOADS } from '../pictures';
import { lineSigns, type Motif } from '../samples/motifs';

type Drawings = typeof import('../drawings');

/**
 * All that draws, when a picture is first asked for: it is heavy, and most tests need none. By require, since the runner
 * of the browser flows can't import a file of ours later.
 */
export const drawings = (): Drawings => require('../drawings');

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

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

/** What is drawn for an address is kept. */
function drawing(c: Call, draw: (by: Drawings) => Sized | undefined) {
  let found = drawn.get(c.req.url);
  if (!found) {
    const picture = draw(drawings());
    if (!picture) throw notFound();
    found = drawings().pngOf(picture);
    drawn.set(c.req.url, found);
  }
  return c.body(found, 200, png);
}

const nameIn = (c: Call) => (c.req.param('file') ?? '').replace(/\.png$/, '');
const widthIn = (c: Call, most: number) => Math.min(Number(c.req.query('width')) || 0, most);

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
  .get(`${STEPS}:file`, (c) => {
    const [motif = '', ...figures] = nameIn(c).split('-');
    return drawing(c, (by) => by.stepPicture(motif, figures.map(Number)));
  })
  .get(`${PICTURES}product/:file`, (c) =>
    drawing(c, (by) => by.productPicture(Number(nameIn(c)), widthIn(c, 1125) || 750)),
  )
  .get(`${PICTURES}products/:file`, (c) =>
    drawing(c, (by) => by.productsPicture(nameIn(c).split('-').map(Number), widthIn(c, 1125) || 750)),
  )
  .get(`${PICTURES}:kind/:file`, (c) => {
    const [, motif = '', colour = ''] = /^(\w+)-([0-9A-F]{6})$/i.exec(nameIn(c)) ?? [];
    const lines = (c.req.query('words') ?? '').split('|').filter(Boolean);
    return drawing(c, (by) => by.motifPicture(c.req.param('kind'), motif, colour, lines, widthIn(c, 1080)));
  })
  .get('/site/assets/gene-policy/:file', (c) => drawing(c, (by) => by.policyPicture(nameIn(c))))
  .get('/site/assets/report-scoring/:file', (c) => drawing(c, (by) => by.resultPicture(nameIn(c))))
  .get('/site/assets/phenotype-overview/:file', (c) => {
    const code = nameIn(c).replace('Nutrition_', '');
    const [motif, colour] = nutrients[code] ?? (code.startsWith('Vit') ? ['carrot', 'FA9939'] : ['baby', '2FA3F5']);
    return drawing(c, (by) => by.motifPicture('tile', motif, colour, [], 750));
  })
  .get('/site/assets/famous-examples/:file', (c) => drawing(c, (by) => by.famousPicture(nameIn(c))))
  .get('/site/assets/profile-report-overview/WCID_DontPanic.png', (c) => drawing(c, (by) => by.profilePicture()))
  // What templates name, wherever the client keeps it
  .get('/site/assets/:folder/:file', async (c) => {
    const name = nameIn(c);
    if (Object.hasOwn(lineSigns, name)) return drawing(c, (by) => by.linePicture(name));
    const found = ownPictures().get(standIns[name] ?? name);
    if (!found) throw notFound();
    return c.body(Uint8Array.from(await readFile(found)), 200, png);
  });
