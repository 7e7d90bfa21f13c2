/*
 * Builds portraits from a table of looks: a name picks a background, a person for the shared
 * figure code and perhaps a beard. The lookup happens at once, while the markup is made only when
 * the returned drawing is called with a frame size. An unknown name gives undefined, so callers
 * must check before drawing.
 */
import { figure, type Person } from './parts/figure';
import { at, box, type Drawing, shape } from './parts/svg';

interface Look {
  ground: string;
  person: Person;
  /** In the units of a head, whose chin is at 22. */
  beard?: string;
}

/**
 * The under colour shows only with a coat. The bottom colour is required by the type but not seen
 * here, because portraits draw nothing below the hips.
 */
const dressed = (top: string, collar: 'round' | 'shirt' | 'coat' = 'shirt', under = '#f1f6fe') => ({
  top,
  collar,
  under,
  bottom: '#44558c',
});

/**
 * A crescent whose inner edge dips to 14, leaving the face above it free, and whose tip at 36
 * hangs 14 below the chin.
 */
const fullBeard = shape('M-17.6 0C-19 16-12 33 0 36C12 33 19 16 17.6 0C15 4 13 14 0 14S-15 4-17.6 0Z', '#e4e8ef');
const chinBeard = shape('M-6.5 11.5Q0 9.5 6.5 11.5C6 22 3 30 0 34C-3 30-6 22-6.5 11.5Z', '#2b2d42');

/** By the names under which reports ask for them. */
const looks: Readonly<Record<string, Look>> = {
  marie_curie: {
    ground: '#d9e8ff',
    person: { head: { skin: 'light', hair: 'bun', hairColour: 'brown' }, clothes: dressed('#3f4a6b') },
  },
  le_quy_don: {
    ground: '#ffe6bf',
    person: { head: { skin: 'warm', hair: 'thin', hairColour: 'black' }, clothes: dressed('#b5534f', 'round') },
    beard: chinBeard,
  },
  florence_nightingale: {
    ground: '#d5f1e3',
    person: { head: { skin: 'light', hair: 'bob', hairColour: 'brown' }, clothes: dressed('#6c5a9c') },
  },
  ton_that_tung: {
    ground: '#e9defa',
    person: {
      head: { skin: 'warm', hair: 'parted', hairColour: 'black', glasses: true },
      clothes: dressed('#f1f6fe', 'coat', '#7fd0b0'),
    },
  },
  charles_darwin: {
    ground: '#ffdcd3',
    person: {
      head: { skin: 'light', hair: 'thin', hairColour: 'white', wrinkles: true },
      clothes: dressed('#4b3a37', 'coat'),
    },
    beard: fullBeard,
  },
  wolfgang_amadeus_mozart: {
    ground: '#ffdcd3',
    person: { head: { skin: 'light', hair: 'curly', hairColour: 'white' }, clothes: dressed('#d6453f', 'coat') },
  },
  tran_van_khe: {
    ground: '#ffe6bf',
    person: {
      head: { skin: 'warm', hair: 'parted', hairColour: 'white', glasses: true, wrinkles: true },
      clothes: dressed('#3f5fa8', 'round'),
    },
  },
  helen_keller: {
    ground: '#d5f1e3',
    person: { head: { skin: 'light', hair: 'bun', hairColour: 'brown' }, clothes: dressed('#ef8a76', 'round') },
  },
  truong_vinh_ky: {
    ground: '#d9e8ff',
    person: { head: { skin: 'tan', hair: 'short', hairColour: 'black' }, clothes: dressed('#33416e') },
  },
  hans_christian_andersen: {
    ground: '#e9defa',
    person: {
      head: { skin: 'light', hair: 'parted', hairColour: 'brown', face: 'thin' },
      clothes: dressed('#586385', 'coat'),
    },
  },
};

/** Head and shoulders of somebody well known, for the asset store of the service. */
export function famousPortrait(name: string): Drawing | undefined {
  // Only the table's own keys count. A plain lookup of a name such as "constructor" would find an
  // inherited member and pass the check below.
  const look = Object.hasOwn(looks, name) ? looks[name] : undefined;
  if (!look) return undefined;
  const { ground, person, beard } = look;
  // The beard is added after the whole figure, so it lies over the face and the collar, and inside
  // the scaled group, so it grows by the same 1.1.
  return ({ width, height }) =>
    box(0, 0, width, height, ground) +
    at(width / 2, 294, figure(person, { upperOnly: true }) + (beard ? at(0, -222, beard) : ''), {
      scale: 1.1,
    });
}
