import type { Picture } from './catalogue';
import { colour } from './parts/colours';
import { markIn, plainMark } from './parts/mark';
import { box, circle, type Drawing, type Motion } from './parts/svg';

/** What a listed picture shows until its drawing is there. */
export function standIn({ name, tinted, opaque }: Picture): Drawing | Motion {
  const still: Drawing = (frame) => {
    const { width, height } = frame;
    if (tinted) return circle(width / 2, height / 2, Math.min(width, height) * 0.36, colour.ink);
    const corner = opaque ? 0 : Math.min(width, height) * 0.18;
    return box(0, 0, width, height, colour.paleBlue, corner) + markIn(frame, plainMark(colour.white), 0.6);
  };
  return name.endsWith('.gif') ? { seconds: 1, frames: 1, endless: false, draw: (_, frame) => still(frame) } : still;
}
