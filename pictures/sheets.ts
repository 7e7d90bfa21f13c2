import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { root } from './catalogue';
import type { DrawnPicture } from './families';
import { colour } from './parts/colours';
import { at, box, element, svgFile } from './parts/svg';
import { words } from './parts/words';
import { font, svgFilesOf } from './renderer';

const sheetFolder = join(root, 'build/pictures');
const sheetWidth = 1400;
const sheetHeight = 1300;
const gap = 14;
const captionHeight = 16;
const smallIcon = 60;

/** Grounds other than white on which larger pictures stand, by the beginning of their names. */
const standsOn: readonly (readonly [string, string])[] = [
  ['onboarding/onboarding_default', colour.blue],
  ['cancer_report/negative_gen_bg', colour.leafGreen],
  ['cancer_report/positive_gen_bg', colour.softRed],
  ['cancer_report/TGastro_', '#f5f8f9'],
  ['cancer_report/TMammo_', '#f5f8f9'],
  ['report_profile/schooling', colour.mistBlue],
];

type Cell = { readonly width: number; readonly height: number; readonly markup: string };

function shown(picture: DrawnPicture, scale: number, ground: string, moment = 0): Cell {
  const { width, height } = picture.frame;
  const files = svgFilesOf(picture.drawing, picture.frame);
  const svg = (files[Math.floor(moment * (files.length - 1))] ?? '').replace(
    /^<svg[^>]*>/,
    `<svg width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">`,
  );
  return {
    width: width * scale + 8,
    height: height * scale + 8,
    markup: box(0, 0, width * scale + 8, height * scale + 8, ground) + at(4, 4, svg),
  };
}

/** A picture at its real size and larger; icons on the three grounds on which they may stand. */
function cell(picture: DrawnPicture): Cell {
  const { width, height } = picture.frame;
  const ground = standsOn.find(([name]) => picture.file.startsWith(name))?.[1] ?? colour.white;
  const isIcon = Math.max(width, height) <= smallIcon;
  const views = isIcon
    ? [
        ...[colour.white, colour.mistBlue, colour.blue].map((ground) => shown(picture, 1, ground)),
        shown(picture, 3, colour.white),
        shown(picture, 3, colour.blue),
      ]
    : [shown(picture, 1, ground), ...(width <= 280 ? [shown(picture, 2, ground)] : [])];
  if (typeof picture.drawing !== 'function') {
    views.push(...[0.2, 0.4, 0.6, 0.8, 1].map((moment) => shown(picture, 1, colour.white, moment)));
  }
  let x = 0;
  const row = views.map((view) => {
    const markup = at(x, captionHeight, view.markup);
    x += view.width + 4;
    return markup;
  });
  const caption = words(picture.file, 0, 11, { size: 9, colour: colour.grey, weight: 500 });
  return {
    width: Math.max(x, picture.file.length * 5.2),
    height: captionHeight + Math.max(...views.map((view) => view.height)),
    markup: caption + row.join(''),
  };
}

/** As many sheets as the pictures need. */
function pages(pictures: readonly DrawnPicture[]): string[] {
  const sheets: string[] = [];
  let [x, y, rowHeight, markup] = [gap, gap, 0, ''];
  const finish = () => {
    const frame = { width: sheetWidth, height: Math.ceil(y + rowHeight + gap) };
    sheets.push(svgFile(frame, element('rect', { width: '100%', height: '100%', fill: '#eeeeee' }) + markup));
    [x, y, rowHeight, markup] = [gap, gap, 0, ''];
  };
  for (const { width, height, markup: content } of pictures.map(cell)) {
    if (x > gap && x + width > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0];
    if (y > gap && y + height > sheetHeight) finish();
    markup += at(x, y, content);
    x += width + gap;
    rowHeight = Math.max(rowHeight, height);
  }
  finish();
  return sheets;
}

/** Writes contact sheets of the pictures and returns where they lie. */
export function writeSheets(pictures: readonly DrawnPicture[]): string[] {
  mkdirSync(sheetFolder, { recursive: true });
  const folders = [...new Set(pictures.map(({ folder }) => folder))];
  const name = folders.length > 4 ? 'all' : folders.join('-');
  return pages(pictures).map((svg, index) => {
    const path = join(sheetFolder, `${name}-${index + 1}.png`);
    writeFileSync(path, new Resvg(svg, { font }).render().asPng());
    return path;
  });
}
