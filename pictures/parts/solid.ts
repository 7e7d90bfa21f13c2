import { at, clipped, cutOut, shape } from './svg';

type Look = {
  /** What lies on the surface, under light and shade. */
  readonly on?: string;
  /** How far light and shade reach in from the edge. */
  readonly depth?: number;
  readonly shade?: number;
  readonly light?: number;
};

/** A body under the light of all pictures: from the upper left, so that its right and lower edge lie in soft shade. */
export function solid(
  path: string,
  fill: string,
  { on = '', depth = 4, shade = 0.12, light = 0.28 }: Look = {},
): string {
  const edge = (ink: string, opacity: number, across: number) =>
    opacity ? cutOut(shape(path, ink, { opacity }), at(across, across, shape(path, '#000'))) : '';
  return shape(path, fill) + clipped(path, on + edge('#22305f', shade, -depth) + edge('#ffffff', light, depth * 0.5));
}
