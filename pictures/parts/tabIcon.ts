import { colour } from './colours';
import { inFrame, lined } from './lineIcon';
import { cutOut, type Drawing, shape } from './svg';

/** The paths of a tab on the 24 grid. */
export type TabShape = {
  /** Closed outlines, filled while the tab is active. */
  readonly body: string;
  /** Lines within the body, cut out of it while it is filled. */
  readonly inside?: string;
  /** Lines beside the body, which stay lines. */
  readonly beside?: string;
  /** A closed outline that stands before the body, with a gap round it while both are filled. */
  readonly front?: string;
};

const weight = 1.75;
const path = (d: string) => (d ? `<path d="${d}"/>` : '');

/** One shape twice: a grey outline for a tab at rest, filled light blue for the active one. */
export function tabIcon({ body, inside = '', beside = '', front = '' }: TabShape, active: boolean): Drawing {
  if (!active) {
    const lines = path(body + inside + beside + front);
    return (frame) => inFrame(frame, lined(lines, { colour: colour.grey, weight }));
  }
  const filled = (d: string) => shape(d, colour.blue) + lined(path(d), { colour: colour.blue, weight });
  const gap = front && shape(front, '#000') + lined(path(front), { colour: '#000', weight: weight * 3 });
  const holes = lined(path(inside), { colour: '#000', weight }) + gap;
  const lines = lined(path(beside), { colour: colour.blue, weight: weight + 0.25 });
  const markup = cutOut(filled(body), holes) + (front && filled(front)) + lines;
  return (frame) => inFrame(frame, markup);
}
