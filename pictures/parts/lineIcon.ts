import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { at, type Drawing, element, type Frame } from './svg';

const grid = 24;

type Look = {
  readonly colour: string;
  /** Line width on the 24 grid. */
  readonly weight?: number;
  readonly filled?: boolean;
};

/** The inner markup of `icons/<name>.svg`, without its invisible frame. */
function content(name: string): string {
  const file = readFileSync(join(__dirname, '..', 'icons', `${name}.svg`), 'utf8');
  return file
    .replace(/^[\s\S]*?<svg[^>]*>/, '')
    .replace('</svg>', '')
    .replace(/<path stroke="none" d="M0 0h24v24H0z" fill="none" ?\/>/, '')
    .replace(/\s*\n\s*/g, '');
}

/** Markup drawn on the 24 grid in the one line style of all icons. */
export function lined(markup: string, { colour, weight = 1.75, filled = false }: Look): string {
  return element(
    'g',
    filled
      ? { fill: colour }
      : {
          fill: 'none',
          stroke: colour,
          'stroke-width': weight,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
        },
    markup,
  );
}

/** An icon of the folder `icons/`, 24 units wide, its upper left corner on 0, 0. */
export function lineIcon(name: string, look: Look): string {
  return lined(content(name), look);
}

/** Places 24-grid markup in the middle of the frame, as large as fits; `size` sets another edge length. */
export function inFrame(frame: Frame, markup: string, size = Math.min(frame.width, frame.height)): string {
  return at((frame.width - size) / 2, (frame.height - size) / 2, markup, { scale: size / grid });
}

/** A picture that is nothing but an icon of the folder `icons/`, filling its frame or drawn `size` wide. */
export function iconDrawing(name: string, colour: string, size?: number): Drawing {
  return (frame) => inFrame(frame, lineIcon(name, { colour }), size);
}
