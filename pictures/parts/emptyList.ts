import { groundShadow } from './papers';
import { at, circle, type Drawing, stroke } from './svg';
import { backdrop, cloud } from './things';

/** The pale blues and greys of all pictures for empty lists. */
export const pale = {
  ground: '#edf3fd',
  paper: '#ffffff',
  line: '#d8e2f3',
  edge: '#c3d1ea',
  strong: '#a5b8dc',
  deep: '#8097c4',
} as const;

/**
 * A picture for an empty list. `subject` stands on 0, 0 and may be 110 high in a frame of 200 by 160, more in a higher
 * one; the ground, its shadow and the air round it are the same for all.
 */
export function emptyList(subject: string, shadow = 46): Drawing {
  return ({ width, height }) => {
    const scale = Math.min(width / 200, height / 160);
    const more = (height / scale - 160) * 0.7;
    const air =
      backdrop(0, -66 - more / 2, 176, 126 + more, pale.ground) +
      at(-60, -86 - more * 0.5, cloud(pale.paper), { scale: 0.42 }) +
      at(64, -86 - more * 0.25, cloud(pale.paper), { scale: 0.42 }) +
      circle(-78, -44, 3, pale.edge) +
      circle(60, -118 - more, 2.4, pale.edge) +
      stroke(`M80-40v8M76-36h8M-52 ${-128 - more}v6M-55 ${-125 - more}h6`, pale.edge, 1.8);
    const base = height / 2 + (64 + more / 2) * scale;
    return at(width / 2, base, air + groundShadow(shadow, 0.1) + subject, { scale });
  };
}
