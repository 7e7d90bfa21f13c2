export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Size {
  width: number;
  height: number;
}

interface Situation {
  button: Rectangle;
  bubble: Size;
  window: Size;
  /** What the system draws over at the top and the bottom. */
  insets: { top: number; bottom: number };
  gap: number;
  isAbove: boolean;
}

export interface Place {
  left: number;
  top: number;
  isAbove: boolean;
  /** From the bubble's left edge to the middle of the button. */
  tip: number;
  /** The bubble is higher than the window: its rows scroll. */
  maxHeight?: number;
}

/** A bubble that reaches closer to the lower end than this moves up. */
const LOWER_MARGIN = 80;

/** Puts a bubble over or under its button, so that all of it can be seen. */
export function placeBubble({ button, bubble, window, insets, gap, isAbove }: Situation): Place {
  const middle = button.x + button.width / 2;
  const left = Math.max(Math.min(middle - bubble.width / 2, window.width - bubble.width), 0);
  const tip = middle - left;
  const above = button.y - bubble.height - gap;
  const below = button.y + button.height + gap;
  const fits = (top: number) => top >= 0 && top + bubble.height <= window.height;

  const isNearEnd = button.y + bubble.height + LOWER_MARGIN > window.height;
  const wanted = isNearEnd || (isAbove && above >= 0);
  const place = (onTop: boolean): Place => ({ left, tip, isAbove: onTop, top: onTop ? above : below });

  if (fits(wanted ? above : below)) return place(wanted);
  if (fits(wanted ? below : above)) return place(!wanted);
  const maxHeight = window.height - insets.top - insets.bottom;
  return { left, tip, isAbove: wanted, top: insets.top, maxHeight };
}
