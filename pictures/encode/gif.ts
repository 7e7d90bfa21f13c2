/*
 * Turns equal-sized frames into the bytes of an animated GIF. The pixels are first made clear or
 * opaque, then laid end to end in one strip and reduced together, so that a place means the same
 * colour in each frame. The note is put in last.
 */
import { GIFEncoder } from 'gifenc';
import { indexed, type Pixels, plainColour } from './palette';

type Film = {
  readonly frames: readonly Pixels[];
  readonly width: number;
  readonly height: number;
  readonly seconds: number;
  readonly endless: boolean;
};

const halfSeen = 128;
const clearFirst = 2;

/** GIF knows no half-transparency: a pixel is either clear or has its full colour. */
function hardEdged(pixels: Pixels): Pixels {
  return pixels.map((pixel) => {
    const [red, green, blue, alpha] = plainColour(pixel);
    // An alpha of 127 gives 0, 128 the full colour. Setting the top byte makes the number
    // negative, and >>> 0 makes it unsigned again.
    return alpha < halfSeen ? 0 : (red | (green << 8) | (blue << 16) | (255 << 24)) >>> 0;
  });
}

/** An animated GIF whose frames share one palette; `note` is kept inside as a comment. */
export function gif({ frames, width, height, seconds, endless }: Film, note: string): Buffer {
  const size = width * height;
  const strip = new Uint32Array(frames.length * size);
  frames.forEach((frame, index) => {
    strip.set(hardEdged(frame), index * size);
  });
  const { colours, places } = indexed(strip);
  // This is -1 when the palette has no clear entry; the frames are then written without
  // transparency or disposal.
  const clear = colours.indexOf(0);
  const encoder = GIFEncoder();
  frames.forEach((_, index) => {
    encoder.writeFrame(places.subarray(index * size, (index + 1) * size), width, height, {
      palette: index === 0 ? colours.map((colour) => plainColour(colour).slice(0, 3)) : undefined,
      delay: (seconds * 1000) / frames.length,
      repeat: endless ? 0 : -1,
      transparent: clear >= 0,
      transparentIndex: Math.max(clear, 0),
      dispose: clear >= 0 ? clearFirst : undefined,
    });
  });
  encoder.finish();
  const bytes = Buffer.from(encoder.bytes());
  const comment = Buffer.concat([
    Buffer.from([0x21, 0xfe, note.length]),
    Buffer.from(note, 'latin1'),
    Buffer.from([0]),
  ]);
  // The last byte of the encoded file is the GIF trailer, so the comment has to stand before it.
  return Buffer.concat([bytes.subarray(0, -1), comment, bytes.subarray(-1)]);
}
