/** How many bytes of correction a block has, and how many blocks there are, for versions 1 to 10 at the lowest level. */
const CORRECTION = [7, 10, 15, 20, 26, 18, 20, 24, 30, 18];
const BLOCKS = [1, 1, 1, 1, 1, 2, 2, 2, 2, 4];
/** Where the small squares lie, which straighten the picture. */
const ALIGNMENT = [[], [6, 18], [6, 22], [6, 26], [6, 30], [6, 34], [6, 22, 38], [6, 24, 42], [6, 26, 46], [6, 28, 50]];
const BYTES = [26, 44, 70, 100, 134, 172, 196, 242, 292, 346];

const bitsOf = (value: number, length: number): number[] =>
  Array.from({ length }, (_, index) => (value >>> (length - 1 - index)) & 1);

/** Multiplies in the field of 256 numbers in which the correction is reckoned. */
function times(one: number, other: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit -= 1) {
    product = (product << 1) ^ ((product >>> 7) * 0x11d);
    product ^= ((other >>> bit) & 1) * one;
  }
  return product;
}

function correctionOf(data: number[], length: number): number[] {
  const divisor = [...Array<number>(length - 1).fill(0), 1];
  let root = 1;
  for (let round = 0; round < length; round += 1) {
    for (let place = 0; place < length; place += 1) {
      divisor[place] = times(divisor[place] ?? 0, root) ^ (divisor[place + 1] ?? 0);
    }
    root = times(root, 2);
  }
  const rest = Array<number>(length).fill(0);
  for (const byte of data) {
    const factor = byte ^ (rest.shift() ?? 0);
    rest.push(0);
    divisor.forEach((coefficient, place) => {
      rest[place] = (rest[place] ?? 0) ^ times(coefficient, factor);
    });
  }
  return rest;
}

/** The text with its length and padding, cut into blocks that are then woven into each other. */
function contentOf(text: Uint8Array, version: number): number[] {
  const correction = CORRECTION[version - 1] ?? 0;
  const count = BLOCKS[version - 1] ?? 1;
  const total = BYTES[version - 1] ?? 0;
  const room = total - correction * count;
  const bits = [...bitsOf(4, 4), ...bitsOf(text.length, version < 10 ? 8 : 16)];
  for (const byte of text) bits.push(...bitsOf(byte, 8));
  bits.push(...Array<number>(Math.min(4, room * 8 - bits.length)).fill(0));
  while (bits.length % 8) bits.push(0);
  const data: number[] = [];
  for (let start = 0; start < bits.length; start += 8) {
    data.push(Number.parseInt(bits.slice(start, start + 8).join(''), 2));
  }
  for (let pad = 0xec; data.length < room; pad ^= 0xec ^ 0x11) data.push(pad);

  const short = Math.floor(room / count);
  const shortBlocks = count - (room % count);
  let start = 0;
  const blocks = Array.from({ length: count }, (_, index) => {
    const end = start + short + (index < shortBlocks ? 0 : 1);
    const block = data.slice(start, end);
    start = end;
    return { block, rest: correctionOf(block, correction) };
  });
  const woven = (parts: number[][]) =>
    Array.from({ length: Math.max(...parts.map((part) => part.length)) }, (_, place) =>
      parts.flatMap((part) => part[place] ?? []),
    ).flat();
  return [...woven(blocks.map(({ block }) => block)), ...woven(blocks.map(({ rest }) => rest))];
}

/** A QR code: rows of dark and light squares. Up to 271 bytes. */
export function qrCode(text: string): boolean[][] {
  const bytes = new TextEncoder().encode(text);
  const version =
    BYTES.findIndex((total, index) => {
      const room = total - (CORRECTION[index] ?? 0) * (BLOCKS[index] ?? 1);
      return bytes.length + (index < 9 ? 2 : 3) <= room;
    }) + 1;
  if (!version) throw new Error('Too long for a QR code');

  const size = version * 4 + 17;
  const squares = Array.from({ length: size }, () => Array<boolean | undefined>(size).fill(undefined));
  const set = (x: number, y: number, isDark: boolean) => {
    const row = squares[y];
    if (row && x >= 0 && x < size) row[x] = isDark;
  };
  const ring = (centreX: number, centreY: number, reach: number) => {
    for (let y = -reach; y <= reach; y += 1) {
      for (let x = -reach; x <= reach; x += 1) {
        const distance = Math.max(Math.abs(x), Math.abs(y));
        set(centreX + x, centreY + y, distance !== reach - (reach === 4 ? 2 : 1) && distance !== 4);
      }
    }
  };

  for (let place = 0; place < size; place += 1) {
    set(6, place, place % 2 === 0);
    set(place, 6, place % 2 === 0);
  }
  ring(3, 3, 4);
  ring(size - 4, 3, 4);
  ring(3, size - 4, 4);
  const lines = ALIGNMENT[version - 1] ?? [];
  const last = lines.length - 1;
  lines.forEach((x, column) => {
    lines.forEach((y, row) => {
      const isCorner = (!column && !row) || (!column && row === last) || (column === last && !row);
      if (!isCorner) ring(x, y, 2);
    });
  });

  // The lowest level of correction, with the first mask
  const format = bitsOf(0b111011111000100, 15).reverse();
  format.forEach((bit, place) => {
    const isDark = bit === 1;
    if (place < 6) set(8, place, isDark);
    else if (place < 8) set(8, place + 1, isDark);
    else if (place === 8) set(7, 8, isDark);
    else set(14 - place, 8, isDark);
    if (place < 8) set(size - 1 - place, 8, isDark);
    else set(8, size - 15 + place, isDark);
  });
  set(8, size - 8, true);
  if (version >= 7) {
    let rest = version;
    for (let round = 0; round < 12; round += 1) rest = (rest << 1) ^ ((rest >>> 11) * 0x1f25);
    bitsOf((version << 12) | rest, 18)
      .reverse()
      .forEach((bit, place) => {
        const [far, near] = [size - 11 + (place % 3), Math.floor(place / 3)];
        set(far, near, bit === 1);
        set(near, far, bit === 1);
      });
  }

  const bits = contentOf(bytes, version).flatMap((byte) => bitsOf(byte, 8));
  let place = 0;
  for (let right = size - 1; right >= 1; right -= 2) {
    if (right === 6) right = 5;
    const isUpwards = ((right + 1) & 2) === 0;
    for (let step = 0; step < size; step += 1) {
      const y = isUpwards ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        if (squares[y]?.[x] !== undefined) continue;
        set(x, y, ((bits[place] ?? 0) === 1) !== ((x + y) % 2 === 0));
        place += 1;
      }
    }
  }
  return squares.map((row) => row.map(Boolean));
}
