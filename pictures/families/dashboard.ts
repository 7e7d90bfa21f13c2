/*
 * One dashboard picture, an arrow to the right in ink.
 */
import { colour } from '../parts/colours';
import { arrowDrawing } from '../parts/controls';
import type { Family } from '../parts/svg';

export const drawings: Family = { 'right-arrow.png': arrowDrawing('right', colour.ink) };
