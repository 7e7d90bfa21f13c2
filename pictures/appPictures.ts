import { colour } from './parts/colours';
import { mark, markIn, plainMark } from './parts/mark';
import { at, box, type Drawing, type Frame, gradient } from './parts/svg';
import { words } from './parts/words';

/** A picture of `src/assets/app`, its frame in pixels. */
type AppPicture = { readonly file: string; readonly frame: Frame; readonly drawing: Drawing };

const square = (width: number): Frame => ({ width, height: width });
const ground = ({ width, height }: Frame, corner = 0) =>
  box(0, 0, width, height, gradient(['#6f9ff8', colour.blue, '#3f74e2'], [0, 0], [1, 1]), corner);

export const appPictures: readonly AppPicture[] = [
  {
    file: 'icon.png',
    frame: square(1024),
    drawing: (frame) => ground(frame) + markIn(frame, plainMark(colour.white), 0.64),
  },
  // Android cuts the outer third away and lays the mark on a plain colour.
  { file: 'adaptive-icon.png', frame: square(1024), drawing: (frame) => markIn(frame, plainMark(colour.white), 0.44) },
  // Android keeps the shape alone and colours it itself.
  {
    file: 'notification-icon.png',
    frame: square(96),
    drawing: (frame) => markIn(frame, plainMark(colour.white), 0.92),
  },
  {
    file: 'splash.png',
    frame: square(1024),
    drawing: () =>
      at(512, 420, mark(), { scale: 4.6 }) +
      words('Tessaron', 512, 790, { size: 128, colour: colour.navy, weight: 800, from: 'middle' }),
  },
  {
    file: 'favicon.png',
    frame: square(96),
    drawing: (frame) => ground(frame, 22) + markIn(frame, plainMark(colour.white), 0.74),
  },
];
