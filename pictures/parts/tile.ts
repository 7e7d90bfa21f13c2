import { colour } from './colours';
import { at, box, type Drawing } from './svg';

/** A small picture for quick links: its subject, 40 units wide round 0, 0, on a soft pale ground. */
export function tile(subject: string, ground: string = colour.mistBlue): Drawing {
  return ({ width, height }) => {
    const size = Math.min(width, height);
    return (
      box((width - size) / 2, (height - size) / 2, size, size, ground, size * 0.28) +
      at(width / 2, height / 2, subject, { scale: size / 40 })
    );
  };
}
