import { colour } from './colours';
import { sign } from './signs';
import { at, box, type Drawing } from './svg';
import { speechBubble } from './things';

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

/** The tile that leads to frequent questions. */
export const questionTile = tile(at(0, -2, speechBubble(25, 20, colour.blue) + sign('question', 10, colour.white)));
