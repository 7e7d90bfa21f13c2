/* A window that is lower than the client, or has been enlarged, shows a part of it. */

const frame = window.frameElement;
const around = frame?.ownerDocument.defaultView;

/** Between what is shown and the window's edge. */
const ROOM = 12;

/** How far to move so that something of this size can be seen; of what has no room, the beginning. */
const wayTo = (start: number, size: number, room: number): number =>
  start < ROOM || size > room - 2 * ROOM ? start - ROOM : Math.max(start + size + ROOM - room, 0);

/** Moves the window alone, and nothing that scrolls within the client. */
export function showInWindow(element: Element | null | undefined): void {
  if (!frame || !around || !element) return;
  const { top, left } = frame.getBoundingClientRect();
  const place = element.getBoundingClientRect();
  around.scrollBy({
    top: wayTo(top + place.top, place.height, around.innerHeight),
    left: wayTo(left + place.left, place.width, around.innerWidth),
  });
}

export const windowTop = (): number => around?.scrollY ?? 0;
export const moveWindow = (top: number): void => around?.scrollTo({ top });
