/*
 * Builds a PNG from pixels reduced to at most 256 colours. The rows hold places in the palette,
 * and the chunks are joined in an order the format accepts: palette, then its transparency, then
 * the image data.
 */
import { crc32, deflateSync } from 'node:zlib';
import { indexed, type Pixels, plainColour } from './palette';

const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);

function chunk(type: string, content: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), content]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  // The length counts the content alone, while the checksum covers the type as well.
  length.writeUInt32BE(content.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}

/** A PNG with a palette; `note` is kept inside as a comment. */
export function png(pixels: Pixels, width: number, height: number, note: string): Buffer {
  const { colours, places } = indexed(pixels);
  const palette = colours.map(plainColour);
  // One byte a pixel, each row led by its filter: none, which packs flat areas best.
  const rows = Buffer.alloc(height * (width + 1));
  for (let row = 0; row < height; row++) {
    // The + 1 steps over the row's filter byte, which stays 0 from the allocation: with width 3,
    // row 1 begins at byte 5.
    rows.set(places.subarray(row * width, (row + 1) * width), row * (width + 1) + 1);
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits a pixel and colour type 3, a palette; the zeros stand for the standard compression
  // and filtering, and no interlacing.
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('tEXt', Buffer.from(`Comment\0${note}`, 'latin1')),
    chunk('PLTE', Buffer.from(palette.flatMap((entry) => entry.slice(0, 3)))),
    ...(palette.some(([, , , alpha]) => alpha < 255)
      ? [chunk('tRNS', Buffer.from(palette.map((entry) => entry[3])))]
      : []),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
