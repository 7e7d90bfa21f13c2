/*
 * Maps the file names of the account folder to drawings, nearly all made by shared helpers that
 * take a colour and leave the size to the frame.
 */
import { colour } from '../parts/colours';
import { crossDrawing, headDrawing } from '../parts/controls';
import { iconDrawing } from '../parts/lineIcon';
import { portrait } from '../parts/portrait';
import type { Family } from '../parts/svg';

export const drawings: Family = {
  'ic_arrow.png': headDrawing('right', colour.midGrey),
  'ic_camera.png': iconDrawing('camera', colour.white),
  'ic_close.png': crossDrawing(colour.ink, 15),
  'ic_lock.png': iconDrawing('lock', colour.midGrey),
  'ic_user.png': portrait('#e9ecf1', '#b9c1cd'),
};
