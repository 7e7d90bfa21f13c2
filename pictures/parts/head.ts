/*
 * Builds a head as SVG markup from two inputs: a look, which holds lasting traits, and a pose,
 * which holds mood, turn, tilt and mask. `head` picks colours, outline and hair cut from the
 * constant tables, has the eyes, brows and mouth drawn round x 0, then shifts these features
 * sideways together and clips them to the outline. The result comes back as three layers, because
 * the neck and body have to go between them. No state is kept, so equal input gives equal markup.
 */
import { at, circle, clipped, ellipse, shape, stroke } from './svg';

/** Skin with its shade; the shade serves neck, nose and ears. */
export const skin = {
  light: { plain: '#fcd9c0', shade: '#f0b898' },
  warm: { plain: '#f5c4a1', shade: '#e3a27c' },
  tan: { plain: '#dfa37b', shade: '#c4835b' },
  brown: { plain: '#a86f4d', shade: '#8a5638' },
} as const;

/**
 * Grey and white fill the hair only; `head` gives both the same darker grey for the brows.
 */
const hairColour = {
  black: '#2b2d42',
  brown: '#5a3d33',
  grey: '#b9c0cc',
  white: '#e4e8ef',
} as const;

type HairCut = 'short' | 'parted' | 'curly' | 'long' | 'bob' | 'bun' | 'ponytail' | 'pigtails' | 'fringe' | 'thin';

/**
 * `brows` and `mouth` name each mood, but `eyes` draws plain open eyes for those it does not name:
 * smile, calm and worried.
 */
type Mood = 'smile' | 'laugh' | 'calm' | 'resting' | 'tired' | 'worried';

export type HeadLook = {
  readonly skin: keyof typeof skin;
  readonly hair: HairCut;
  readonly hairColour: keyof typeof hairColour;
  readonly glasses?: boolean;
  readonly wrinkles?: boolean;
  /**
   * Has no effect for a child, whose outline comes first.
   */
  readonly face?: 'round' | 'thin';
  /** A child's face: larger eyes, lower in the face, round cheeks. */
  readonly child?: boolean;
};

export type HeadPose = {
  readonly mood?: Mood;
  /** Where the face turns: -1 left, 0 to the viewer, 1 right. */
  readonly faces?: number;
  /** Degrees, clockwise. */
  readonly tilt?: number;
  /**
   * Takes the place of the mouth and covers the nose; eyes and brows stay visible.
   */
  readonly mask?: boolean;
};

const features = '#33364d';
/**
 * The first three outlines share the same upper half down to y -5 and differ only in cheeks and
 * chin, so one set of hair cuts fits them all.
 */
const facePaths = {
  usual:
    'M-17.5-5C-17.5-19-9-23 0-23S17.5-19 17.5-5C17.8 3 17 9 13 14.5C9.5 19.3 4.5 22 0 22S-9.5 19.3-13 14.5C-17 9-17.8 3-17.5-5Z',
  round:
    'M-17.5-5C-17.5-19-9-23 0-23S17.5-19 17.5-5C20 3 20.5 11 16 17C12 22 6 24 0 24S-12 22-16 17C-20.5 11-20 3-17.5-5Z',
  thin: 'M-17.5-5C-17.5-19-9-23 0-23S17.5-19 17.5-5C17.6 1 15.4 6 12.4 12C9.6 18 5.4 22.5 0 22.5S-9.6 18-12.4 12C-15.4 6-17.6 1-17.5-5Z',
  child: 'M-18-3C-18-18-9-22 0-22S18-18 18-3C18.5 4 18 9 14 13.5C10 17.5 5 19 0 19S-10 17.5-14 13.5C-18 9-18.5 4-18-3Z',
} as const;

/**
 * Each part goes to the layer of the same name in `HeadParts`. A cut with `over` also makes its
 * `behind` part follow a tilt less.
 */
type Hair = {
  readonly behind?: string;
  readonly before?: string;
  /** Falls over the shoulders. */
  readonly over?: string;
};

/** The cuts as paths round a head whose face reaches from -23 to 22. */
const cuts: Readonly<Record<HairCut, Hair>> = {
  short: {
    before:
      'M-18.6 1C-20.5-8-21-18-14-24C-7-30.5 6-30 12-26.5C20-22 20.8-10 18.6 1C17.6-3 17-7.5 14.5-11.5C9-10.5 0-11-6-14.5C-9-11.5-14.5-10-15.6-8C-17-5-17.8-2-18.6 1Z',
  },
  parted: {
    before:
      'M-18.6 2C-21-9-21-19-13-25C-4-31 10-29.5 15-23C20.5-16.5 20.4-6 18.6 2C18-3 16.5-8 13.5-11.5C7-12.5-2-15-7-20C-8.5-15-14-11-15.8-7C-17-4-17.8-1-18.6 2Z',
  },
  thin: {
    before:
      'M-18.4 3C-20.6-4-20.6-11-17.4-16C-16.4-11-16.6-6-18.4 3ZM18.4 3C20.6-4 20.6-11 17.4-16C16.4-11 16.6-6 18.4 3ZM-12-20.5C-6-25.5 6-25.5 12-20.5C6-22-6-22-12-20.5Z',
  },
  curly: {
    before:
      'M-18.6 1C-22-1-23-7-20-10C-23.5-14-20-20-16-20.5C-16-26-9-29-5-26C-2-31 6-30.5 8-26.5C13-29 18.5-24 17-19.5C22-18 23.5-12 20-9C23-5 21.5 0 18.6 1C18-4 17-8 14.5-11C11-9.5 8-13 6-12C2-9.5-1-13-4-12C-7-10-10-13-13-10.5C-16-8.5-17.8-3-18.6 1Z',
  },
  long: {
    behind: 'M-20-8C-24 8-21 22-24 34C-25 42-20 46-14 45H14C20 46 25 42 24 34C21 22 24 8 20-8C18-26-18-26-20-8Z',
    before:
      'M-18 8C-22-4-22-18-14-24.5C-6-31 8-30.5 14.5-24.5C22-18 22-4 18 8C17.6 0 16.5-6 12.5-10.5C6-12 0-16-2.5-20.5C-5-14-13-9-15.5-5C-17-1-17.6 4-18 8Z',
    over: 'M-17.5 5C-17 16-12.6 24-13 36C-13.4 45-16 50-19.5 51C-24.5 48-25.5 42-24 33C-21.6 20-22.5 10-20.6-6ZM17.5 5C17 16 12.6 24 13 36C13.4 45 16 50 19.5 51C24.5 48 25.5 42 24 33C21.6 20 22.5 10 20.6-6Z',
  },
  bob: {
    behind: 'M-20-8C-25 6-25 18-21 25C-10 29 10 29 21 25C25 18 25 6 20-8C18-26-18-26-20-8Z',
    before:
      'M-17.5 17C-24 6-23.5-16-14.5-24C-6-31 7-31 14.5-24.5C23.5-16 24 6 17.5 17C18.4 6 17.5-3 15-9.5C7-8-7-8-15-9.5C-17.5-3-18.4 6-17.5 17Z',
  },
  bun: {
    behind: 'M-10-33C-10-41 10-41 10-33C10-25-10-25-10-33Z',
    before:
      'M-18.4 3C-21-8-21-18-13.5-24.5C-6-30.5 6-30.5 13.5-24.5C21-18 21-8 18.4 3C17.6-4 16-9.5 12.5-13.5C6-16.5 2-19 0-21.5C-2-19-6-16.5-12.5-13.5C-16-9.5-17.6-4-18.4 3Z',
  },
  ponytail: {
    behind: 'M9-26C22-32 33-20 31-4C30.4 8 33 14 29 24C24 20 20 10 21-2C21-12 16-16 9-17Z',
    before:
      'M-18.4 3C-21-8-21-18-13.5-24.5C-6-30.5 6-30.5 13.5-24.5C21-18 21-8 18.4 3C17.6-4 16.5-8.5 13.5-12C4-12-4-15.5-8-20C-9.5-15-14-11.5-15.6-8C-17-5-17.8 0-18.4 3Z',
  },
  pigtails: {
    behind: 'M-17-10C-31-14-36 0-30 16C-25 13-22 6-19 0ZM17-10C31-14 36 0 30 16C25 13 22 6 19 0Z',
    before:
      'M-18.6 1C-21-9-21-18-13.5-24C-6-29.5 6-29.5 13.5-24C21-18 21-9 18.6 1C17.8-4 16.5-7.5 14-9.5C6-8-6-8-14-9.5C-16.5-7.5-17.8-4-18.6 1Z',
  },
  fringe: {
    before:
      'M-18.8 3C-21.5-8-21-18-13.5-24C-6-29.5 6-29.5 13.5-24C21-18 21.5-8 18.8 3C18.2-2 17.4-5 16-8C11-6.5 8-7-11 -10.5C-13.5-8 -16-7-16.6-5C-17.8-2-18.2 0-18.8 3Z',
  },
};

/**
 * Heights count downwards from the middle of the face, so a larger number lies lower.
 */
function eyes(mood: Mood, child: boolean, wrinkled: boolean): string {
  // Half the distance between the eyes, their height and their size. The pupil is slightly taller
  // than wide: a size of 2.3 gives radii of about 2.1 and 2.6.
  const [apart, height, size] = child ? [7.6, 3, 2.3] : [7, 0.5, 1.9];
  // Offsets multiplied by `side` point outwards on both eyes, so one drawing serves for the pair.
  // The wrinkles of a grown face, for instance, begin at -11.5 and 11.5.
  const both = (draw: (x: number, side: number) => string) => draw(-apart, -1) + draw(apart, 1);
  const lines = wrinkled
    ? both((x, side) =>
        stroke(
          `M${x + side * 4.5} ${height + 1}l${side * 2.6}-1M${x + side * 4.5} ${height + 2.6}l${side * 2.4} .8`,
          features,
          0.6,
          { opacity: 0.35 },
        ),
      )
    : '';
  // The closed eye arches upwards here and sags when resting. A quadratic curve goes only half way
  // to its control point, so a rise of 3 lifts the middle by 1.5.
  if (mood === 'laugh') return lines + both((x) => stroke(`M${x - 2.8} ${height + 1}q2.8-3 5.6 0`, features, 1.4));
  if (mood === 'resting') return lines + both((x) => stroke(`M${x - 2.8} ${height}q2.8 2.4 5.6 0`, features, 1.4));
  if (mood === 'tired') {
    // Heavy lids and shadows under them.
    return both(
      (x, side) =>
        stroke(`M${x - side * 3} ${height + 0.6}Q${x} ${height + 2.6} ${x + side * 3} ${height + 1.2}`, features, 1.6) +
        stroke(`M${x - 2.6} ${height + 4}q2.6 1.8 5.2 0`, '#8c5f77', 1, { opacity: 0.5 }),
    );
  }
  return (
    lines +
    both(
      (x) => ellipse(x, height, size * 0.92, size * 1.15, features) + circle(x + 0.6, height - 0.8, size * 0.3, '#fff'),
    )
  );
}

/**
 * The offsets of a mood are added to the brow's height, so a negative one lifts that end. For a
 * worried grown face the inner end lies at -7.6 and the outer one at -5, which slants the brows up
 * towards the nose.
 */
function brows(mood: Mood, child: boolean, colour: string): string {
  const height = child ? -4 : -6;
  const [inner, outer] = {
    worried: [-1.6, 1],
    tired: [-1, 0.9],
    smile: [0, 0.4],
    laugh: [-0.6, 0.2],
    calm: [0, 0.3],
    resting: [0.4, 0.6],
  }[mood] as [number, number];
  return [-1, 1]
    .map((side) =>
      stroke(
        `M${side * 4.4} ${height + inner}Q${side * 7.4} ${height - 1.8} ${side * 10.4} ${height + outer}`,
        colour,
        1.3,
        { opacity: 0.85 },
      ),
    )
    .join('');
}

/**
 * The bend of the line makes the mood: a control point below the ends gives a smile, one above
 * them a worried mouth. For a smiling grown person the ends lie at 11.2 and the lowest point at
 * 13.4. `lip` does not colour the laugh, which is an open shape with teeth.
 */
function mouth(mood: Mood, child: boolean, lip: string): string {
  const y = child ? 10.5 : 12;
  switch (mood) {
    case 'laugh':
      return (
        shape(`M-5.6 ${y - 1.6}Q0 ${y - 0.6} 5.6 ${y - 1.6}C5 ${y + 5.4}-5 ${y + 5.4}-5.6 ${y - 1.6}Z`, '#a8404e') +
        shape(`M-4.6 ${y - 1.4}Q0 ${y - 0.6} 4.6 ${y - 1.4}L4 ${y + 0.6}Q0 ${y + 1.2}-4 ${y + 0.6}Z`, '#fff')
      );
    case 'smile':
      return stroke(`M-4.8 ${y - 0.8}Q0 ${y + 3.6} 4.8 ${y - 0.8}`, lip, 1.4);
    case 'calm':
    case 'resting':
      return stroke(`M-3.6 ${y}Q0 ${y + 1.6} 3.6 ${y}`, lip, 1.4);
    case 'worried':
      return stroke(`M-3.6 ${y + 1.6}Q0 ${y - 1.2} 3.6 ${y + 1.6}`, lip, 1.4);
    case 'tired':
      return stroke(`M-3 ${y + 1}Q0 ${y - 0.4} 3 ${y + 1}`, lip, 1.4);
  }
}

/**
 * The layers share one origin, so they need the same placement even though other things are drawn
 * between them.
 */
type HeadParts = {
  /** Belongs under neck and body. */
  readonly behind: string;
  /**
   * Ears, face and front hair. It is always filled, while the other two are empty strings for cuts
   * without such a part.
   */
  readonly before: string;
  /** Belongs over body and arms. */
  readonly over: string;
};

/** A head whose face is 45 high, its middle on 0, 0. */
export function head(look: HeadLook, pose: HeadPose = {}): HeadParts {
  const { mood = 'smile', faces = 0, tilt = 0, mask = false } = pose;
  const { child = false } = look;
  const tone = skin[look.skin];
  const hairFill = hairColour[look.hairColour];
  const cut = cuts[look.hair];
  const outline = facePaths[child ? 'child' : (look.face ?? 'usual')];
  // From a turn of 0.6 on, the ear on the side the face turns to disappears: with `faces` 1 the
  // right one goes and the left one stays. The ears are drawn before the outline, which covers
  // their inner halves.
  const ears = [-1, 1]
    .filter((side) => side * faces < 0.6)
    .map(
      (side) =>
        ellipse(side * 17.6, 2.5, 3.4, 4.6, tone.plain) +
        ellipse(side * 17.8, 2.8, 1.6, 2.6, tone.shade, { opacity: 0.7 }),
    )
    .join('');
  const cheeks = [-1, 1]
    .map((side) => ellipse(side * 11, child ? 7.5 : 7, 3.4, 2.2, '#f2857a', { opacity: 0.32 }))
    .join('');
  // The lenses are centred on x -7 and 7 at y 0.5, where a grown person's eyes lie.
  const glasses = look.glasses
    ? stroke(
        'M-12 .5a5 5 0 1 0 10 0a5 5 0 1 0-10 0M2 .5a5 5 0 1 0 10 0a5 5 0 1 0-10 0M-2 0Q0-1.4 2 0M-12 0L-17-1M12 0L17-1',
        '#4a5270',
        1.1,
      )
    : '';
  const nose = stroke(child ? 'M-1 6.6Q0 7.6 1 6.6' : 'M.4 2.6Q2.6 6.6 .2 7.6', tone.shade, 1.3);
  const cover = mask
    ? shape('M-12.5 4.5Q0 .5 12.5 4.5L12 13Q7 20.5 0 20.5T-12 13Z', '#dcebff') +
      stroke('M-12.5 5.5L-18 2M12.5 5.5L18 2', '#c3d7f5', 0.9) +
      stroke('M-8 9.5Q0 8 8 9.5M-8 13Q0 12 8 13', '#b4cdf2', 0.8)
    : '';
  // The turn is only a shift of the features, at most 4.6 units for `faces` between -1 and 1;
  // outline and hair stay in place. The mask comes last so that it lies over nose and glasses.
  const face = at(
    faces * 4.6,
    0,
    cheeks +
      nose +
      eyes(mood, child, look.wrinkles ?? false) +
      brows(mood, child, look.hairColour === 'white' || look.hairColour === 'grey' ? '#98a0b0' : hairFill) +
      (mask ? '' : mouth(mood, child, '#b5534f')) +
      glasses +
      cover,
  );
  // A faint light clipped to the front hair, moving a little with the face. The thin cut goes
  // without, as it leaves most of the scalp bare.
  const shine =
    cut.before && look.hair !== 'thin'
      ? clipped(cut.before, ellipse(-6 + faces * 4, -24, 15, 5.5, '#fff', { opacity: 0.1 }))
      : '';
  const turn = { turn: tilt };
  // Long hair hangs: it follows a tilted head only in part.
  const hanging = cut.over ? { turn: tilt * 0.45 } : turn;
  // With a tilt of 20 degrees, the long cut turns its hanging parts by 9 and the face by 20; the
  // other cuts turn as one piece. The hair behind gets a thin black layer to set it off from the
  // same colour in front.
  return {
    over: cut.over ? at(0, 0, shape(cut.over, hairFill), hanging) : '',
    behind: cut.behind
      ? at(0, 0, shape(cut.behind, hairFill) + shape(cut.behind, '#000', { opacity: 0.12 }), {
          ...hanging,
          // A ponytail is always at the far side of the face.
          mirrored: faces > 0,
        })
      : '',
    before: at(
      0,
      0,
      ears +
        shape(outline, tone.plain) +
        clipped(outline, face) +
        (cut.before ? shape(cut.before, hairFill) : '') +
        shine,
      turn,
    ),
  };
}
