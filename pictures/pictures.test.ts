/*
 * Checks the picture files on disk against the catalogue: that they exist, stay light and have the
 * colours that their entries promise. The colour checks read the palette straight from the bytes
 * of a PNG, so they judge palette entries and not pixels.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { densities, pathOf, pictures } from './catalogue';

const mostBytes = 12 * 1024 * 1024;

/** The colours of a PNG with a palette: red, green, blue and alpha. */
function coloursOf(path: string): number[][] {
  const file = readFileSync(path);
  const chunks = new Map<string, Buffer>();
  // The first 8 bytes are the PNG signature. A chunk has 4 bytes of length, 4 of type, its data
  // and 4 of checksum, hence the 12: a palette of 3 colours has length 9 and moves `at` on by 21.
  for (let at = 8; at < file.length; ) {
    const length = file.readUInt32BE(at);
    chunks.set(file.toString('latin1', at + 4, at + 8), file.subarray(at + 8, at + 8 + length));
    at += length + 12;
  }
  const [palette, alphas] = [chunks.get('PLTE') ?? Buffer.alloc(0), chunks.get('tRNS')];
  // tRNS may be shorter than the palette; the entries that it leaves out are opaque, 255.
  return Array.from({ length: palette.length / 3 }, (_, index) => [
    ...palette.subarray(index * 3, index * 3 + 3),
    alphas?.[index] ?? 255,
  ]);
}

const stills = pictures.filter(({ file }) => file.endsWith('.png'));

test('every key has its picture in all screen densities, and the whole stays light', () => {
  const files = pictures.flatMap(({ file }) => densities.map((density) => pathOf(file, density)));
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
  expect(files.reduce((sum, file) => sum + statSync(file).size, 0)).toBeLessThan(mostBytes);
  expect(new Set(pictures.flatMap(({ keys }) => keys)).size).toBe(382);
});

test('a picture that the client tints has one colour', () => {
  const spread = (colours: number[][], channel: number) => {
    const values = colours.map((colour) => colour[channel] ?? 0);
    return Math.max(...values) - Math.min(...values);
  };
  const mixed = stills.filter(({ file, tinted }) => {
    if (!tinted) return false;
    // Only entries more than half opaque count, so faint edges may differ in colour.
    const solid = coloursOf(pathOf(file, 3)).filter(([, , , alpha = 0]) => alpha > 128);
    return [0, 1, 2].some((channel) => spread(solid, channel) > 4);
  });
  expect(mixed.map(({ file }) => file)).toEqual([]);
});

test('a picture with its own ground has no clear spots', () => {
  const clear = stills.filter(
    ({ file, opaque }) => opaque && coloursOf(pathOf(file, 2)).some(([, , , alpha]) => alpha !== 255),
  );
  expect(clear.map(({ file }) => file)).toEqual([]);
});
