/*
 * Draws a shopping cart and a bin as line icons, both in ink.
 */
import { colour } from '../parts/colours';
import { iconDrawing } from '../parts/lineIcon';
import type { Family } from '../parts/svg';

export const drawings: Family = {
  'ic_cart_nav.png': iconDrawing('shopping-cart', colour.ink),
  'icon_trash.png': iconDrawing('trash', colour.ink),
};
