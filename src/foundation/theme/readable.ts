import { Colors } from './Colors';

/** Red, green and blue from 0 to 1. */
type Light = readonly [number, number, number];

/** Below the first a text can't be read by many; changed ones get what small letters need. */
const LEAST = 3;
const WANTED = 4.5;
/** A grey has none of its own. */
const FAINTEST_HUE = 0.08;

function lightOf(colour: string): Light | undefined {
  const hex = /^#?([\da-f]{6}|[\da-f]{3})$/i.exec(colour)?.[1];
  const parts = hex?.match(hex.length === 3 ? /./g : /../g) ?? [];
  const [red, green, blue] = parts.map((part) => Number.parseInt(part.padStart(2, part), 16) / 255);
  return red === undefined || green === undefined || blue === undefined ? undefined : [red, green, blue];
}

/** How bright eyes find it. */
function brightness(light: Light): number {
  const [red, green, blue] = light.map((part) => (part <= 0.04 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * (red ?? 0) + 0.7152 * (green ?? 0) + 0.0722 * (blue ?? 0);
}

function contrast(one: Light, other: Light): number {
  const [dark = 0, bright = 0] = [brightness(one), brightness(other)].sort((a, b) => a - b);
  return (bright + 0.05) / (dark + 0.05);
}

const isGrey = (light: Light) => Math.max(...light) - Math.min(...light) < FAINTEST_HUE;

const textOf = (light: Light) =>
  `#${light
    .map((part) =>
      Math.round(part * 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** Screens ask for the same few again and again. */
const found = new Map<string, string>();

/**
 * The colour in which a text can be read on its ground: the same one where that is enough, otherwise a darker shade of
 * its hue; on a coloured ground greys and white take the hue of that. For words and figures: charts, discs and buttons
 * keep their colours. Whatever isn't written in hex digits comes back as it is.
 */
export function readable(colour: string, ground: string = Colors.white): string {
  const pair = `${colour} ${ground}`;
  const known = found.get(pair) ?? shadeOf(colour, ground);
  found.set(pair, known);
  return known;
}

function shadeOf(colour: string, ground: string): string {
  const text = lightOf(colour);
  const behind = lightOf(ground);
  if (!text || !behind || contrast(text, behind) >= LEAST) return colour;

  const hue = isGrey(text) && !isGrey(behind) ? behind : text;
  for (let share = 0.98; share > 0; share -= 0.02) {
    const [red, green, blue] = hue;
    const shade: Light = [red * share, green * share, blue * share];
    if (contrast(shade, behind) >= WANTED) return textOf(shade);
  }
  return colour;
}
