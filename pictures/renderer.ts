import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { gif } from './encode/gif';
import type { Pixels } from './encode/palette';
import { png } from './encode/png';
import { box, type Drawing, type Frame, type Motion, svgFile } from './parts/svg';

const fontFolder = join(__dirname, 'fonts');
export const font = {
  // Only our own files, so that words look the same on each machine.
  loadSystemFonts: false,
  fontFiles: readdirSync(fontFolder)
    .filter((file) => file.endsWith('.ttf'))
    .map((file) => join(fontFolder, file)),
  defaultFontFamily: 'Be Vietnam Pro',
};

type Raster = { readonly pixels: Pixels; readonly width: number; readonly height: number };

export function rasterOf(svg: string, density: number): Raster {
  const image = new Resvg(svg, { font, fitTo: { mode: 'zoom', value: density } }).render();
  const bytes = Uint8Array.from(image.pixels);
  return { pixels: new Uint32Array(bytes.buffer), width: image.width, height: image.height };
}

/** The SVG files of a picture: one, or one for each moment of a motion. */
export function svgFilesOf(drawing: Drawing | Motion, frame: Frame): string[] {
  if (typeof drawing === 'function') return [svgFile(frame, drawing(frame))];
  const { frames, ground, draw, endless } = drawing;
  // An endless motion ends one step before its start, the other one on its last moment.
  const last = endless ? frames : Math.max(frames - 1, 1);
  const behind = ground ? box(0, 0, frame.width, frame.height, ground) : '';
  return Array.from({ length: frames }, (_, step) => svgFile(frame, behind + draw(step / last, frame)));
}

/** The finished file, with `note` inside as a comment. */
export function encoded(drawing: Drawing | Motion, svgFiles: readonly string[], density: number, note: string): Buffer {
  const rasters = svgFiles.map((svg) => rasterOf(svg, density));
  const [first = { pixels: new Uint32Array(), width: 0, height: 0 }] = rasters;
  if (typeof drawing === 'function') return png(first.pixels, first.width, first.height, note);
  const { seconds, endless } = drawing;
  return gif({ ...first, frames: rasters.map(({ pixels }) => pixels), seconds, endless }, note);
}
