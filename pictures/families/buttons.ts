/*
 * Maps the file names of the buttons folder to drawings from the shared controls and line icons.
 * The second close button lays its cross on a disc of radius 8 at 8, 8, which fills a frame of 16.
 */
import { colour } from '../parts/colours';
import { arrowDrawing, crossDrawing, tickBox } from '../parts/controls';
import { iconDrawing } from '../parts/lineIcon';
import { circle, type Family } from '../parts/svg';

export const drawings: Family = {
  'icon_close.png': crossDrawing(colour.ink, 15),
  'ic_close_2.png': (frame) => circle(8, 8, 8, '#e6e9ef') + crossDrawing(colour.grey, 7, 1.5)(frame),
  'ic_clipboard.png': iconDrawing('copy', colour.ink),
  'ic_share_2.png': iconDrawing('upload', colour.ink),
  'ic_edit.png': iconDrawing('pencil', colour.blue),
  'ic_check.png': tickBox(false),
  'ic_checked.png': tickBox(true),
  'bt_arrow_right.png': arrowDrawing('right', colour.blue, 16),
};
