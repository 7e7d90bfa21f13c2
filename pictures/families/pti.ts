/*
 * Maps one file name to a downward arrow head in ink.
 */
import { colour } from '../parts/colours';
import { headDrawing } from '../parts/controls';
import type { Family } from '../parts/svg';

export const drawings: Family = { 'ic_down_arrow.png': headDrawing('down', colour.ink) };
