/*
 * Reads the text of a style attribute into a style for React Native. Each declaration is split at
 * its first colon, its name chooses a reader, and the reader returns a value or undefined.
 * Undefined results are skipped, so properties and values that are not understood leave no trace.
 * The font size passed in is the measure for em and for shares of the text size.
 */
import type { DimensionValue } from 'react-native';
import type { MarkupStyle } from './HtmlParagraphProps';

/**
 * Values arrive trimmed and in lower case, so the readers compare with lower-case words only.
 */
type Read = (value: string, fontSize: number) => unknown;

/**
 * The words are excluded by their beginnings, so "currentcolor" and "windowtext" fail too. The
 * whole value must match: "red url(a.png)" is no colour.
 */
const COLOR = /^(#[\da-f]{3,8}|(rgb|hsl)a?\([\d\s.,%/]+\)|(?!inherit|initial|unset|auto|none|current|window)[a-z]+)$/i;
const color: Read = (value) => (COLOR.test(value) ? value : undefined);

const oneOf =
  (...allowed: string[]): Read =>
  (value) =>
    allowed.includes(value) ? value : undefined;

/** The units in which a size counts; the phone's own unit is the pixel. */
const inUnits = (number: number, unit: string | undefined, fontSize: number): number | undefined => {
  // 12pt become 16 and 1.5rem become 24; units such as vw or cm give undefined.
  if (!unit || unit === 'px') return number;
  if (unit === 'pt') return (number * 4) / 3;
  if (unit === 'em') return number * fontSize;
  return unit === 'rem' ? number * 16 : undefined;
};

const LENGTH = /^(-?\d*\.?\d+)\s*([a-z]+|%)?$/;

/**
 * "0" is a string with a character in it and passes the check, so a zero length is kept. A
 * percentage stays a string, as React Native expects; "auto" has no number and is left out.
 */
function length(value: string, fontSize: number): DimensionValue | undefined {
  const [, number, unit] = LENGTH.exec(value) ?? [];
  if (!number) return undefined;
  return unit === '%' ? `${Number(number)}%` : inUnits(Number(number), unit, fontSize);
}

/**
 * Text needs a number, not a share: "120%" at 16 becomes 19.2. Zero and negative sizes are
 * dropped.
 */
const textSize: Read = (value, fontSize) => {
  const size = length(value, fontSize);
  const inPixels = typeof size === 'string' ? (Number.parseFloat(size) / 100) * fontSize : size;
  return typeof inPixels === 'number' && inPixels > 0 ? inPixels : undefined;
};

/** A bare number or a share is one of the text's size. */
const lineHeight: Read = (value, fontSize) =>
  textSize(/^[\d.]+$/.test(value) ? `${Number(value) * 100}%` : value, fontSize);

/**
 * Only the start is matched, so "bolder" counts as bold.
 */
const weight: Read = (value) => /^(normal|bold|[1-9]00)/.exec(value)?.[0];

const PROPERTIES: Readonly<Record<string, readonly [name: string, read: Read]>> = {
  color: ['color', color],
  background: ['backgroundColor', color],
  'background-color': ['backgroundColor', color],
  'font-size': ['fontSize', textSize],
  'font-weight': ['fontWeight', weight],
  'font-style': ['fontStyle', oneOf('normal', 'italic')],
  'line-height': ['lineHeight', lineHeight],
  'text-align': ['textAlign', oneOf('left', 'center', 'right', 'justify')],
  'text-decoration': ['textDecorationLine', oneOf('none', 'underline', 'line-through')],
  'text-decoration-line': ['textDecorationLine', oneOf('none', 'underline', 'line-through')],
  'text-transform': ['textTransform', oneOf('none', 'uppercase', 'lowercase', 'capitalize')],
  width: ['width', length],
  height: ['height', length],
  'border-radius': ['borderRadius', length],
  flex: ['flexGrow', (value) => (value === '1' ? 1 : undefined)],
  display: ['display', oneOf('none')],
};

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];

/** "10px 0" and the like: one value for all sides, two for the pairs, four from the top round. */
function readSides(name: string, value: string, fontSize: number): [string, unknown][] {
  // Missing sides look two places back, then to the first value. "10px 0" gives top 10, right 0,
  // bottom 10 from the top and left 0 from the right.
  const values = value.split(/\s+/).map((part) => length(part, fontSize));
  return SIDES.map((side, index) => [name + side, values[index] ?? values[index - 2] ?? values[0]]);
}

/**
 * The short form is spread over four sides, so a later margin-top replaces just one of them.
 */
function readDeclaration(name: string, value: string, fontSize: number): [string, unknown][] {
  const [, space, side] = /^(margin|padding)(?:-(top|right|bottom|left))?$/.exec(name) ?? [];
  if (space && !side) return readSides(space, value, fontSize);
  if (space && side) return [[space + side.charAt(0).toUpperCase() + side.slice(1), length(value, fontSize)]];
  const [property, read] = PROPERTIES[name] ?? [];
  return property && read ? [[property, read(value, fontSize)]] : [];
}

/** Reads a style attribute. What a phone can't draw, or what would spoil the page there, is left out. */
export function inlineStyle(css: string, fontSize: number): MarkupStyle {
  const style: Record<string, unknown> = {};
  for (const declaration of css.split(';')) {
    const colon = declaration.indexOf(':');
    const name = declaration.slice(0, colon).trim().toLowerCase();
    const value = declaration
      .slice(colon + 1)
      .replace(/!important/i, '')
      .trim()
      .toLowerCase();
    // A later declaration wins, but only with a readable value: "color:red;color:inherit" stays
    // red.
    for (const [property, read] of readDeclaration(name, value, fontSize)) {
      if (read !== undefined) style[property] = read;
    }
  }
  // Lines follow the text's size as in a browser, where these styles were tried
  if (typeof style.fontSize === 'number') style.lineHeight ??= Math.round(style.fontSize * 1.4);
  return style;
}
