import { box, circle, shape, stroke } from './svg';

/** A small standing person in one colour, 11 wide and 21 high, the soles on 0, 0; all stand in one pose. */
export function pictogram(who: 'man' | 'woman' | 'anyone', fill: string): string {
  const arms = stroke('M-4.8-7.7V-11.9A2.2 2.2 0 0 1-2.6-13.6H2.6A2.2 2.2 0 0 1 4.8-11.9V-7.7', fill, 2);
  const bodies = {
    man: box(-3.1, -14.4, 6.2, 8.4, fill, 1.4) + arms + stroke('M-1.55-7.3V-1.35M1.55-7.3V-1.35', fill, 2.7),
    woman:
      shape('M-1.6-13.7H1.6L3.6-5.9H-3.6Z', fill, { stroke: fill, 'stroke-width': 1.4, 'stroke-linejoin': 'round' }) +
      stroke('M-5.4-8.7L-2.4-13.3H2.4L5.4-8.7', fill, 2) +
      stroke('M-1.5-6.3V-1.15M1.5-6.3V-1.15', fill, 2.3),
    anyone: shape('M-3.3-14.4H3.3L2.7-2.4A2.4 2.4 0 0 1 .3 0H-.3A2.4 2.4 0 0 1-2.7-2.4Z', fill) + arms,
  };
  return circle(0, -18.3, 2.9, fill) + bodies[who];
}
