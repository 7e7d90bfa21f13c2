import type { TestItem, TestReport } from '../../../core/reports/records';
import { inBand, TOP_SCORE } from '../../../core/reports/scores';
import { countText, knownValue } from '../../../core/reports/values';
import { arrayFormat } from '../../../foundation/formats/lists';

const adultAxes = ['IQ', 'Risk', 'Extraversion', 'Neuroticism', 'EQ'];
const childAxes = ['IQ', 'Cognitive', 'Music', 'Language', 'EQ'];

/** The potentials of a profile in the order of their axes; what has no axis is left out. */
export function sortDataIntel({ service, test_sections: sections }: TestReport): TestItem[] {
  const items = arrayFormat(sections?.[0]?.test_items);
  return (service?.is_kid_service ? childAxes : adultAxes).flatMap(
    (axis) => items.find(({ category }) => category?.score_mapper_id === axis) ?? [],
  );
}

export type Face = 'sad' | 'neutral' | 'smile' | 'smile_violet' | 'smile_grapefruit' | 'smile_yellow';

interface Tone {
  /** Of the sector, from the middle outwards. */
  sector: readonly [inner: string, outer: string];
  box: string;
  badge: string;
  face?: Face;
}

type Bands = readonly [low: Tone, middle: Tone, high: Tone];

const good: Tone = { sector: ['#6bc34a', '#add99c'], box: '#d0e6b6', badge: '#88c44e', face: 'smile' };
const average: Tone = { sector: ['#00a7ff', '#b3e5ff'], box: '#cce8ff', badge: '#42acfc', face: 'neutral' };
const bad: Tone = { sector: ['#ff4e6a', '#fac8d0'], box: '#f7e1e1', badge: '#dc5f5f', face: 'sad' };
const neither: Bands = [
  { sector: ['#6f74e2', '#b5b8f5'], box: '#d9deff', badge: '#6d77e3', face: 'smile_violet' },
  { sector: ['#e07b04', '#f2ca9b'], box: '#f5cf98', badge: '#e39c29', face: 'smile_grapefruit' },
  { sector: ['#efa705', '#fadfa2'], box: '#f7ecbf', badge: '#e5c745', face: 'smile_yellow' },
];
const unknown: Tone = { sector: ['#d7dbe3', '#eef0f4'], box: '#eef0f4', badge: '#9aa3b5' };

const tones: Partial<Record<number, Bands>> = { '1': [bad, average, good], '-1': [good, average, bad] };

/** 1 a high score is good, -1 a low one, anything else neither. */
export const toneOf = (score: number | undefined, direction = 0): Tone =>
  inBand('potential', score, tones[direction] ?? neither) ?? unknown;

interface Place {
  x: number;
  y: number;
}

interface RadarItem {
  item: TestItem;
  /** As people read it. */
  score: string;
  tone: Tone;
  /** Where the score stands, from the middle of the chart. */
  point: Place;
  axis: readonly [Place, Place];
  sector: readonly Place[];
  box: {
    /** Of its middle, from that of the chart. */
    x: number;
    /** The edge beside the point: the upper one when it hangs below. */
    y: number;
    hangsBelow: boolean;
  };
}

const at = (angle: number, distance: number): Place => ({
  x: distance * Math.sin(angle),
  y: -distance * Math.cos(angle),
});

/** In the usual window, as is the size of the boxes. */
export const CHART_HEIGHT = 290;
const RINGS = 11;
const BOX = 88;
/** Between the two lower boxes, and beside the upper one. */
const LOWER_GAP = 8;
const UPPER_GAP = 4;
/** A box is about as high as this: badge and two lines. */
const BOX_HEIGHT = 92;
/** Long names take three lines; below what stands above it there is some air. */
const HIGHEST_BOX = 116;

/** How far a low score moves its box away from the middle, by the place of its axis. */
function shiftOf(place: number, score: number): number {
  const divisor = score || 1;
  if (place === 1 && score <= 4) return 30 / divisor;
  if (place === 2 && score <= 4) return 45 / divisor;
  if ((place === 3 && score <= 4) || (place === 4 && score <= 5)) return -45 / divisor;
  return 0;
}

/** Boxes that would touch move apart sideways; their points stay. */
function spread(items: RadarItem[], unit: number): void {
  const [top, right, lowerRight, lowerLeft, left] = items.map(({ box }) => box);
  if (lowerRight && lowerLeft) {
    const missing = (BOX + LOWER_GAP) * unit - Math.abs(lowerRight.x - lowerLeft.x);
    const isNear = Math.abs(lowerRight.y - lowerLeft.y) < BOX_HEIGHT * unit;
    if (missing > 0 && isNear) {
      lowerRight.x += missing / 2;
      lowerLeft.x -= missing / 2;
    }
  }
  if (!top) return;
  const beside = (BOX + UPPER_GAP) * unit;
  const isNear = (box: RadarItem['box']) => !box.hangsBelow && Math.abs(box.y - top.y) < BOX_HEIGHT * unit;
  if (right && isNear(right)) right.x = Math.max(right.x, top.x + beside);
  if (left && isNear(left)) left.x = Math.min(left.x, top.x - beside);
}

/** All that the radar draws, for a window `unit` times as wide as the usual one. */
export function radarModel(items: readonly TestItem[], unit: number) {
  const radius = (260 * unit) / 2;
  const count = items.length;
  const angleOf = (place: number) => (2 * Math.PI * place) / count;
  const scores = items.map(({ result_score }) => knownValue(result_score, TOP_SCORE));
  const distances = scores.map((score = 0) => ((score + 1) * radius) / RINGS);
  const pointOf = (place: number) => {
    const around = (place + count) % count;
    return at(angleOf(around), distances[around] ?? 0);
  };

  const drawn = items.map((item, place): RadarItem => {
    const angle = angleOf(place);
    const point = pointOf(place);
    const score = scores[place];
    const distance = distances[place] ?? 0;
    const hangsBelow = place === 2 || place === 3;
    const side = (turn: number) => (count > 2 ? pointOf(place + turn) : at(angle + (turn * Math.PI) / 5, distance / 2));
    return {
      item,
      score: countText(item.result_score, TOP_SCORE),
      tone: toneOf(score, item.higher_is_better),
      point,
      axis: [at(angle, radius / 10), at(angle, radius)],
      sector: [side(-1), point, side(1), { x: 0, y: 0 }],
      box: {
        x: (((score ?? 0) + 1) * radius * Math.sin(angle)) / 10.5 + shiftOf(place, score ?? 0) * unit,
        y: point.y + (hangsBelow ? 20 : -20) * unit,
        hangsBelow,
      },
    };
  });
  spread(drawn, unit);

  return {
    items: drawn,
    radius,
    rings: Array.from({ length: RINGS + 1 }, (_, index) => (index * radius) / RINGS),
    /** Above the chart: the first point stays at one height, unless another box would lie over what stands there. */
    above: Math.max(
      80 * unit - radius + (((scores[0] ?? 0) + 2) * radius) / RINGS,
      ...drawn.slice(1).map(({ box }) => ((box.hangsBelow ? 0 : HIGHEST_BOX) - CHART_HEIGHT / 2) * unit - box.y),
    ),
  };
}
