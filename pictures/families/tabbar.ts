/*
 * Maps one picture name to the user line icon in ink.
 */
import { colour } from '../parts/colours';
import { iconDrawing } from '../parts/lineIcon';
import type { Family } from '../parts/svg';

export const drawings: Family = { 'ic_user_advocate.png': iconDrawing('user', colour.ink) };
