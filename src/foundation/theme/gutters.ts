/*
 * Works out spacing, radius and box styles from their names instead of listing every combination.
 * The types and `gutterOf` draw on the same two tables, so a new size or suffix reaches both the
 * checked names and the styles. `lazyStyles` calls `gutterOf` at the first read of a name and
 * keeps the answer.
 */
import { lazyStyles } from './lazyStyles';
import { MetricsSizes } from './metrics';

const SUFFIXES = {
  BMargin: ['marginBottom'],
  TMargin: ['marginTop'],
  RMargin: ['marginRight'],
  LMargin: ['marginLeft'],
  VMargin: ['marginVertical'],
  HMargin: ['marginHorizontal'],
  Padding: ['padding'],
  BPadding: ['paddingBottom'],
  TPadding: ['paddingTop'],
  RPadding: ['paddingRight'],
  LPadding: ['paddingLeft'],
  VPadding: ['paddingVertical'],
  HPadding: ['paddingHorizontal'],
  Radius: ['borderRadius'],
  TRadius: ['borderTopLeftRadius', 'borderTopRightRadius'],
  TLRadius: ['borderTopLeftRadius'],
  BRRadius: ['borderBottomRightRadius'],
  BRadius: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
  LRadius: ['borderBottomLeftRadius', 'borderTopLeftRadius'],
  RRadius: ['borderBottomRightRadius', 'borderTopRightRadius'],
  TDiagonal: ['borderBottomLeftRadius', 'borderTopRightRadius'],
  Height: ['height'],
  Width: ['width'],
  Diameter: ['width', 'height'],
} as const;

type Size = keyof typeof MetricsSizes;
type Suffix = keyof typeof SUFFIXES;
type Property = (typeof SUFFIXES)[Suffix][number];

type GutterName = `${Size}${Suffix}`;

/** Only what views, texts and pictures have in common, so that each of them takes every entry. */
type GutterStyle = { [Name in Property]?: number };

function gutterOf(name: string): GutterStyle | undefined {
  // The digits are taken greedily: `size10TMargin` splits into `size10` and `TMargin`. A bare
  // `size10` splits into `size1` and `0`, which is no suffix, so the next check turns it away.
  const [, size = '', suffix = ''] = /^(size\d+)(\w+)$/.exec(name) ?? [];
  if (!Object.hasOwn(MetricsSizes, size) || !Object.hasOwn(SUFFIXES, suffix)) return undefined;
  const value = MetricsSizes[size as Size];
  return Object.fromEntries(SUFFIXES[suffix as Suffix].map((property) => [property, value]));
}

/** Every size with every suffix: `size10TMargin`, `size4Radius`, `size60Diameter`. */
export const Gutters = lazyStyles<Record<GutterName, GutterStyle>>(gutterOf);
