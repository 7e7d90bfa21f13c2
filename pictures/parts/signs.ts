import { colour } from './colours';
import { at, circle, shape, stroke } from './svg';

/** The signs that stand on discs, 24 units wide, their middle on 0, 0. */
const signs = {
  tick: (fill: string) => stroke('M-5.6.4L-1.6 4.4L6-4', fill, 2.6),
  cross: (fill: string) => stroke('M-4.6-4.6L4.6 4.6M4.6-4.6L-4.6 4.6', fill, 2.6),
  plus: (fill: string) => stroke('M-5.6 0H5.6M0-5.6V5.6', fill, 2.6),
  bar: (fill: string) => stroke('M-5 0H5', fill, 2.8),
  warning: (fill: string) => stroke('M0-5.6V1', fill, 2.8) + circle(0, 5.2, 1.7, fill),
  clock: (fill: string) => stroke('M0-5.6V.6L4 3.2', fill, 2.4),
  triangle: (fill: string) =>
    stroke('M0-6.4L6.8 5.4H-6.8Z', fill, 2) + stroke('M0-2.2V1', fill, 1.8) + circle(0, 3.3, 1, fill),
  question: (fill: string) =>
    stroke('M-3.2-2.8C-3.2-7.2 3.4-7.2 3.4-2.8C3.4-.2 0-.2 0 2', fill, 2.4) + circle(0, 5.8, 1.5, fill),
} as const;

export type Sign = keyof typeof signs;

/** A sign by itself, drawn for a disc of that radius. */
export function sign(name: Sign, radius: number, fill: string): string {
  return at(0, 0, signs[name](fill), { scale: radius / 12 });
}

/** A disc with a white sign, its middle on 0, 0. */
export function disc(name: Sign, radius: number, fill: string): string {
  return circle(0, 0, radius, fill) + sign(name, radius, colour.white);
}

/** The large sign that something went well or badly: a disc in a light ring. */
export function resultSign(result: 'done' | 'failed', radius: number): string {
  const [fill, light] = result === 'done' ? [colour.green, '#d5f2e0'] : [colour.softRed, colour.paleRed];
  return circle(0, 0, radius, light) + disc(result === 'done' ? 'tick' : 'cross', radius * 0.78, fill);
}

/** A shield 100 high, its middle on 0, 0, light on its left half. */
export function shield(fill: string, light: string): string {
  const outline = 'M0-50C14-40 28-36 42-36V-4C42 24 24 42 0 50C-24 42-42 24-42-4V-36C-28-36-14-40 0-50Z';
  return shape(outline, fill) + shape('M0-50V50C-24 42-42 24-42-4V-36C-28-36-14-40 0-50Z', light);
}

export function heart(size: number, fill: string): string {
  const outline = 'M0 9.5C-4 6.2-10 2-10-3.4C-10-9.6-2.6-11 0-5.6C2.6-11 10-9.6 10-3.4C10 2 4 6.2 0 9.5Z';
  return at(0, 0, shape(outline, fill), { scale: size / 20 });
}

export function star(size: number, fill: string): string {
  const points = Array.from({ length: 10 }, (_, index) => {
    const [angle, radius] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? 4.4 : 9];
    return `${(Math.cos(angle) * radius).toFixed(2)} ${(Math.sin(angle) * radius).toFixed(2)}`;
  });
  const style = { stroke: fill, 'stroke-width': 2, 'stroke-linejoin': 'round' };
  return at(0, 0, shape(`M${points.join('L')}Z`, fill, style), { scale: size / 20 });
}
