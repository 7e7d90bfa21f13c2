/** Pixels as one number each: red, green, blue, alpha from the lowest byte up, colour multiplied by alpha. */
export type Pixels = Uint32Array;

type Indexed = {
  readonly colours: readonly number[];
  /** For each pixel its place in `colours`. */
  readonly places: Uint8Array;
};

type Box = { from: number; to: number; spread: number; channel: number };

const refinements = 3;

const channelOf = (colour: number, channel: number) => (colour >>> (channel * 8)) & 255;

/**
 * Brings a picture down to 256 colours, exactly when it has no more. Flat drawings lose nothing that an eye sees,
 * and their files shrink to a third.
 */
export function indexed(pixels: Pixels, most = 256): Indexed {
  const counts = new Map<number, number>();
  for (const pixel of pixels) counts.set(pixel, (counts.get(pixel) ?? 0) + 1);
  const used = Uint32Array.from(counts.keys());
  const colours = used.length <= most ? [...used] : chosen(used, counts, most);
  const placeOf = new Map<number, number>();
  for (const colour of used) placeOf.set(colour, nearest(colours, colour));
  return { colours, places: Uint8Array.from(pixels, (pixel) => placeOf.get(pixel) ?? 0) };
}

/** Splits the colours at their widest spots, then lets each group settle on its mean. */
function chosen(used: Uint32Array, counts: ReadonlyMap<number, number>, most: number): number[] {
  // The root keeps large plain areas from taking the colours that edges and faces need.
  const weights = new Map([...counts].map(([colour, count]) => [colour, Math.sqrt(count)]));
  const weightOf = (colour: number) => weights.get(colour) ?? 0;
  const order = Uint32Array.from(used);
  const boxes = [measured(order, 0, order.length, weightOf)];
  while (boxes.length < most) {
    const widest = boxes.reduce((best, box) => (box.spread > best.spread ? box : best));
    if (widest.spread === 0) break;
    const part = order.subarray(widest.from, widest.to);
    part.sort((one, other) => channelOf(one, widest.channel) - channelOf(other, widest.channel));
    const cut = widest.from + cutOf(part, widest.channel, weightOf);
    boxes.splice(
      boxes.indexOf(widest),
      1,
      measured(order, widest.from, cut, weightOf),
      measured(order, cut, widest.to, weightOf),
    );
  }
  let colours = boxes.map((box) => mean(order.subarray(box.from, box.to), weightOf));
  for (let round = 0; round < refinements; round++) colours = settled(colours, used, weightOf);
  return colours;
}

function measured(order: Uint32Array, from: number, to: number, weightOf: (colour: number) => number): Box {
  const box = { from, to, spread: 0, channel: 0 };
  for (let channel = 0; channel < 4; channel++) {
    let [weight, sum, squares] = [0, 0, 0];
    for (let index = from; index < to; index++) {
      const colour = order[index] ?? 0;
      const [share, value] = [weightOf(colour), channelOf(colour, channel)];
      weight += share;
      sum += share * value;
      squares += share * value * value;
    }
    const spread = squares - (sum * sum) / weight;
    if (spread > box.spread + 1e-6) Object.assign(box, { spread, channel });
  }
  return box;
}

/** Where a sorted run of colours falls into two parts, at its mean; neither part is empty. */
function cutOf(part: Uint32Array, channel: number, weightOf: (colour: number) => number): number {
  let [weight, sum] = [0, 0];
  for (const colour of part) {
    weight += weightOf(colour);
    sum += weightOf(colour) * channelOf(colour, channel);
  }
  const cut = part.findIndex((colour) => channelOf(colour, channel) > sum / weight);
  return Math.min(Math.max(cut, 1), part.length - 1);
}

function mean(colours: Uint32Array, weightOf: (colour: number) => number): number {
  const sums = [0, 0, 0, 0];
  let weight = 0;
  for (const colour of colours) {
    weight += weightOf(colour);
    for (let channel = 0; channel < 4; channel++) {
      sums[channel] = (sums[channel] ?? 0) + weightOf(colour) * channelOf(colour, channel);
    }
  }
  return packed(sums.map((sum) => Math.round(sum / weight)));
}

function packed([red = 0, green = 0, blue = 0, alpha = 0]: readonly number[]): number {
  return (red | (green << 8) | (blue << 16) | (alpha << 24)) >>> 0;
}

function settled(colours: readonly number[], used: Uint32Array, weightOf: (colour: number) => number): number[] {
  const groups = colours.map((): number[] => []);
  for (const colour of used) groups[nearest(colours, colour)]?.push(colour);
  return colours.map((colour, index) => {
    const group = groups[index] ?? [];
    return group.length ? mean(Uint32Array.from(group), weightOf) : colour;
  });
}

function nearest(colours: readonly number[], colour: number): number {
  const [red, green, blue, alpha] = [colour & 255, (colour >>> 8) & 255, (colour >>> 16) & 255, colour >>> 24];
  let [best, least] = [0, Number.POSITIVE_INFINITY];
  for (let index = 0; index < colours.length; index++) {
    const other = colours[index] ?? 0;
    const [r, g, b, a] = [
      red - (other & 255),
      green - ((other >>> 8) & 255),
      blue - ((other >>> 16) & 255),
      alpha - (other >>> 24),
    ];
    const distance = r * r + g * g + b * b + a * a;
    if (distance < least) [best, least] = [index, distance];
    if (distance === 0) break;
  }
  return best;
}

/** Red, green, blue and alpha of a colour, no longer multiplied by alpha. */
export function plainColour(colour: number): [number, number, number, number] {
  const alpha = colour >>> 24;
  const plain = (channel: number) =>
    alpha ? Math.min(255, Math.round((channelOf(colour, channel) * 255) / alpha)) : 0;
  return [plain(0), plain(1), plain(2), alpha];
}
