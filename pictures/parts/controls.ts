import { arrow, arrowHead, type Direction } from './arrows';
import { colour } from './colours';
import { sign } from './signs';
import { at, box, type Drawing, stroke } from './svg';

/*
 * The small signs of buttons and rows. They all have one line weight, so that a cross, a plus sign and an arrow head
 * beside each other look like one set.
 */

const weight = 1.8;

export function headDrawing(direction: Direction, fill: string, thick = weight): Drawing {
  return (frame) => arrowHead(frame, direction, fill, thick);
}

/** An arrow with a stem, as long as the frame. */
export function arrowDrawing(direction: Direction, fill: string, length?: number): Drawing {
  return ({ width, height }) => {
    const long = length ?? Math.max(width, height) - 1;
    const head = Math.min(long * 0.3, (Math.min(width, height) - weight) / 2);
    return at(width / 2, height / 2, arrow(long, direction, fill, weight, head));
  };
}

export function crossDrawing(fill: string, size: number, thick = weight): Drawing {
  const half = size / 2 - thick / 2;
  return ({ width, height }) =>
    at(
      width / 2,
      height / 2,
      stroke(`M${-half} ${-half}L${half} ${half}M${half} ${-half}L${-half} ${half}`, fill, thick),
    );
}

export function plusDrawing(fill: string, size: number, thick = weight): Drawing {
  const half = size / 2 - thick / 2;
  return ({ width, height }) =>
    at(width / 2, height / 2, stroke(`M${-half} 0H${half}M0 ${-half}V${half}`, fill, thick));
}

/** The box that is ticked in lists and for consents. */
export function tickBox(ticked: boolean): Drawing {
  return ({ width, height }) => {
    const size = Math.min(width, height) - 2;
    const look = ticked ? { stroke: colour.blue } : { stroke: '#b4b4b4' };
    const frame = box(1.75, 1.75, size - 1.5, size - 1.5, ticked ? colour.blue : colour.white, 4, {
      'stroke-width': 1.5,
      ...look,
    });
    return frame + (ticked ? at(width / 2, height / 2, sign('tick', 10, colour.white)) : '');
  };
}
