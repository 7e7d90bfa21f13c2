/**
 * Draws the packaged pictures into src/assets/images.
 *
 *   npm run pictures                     everything that changed
 *   npm run pictures cart common/ic_     only the files whose path starts so
 *   npm run pictures -- --sheets cart    the same, and contact sheets to look at in build/pictures
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { appPictures } from './appPictures';
import { densities, pathOf, root } from './catalogue';
import { type DrawnPicture, drawnPictures } from './families';
import { imagesTable, imagesTablePath } from './imagesTable';
import type { Drawing, Frame, Motion } from './parts/svg';
import { encoded, svgFilesOf } from './renderer';
import { writeSheets } from './sheets';

/** Counts up when the encoders write other files from the same drawing. */
const encoding = 2;

function say(line: string): void {
  process.stdout.write(`${line}\n`);
}

type Target = { readonly path: string; readonly density: number };

/** Writes the files whose drawing changed since; each file carries the mark of its drawing. */
function render(drawing: Drawing | Motion, frame: Frame, targets: readonly Target[]): number {
  const svgFiles = svgFilesOf(drawing, frame);
  const note = `drawing ${createHash('sha1').update(svgFiles.join('')).digest('hex').slice(0, 16)} ${encoding}`;
  const changed = targets.filter(({ path }) => !existsSync(path) || !readFileSync(path).includes(note));
  for (const { path, density } of changed) {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, encoded(drawing, svgFiles, density, note));
  }
  return changed.length;
}

function renderPicture({ file, frame, drawing }: DrawnPicture): number {
  return render(
    drawing,
    frame,
    densities.map((density) => ({ path: pathOf(file, density), density })),
  );
}

/** The pictures that the phone's system and the browser show for the client. */
function renderAppPictures(): number {
  return appPictures.reduce(
    (sum, { file, frame, drawing }) =>
      sum + render(drawing, frame, [{ path: join(root, 'src/assets/app', file), density: 1 }]),
    0,
  );
}

async function main(): Promise<void> {
  const options = process.argv.slice(2);
  const names = options.filter((option) => !option.startsWith('--'));
  const pictures = await drawnPictures(names);
  const written = pictures.reduce((sum, picture) => sum + renderPicture(picture), 0) + renderAppPictures();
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
