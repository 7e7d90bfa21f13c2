/**
 * Draws the packaged pictures into src/assets/images.
 *
 *   npm run pictures                     everything that changed
 *   npm run pictures cart common/ic_     only the files whose path starts so
 *   npm run pictures -- --sheets cart    the same, and contact sheets to look at in build/pictures
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { densities, pathOf } from './catalogue';
import { type DrawnPicture, drawnPictures } from './families';
import { imagesTable, imagesTablePath } from './imagesTable';
import { encoded, svgFilesOf } from './renderer';
import { writeSheets } from './sheets';

/** Counts up when the encoders write other files from the same drawing. */
const encoding = 1;

function say(line: string): void {
  process.stdout.write(`${line}\n`);
}

/** Writes the files of a picture whose drawing changed since; each file carries the mark of its drawing. */
function render({ file, frame, drawing }: DrawnPicture): number {
  const svgFiles = svgFilesOf(drawing, frame);
  const note = `drawing ${createHash('sha1').update(svgFiles.join('')).digest('hex').slice(0, 16)} ${encoding}`;
  let written = 0;
  for (const density of densities) {
    const path = pathOf(file, density);
    if (existsSync(path) && readFileSync(path).includes(note)) continue;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, encoded(drawing, svgFiles, density, note));
    written++;
  }
  return written;
}

async function main(): Promise<void> {
  const options = process.argv.slice(2);
  const pictures = await drawnPictures(options.filter((option) => !option.startsWith('--')));
  const written = pictures.reduce((sum, picture) => sum + render(picture), 0);
  if (!existsSync(imagesTablePath) || readFileSync(imagesTablePath, 'utf8') !== imagesTable()) {
    mkdirSync(dirname(imagesTablePath), { recursive: true });
    writeFileSync(imagesTablePath, imagesTable());
  }
  const missing = pictures.filter(({ isStandIn }) => isStandIn).length;
  say(`${pictures.length} pictures, ${written} files written, ${missing} still without a drawing`);
  if (options.includes('--sheets')) for (const sheet of writeSheets(pictures)) say(sheet);
}

main().catch((error: unknown) => {
  process.stderr.write(`${error instanceof Error ? error.stack : error}\n`);
  process.exitCode = 1;
});
