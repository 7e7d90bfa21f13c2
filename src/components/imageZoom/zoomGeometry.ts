export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** The container and the picture's natural size. */
interface Frame {
  container: Size;
  picture: Size;
}

/** How large the picture is drawn and where its corner lies in the container. */
export interface Placement {
  zoom: number;
  left: number;
  top: number;
}

export const calcDistance = (x1: number, y1: number, x2: number, y2: number): number => Math.hypot(x1 - x2, y1 - y2);

/** Keeps an offset from showing what lies past the far edge. */
const maxOffset = (offset: number, container: number, content: number): number =>
  container >= content ? 0 : Math.max(offset, container - content);

const calcOffsetByZoom = ({ container, picture }: Frame, zoom: number) => ({
  left: (container.width - picture.width * zoom) / 2,
  top: (container.height - picture.height * zoom) / 2,
});

/** The least zoom: the picture is as wide as its container. */
export const fittingZoom = ({ container, picture }: Frame): number => container.width / picture.width;

export const largestZoom = (frame: Frame): number => fittingZoom(frame) * 8;

/** In the middle while there is room, otherwise moved no further than to its edges. */
function settle(frame: Frame, { zoom, left, top }: Placement): Placement {
  const { container, picture } = frame;
  const middle = calcOffsetByZoom(frame, zoom);
  const width = picture.width * zoom;
  const height = picture.height * zoom;
  return {
    zoom,
    left: width <= container.width ? middle.left : maxOffset(Math.min(left, 0), container.width, width),
    top: height <= container.height ? middle.top : maxOffset(Math.min(top, 0), container.height, height),
  };
}

export const fitted = (frame: Frame): Placement => settle(frame, { zoom: fittingZoom(frame), left: 0, top: 0 });

export const panned = (frame: Frame, from: Placement, way: Point): Placement =>
  settle(frame, { zoom: from.zoom, left: from.left + way.x, top: from.top + way.y });

/** Grows or shrinks about what lies in the container's middle. */
export function zoomed(frame: Frame, from: Placement, ratio: number): Placement {
  const zoom = Math.min(Math.max(from.zoom * ratio, fittingZoom(frame)), largestZoom(frame));
  const before = calcOffsetByZoom(frame, from.zoom);
  const after = calcOffsetByZoom(frame, zoom);
  const growth = zoom / from.zoom;
  return settle(frame, {
    zoom,
    left: (from.left - before.left) * growth + after.left,
    top: (from.top - before.top) * growth + after.top,
  });
}
