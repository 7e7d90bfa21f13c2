/*
 * Pictures for lists with nothing in them, drawn in the pale colours. The markup is put together
 * once, when the module loads, and `emptyList` then turns it into a drawing. The pieces mostly lie
 * above y 0, which serves as the ground.
 */
import { emptyList, pale } from '../../parts/emptyList';
import { sheet } from '../../parts/papers';
import { at, box, circle, type Family, shape, stroke } from '../../parts/svg';
import { magnifier, ticketPath } from '../../parts/things';

/** A sheet for one person's data, nothing filled in. */
const contactSheet =
  at(0, -54, sheet({ width: 84, height: 104, content: 'blank', ink: pale.edge })) +
  circle(-18, -80, 13, pale.line) +
  circle(-18, -84, 5, pale.paper) +
  shape('M-27.6-71.4A10.4 9 0 0 1-8.4-71.4A13 13 0 0 1-27.6-71.4Z', pale.paper) +
  stroke('M4-85H16M4-76H28', pale.line, 4.5) +
  stroke('M-30-54H30M-30-42H30M-30-30H12M-30-18H22', pale.line, 4.5);

/**
 * The lower edge is torn: ten steps of 5.8 lead from 14 back to -44 and swing between -3 and -9. A
 * changed width needs new steps.
 */
const receipt =
  shape('M-44-104H14V-3L8.2-9L2.4-3L-3.4-9L-9.2-3L-15-9L-20.8-3L-26.6-9L-32.4-3L-38.2-9L-44-3Z', pale.paper, {
    stroke: pale.edge,
    'stroke-width': 1.2,
  }) +
  stroke('M-34-90H-16M-34-76H4M-34-64H4M-34-52H-8', pale.line, 4.5) +
  stroke('M-34-36H4', pale.edge, 1.6, { 'stroke-dasharray': '1 5' }) +
  stroke('M-34-24H-18M-4-24H4', pale.edge, 4.5);

/**
 * The flap repeats the top of the body's path, so both must change together.
 */
const purse =
  shape('M-8-40Q-8-48 0-48H50Q58-48 58-40V-8Q58 0 50 0H0Q-8 0-8-8Z', pale.strong) +
  shape('M-8-40Q-8-48 0-48H50Q58-48 58-40V-36H-8Z', pale.deep) +
  box(36, -30, 26, 15, pale.line, 7.5) +
  circle(45, -22.5, 3.2, pale.deep);

/**
 * The ticket is drawn with its middle on 0, 0 (-58 + 116 / 2 = 0) and only then moved up, so that
 * it tilts about its own middle.
 */
const ticket = at(
  0,
  -52,
  shape(ticketPath(-58, -32, 116, 64, 9), pale.paper, {
    stroke: pale.strong,
    'stroke-width': 2.4,
    'stroke-dasharray': '7 6',
    'stroke-linecap': 'round',
  }) +
    stroke('M-20-22V22', pale.edge, 2.4, { 'stroke-dasharray': '1 7' }) +
    stroke('M-4-12H38M-4 2H28M-4 16H14', pale.line, 5) +
    circle(-38, 0, 8, pale.line),
  { turn: -7 },
);

/**
 * The purse follows the receipt and so covers its right side, from -8 to 14.
 */
export const emptyLists: Family = {
  'LeadsEmpty.png': emptyList(contactSheet + at(34, -34, magnifier(pale.strong, pale.deep), { scale: 0.66 })),
  'no_transaction.png': emptyList(receipt + purse, 56),
  'VoucherEmpty-11.png': emptyList(ticket, 50),
};
