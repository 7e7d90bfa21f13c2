import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Frame } from './parts/svg';

/** One packaged picture, as `catalogue.tsv` lists it. */
export type Picture = {
  /** Folder and file name below `src/assets/images`. */
  readonly file: string;
  readonly folder: string;
  readonly name: string;
  /** The keys under which the client knows it. */
  readonly keys: readonly string[];
  readonly frame: Frame;
  /** The client recolours it: one flat colour on transparency. */
  readonly tinted: boolean;
  readonly opaque: boolean;
};

export const root = join(__dirname, '..');
const imagesFolder = join(root, 'src/assets/images');
export const densities = [1, 2, 3] as const;

export const pictures: readonly Picture[] = readFileSync(join(__dirname, 'catalogue.tsv'), 'utf8')
  .trimEnd()
  .split('\n')
  .slice(1)
  .map((line) => {
    const [file = '', keys = '', width, height, tint, ground] = line.split('\t');
    const [folder = '', name = ''] = file.split('/');
    return {
      file,
      folder,
      name,
      keys: keys.split(','),
      frame: { width: Number(width), height: Number(height) },
      tinted: tint === 'yes',
      opaque: ground === 'opaque',
    };
  });

/** Where the picture's file for a screen density lies: x.png, x@2x.png, x@3x.png. */
export function pathOf(file: string, density: number): string {
  return join(imagesFolder, density === 1 ? file : file.replace(/(\.\w+)$/, `@${density}x$1`));
}
