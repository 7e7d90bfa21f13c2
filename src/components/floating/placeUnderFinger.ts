export interface Bounds {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
}

interface Point {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

const within = (value: number, least: number, most: number) => (value < least ? least : Math.min(value, most));

/** The left and top edge of something whose middle follows the finger. Below, room for one more of it stays free. */
export const placeUnderFinger = (finger: Point, { width, height }: Size, bounds: Bounds): Point => ({
  x: within(finger.x - width / 2, bounds.minX, bounds.maxX - width),
  y: within(finger.y - height / 2, bounds.minY, bounds.maxY - 2 * height),
});
