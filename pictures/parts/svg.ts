import { createHash } from 'node:crypto';

/** The size of a picture in layout units; a drawing fills it from 0, 0. */
export type Frame = { readonly width: number; readonly height: number };

/** A still picture: SVG markup in the units of its frame. */
export type Drawing = (frame: Frame) => string;

/** A moving picture; `draw` gets how far the motion has come, from 0 to 1. */
export type Motion = {
  readonly seconds: number;
  readonly frames: number;
  readonly endless: boolean;
  /** For an opaque picture: the colour behind it. */
  readonly ground?: string;
  readonly draw: (progress: number, frame: Frame) => string;
};

/** The drawings of one folder, by file name. */
export type Family = Readonly<Record<string, Drawing | Motion>>;

export type Point = readonly [number, number];

const definitions = new Map<string, string>();

/** Keeps a gradient, filter or clip path and returns its name, the same for equal content. */
function define(content: (name: string) => string): string {
  const name = `d${createHash('sha1').update(content('')).digest('hex').slice(0, 12)}`;
  definitions.set(name, content(name));
  return name;
}

/** The definitions that the markup uses, with those that they use themselves. */
function usedDefinitions(markup: string): string {
  const found = new Map<string, string>();
  const search = (text: string) => {
    for (const [, name = ''] of text.matchAll(/url\(#(\w+)\)/g)) {
      const definition = definitions.get(name);
      if (definition === undefined || found.has(name)) continue;
      found.set(name, definition);
      search(definition);
    }
  };
  search(markup);
  return [...found.values()].join('');
}

export function round(value: number): number {
  return Math.round(value * 100) / 100;
}

type Style = Readonly<Record<string, string | number | undefined>>;

function attributes(style: Style): string {
  return Object.entries(style)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : value}"`)
    .join('');
}

export function element(name: string, style: Style, inside = ''): string {
  return `<${name}${attributes(style)}${inside ? `>${inside}</${name}>` : '/>'}`;
}

export function circle(x: number, y: number, radius: number, fill: string, style: Style = {}): string {
  return element('circle', { cx: x, cy: y, r: radius, fill, ...style });
}

export function ellipse(x: number, y: number, across: number, up: number, fill: string, style: Style = {}): string {
  return element('ellipse', { cx: x, cy: y, rx: across, ry: up, fill, ...style });
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  corner = 0,
  style: Style = {},
): string {
  return element('rect', { x, y, width, height, rx: corner || undefined, fill, ...style });
}

export function shape(path: string, fill: string, style: Style = {}): string {
  return element('path', { d: path, fill, ...style });
}

/** A line with round ends and corners. */
export function stroke(path: string, colour: string, width: number, style: Style = {}): string {
  return element('path', {
    d: path,
    fill: 'none',
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...style,
  });
}

type Placing = {
  readonly scale?: number;
  /** Degrees, clockwise. */
  readonly turn?: number;
  readonly mirrored?: boolean;
  readonly opacity?: number;
};

/** Moves markup so that its origin lies on x, y. */
export function at(x: number, y: number, markup: string, placing: Placing = {}): string {
  const { scale = 1, turn = 0, mirrored = false, opacity } = placing;
  const steps = [`translate(${round(x)} ${round(y)})`];
  if (turn) steps.push(`rotate(${round(turn)})`);
  if (scale !== 1 || mirrored) {
    const size = Math.round(scale * 10000) / 10000;
    steps.push(`scale(${mirrored ? -size : size} ${size})`);
  }
  return element('g', { transform: steps.join(' '), opacity }, markup);
}

export function faded(opacity: number, markup: string): string {
  return element('g', { opacity }, markup);
}

/** A fill that runs through the colours, by default from top to bottom. */
export function gradient(colours: readonly string[], from: Point = [0, 0], to: Point = [0, 1]): string {
  const stops = colours.map((colour, index) => stopAt(colour, index / (colours.length - 1))).join('');
  const name = define((id) => element('linearGradient', { id, x1: from[0], y1: from[1], x2: to[0], y2: to[1] }, stops));
  return `url(#${name})`;
}

/** A fill that runs from the middle outwards. */
export function glow(colours: readonly string[], middle: Point = [0.5, 0.5], radius = 0.5): string {
  const stops = colours.map((colour, index) => stopAt(colour, index / (colours.length - 1))).join('');
  const name = define((id) => element('radialGradient', { id, cx: middle[0], cy: middle[1], r: radius }, stops));
  return `url(#${name})`;
}

/** A colour may carry its strength after a slash: '#5086f2/0.4'. */
function stopAt(colour: string, offset: number): string {
  const [plain, opacity] = colour.split('/');
  return element('stop', { offset, 'stop-color': plain, 'stop-opacity': opacity });
}

export function clipped(path: string, markup: string): string {
  const name = define((id) => element('clipPath', { id }, element('path', { d: path })));
  return element('g', { 'clip-path': `url(#${name})` }, markup);
}

/** Takes the holes, drawn in black, out of the markup. */
export function cutOut(markup: string, holes: string): string {
  const place = { x: -500, y: -500, width: 2000, height: 2000 };
  const name = define((id) =>
    element('mask', { id, maskUnits: 'userSpaceOnUse', ...place }, element('rect', { ...place, fill: '#fff' }) + holes),
  );
  return element('g', { mask: `url(#${name})` }, markup);
}

export function blurred(radius: number, markup: string): string {
  const name = define((id) =>
    element(
      'filter',
      { id, x: '-50%', y: '-50%', width: '200%', height: '200%' },
      element('feGaussianBlur', { stdDeviation: radius }),
    ),
  );
  return element('g', { filter: `url(#${name})` }, markup);
}

/** The path of a rectangle with round corners, for `clipped` and `shape`. */
export function boxPath(x: number, y: number, width: number, height: number, corner = 0): string {
  const r = Math.min(corner, width / 2, height / 2);
  const [right, bottom] = [round(x + width), round(y + height)];
  return r === 0
    ? `M${x} ${y}H${right}V${bottom}H${x}Z`
    : `M${round(x + r)} ${y}H${round(right - r)}A${r} ${r} 0 0 1 ${right} ${round(y + r)}V${round(bottom - r)}A${r} ${r} 0 0 1 ${round(right - r)} ${bottom}H${round(x + r)}A${r} ${r} 0 0 1 ${x} ${round(bottom - r)}V${round(y + r)}A${r} ${r} 0 0 1 ${round(x + r)} ${y}Z`;
}

export function circlePath(x: number, y: number, radius: number): string {
  return `M${round(x - radius)} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;
}

/** A smooth line through the points. */
export function curve(points: readonly Point[], closed = false): string {
  const count = points.length;
  const point = (index: number): Point =>
    (closed ? points[(index + count) % count] : points[Math.min(Math.max(index, 0), count - 1)]) ?? [0, 0];
  const [startX, startY] = point(0);
  let path = `M${round(startX)} ${round(startY)}`;
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [before, from, to, after] = [point(index - 1), point(index), point(index + 1), point(index + 2)];
    const first = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6] as const;
    const second = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6] as const;
    path += `C${[...first, ...second, ...to].map(round).join(' ')}`;
  }
  return closed ? `${path}Z` : path;
}

/** The whole file: markup with the definitions that it uses. */
export function svgFile(frame: Frame, markup: string): string {
  const { width, height } = frame;
  const defs = usedDefinitions(markup);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${defs ? `<defs>${defs}</defs>` : ''}${markup}</svg>`;
}
