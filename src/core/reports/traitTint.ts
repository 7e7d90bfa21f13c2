import { knownValue } from './resultValue';
import { TOP_SCORE } from './scoreColor';

const bad = '#ffeaef';
const good = '#e9f8e5';

export interface Tint {
  colour: string;
  /** Of the shadow. */
  opacity: number;
}

/** What a card is tinted with for its score. */
export function traitTint(score: number | null | undefined, direction = -1): Tint {
  const known = knownValue(score, TOP_SCORE);
  if (known === undefined) return { colour: '#ededed', opacity: 0.3 };
  if (known >= 4 && known < 6) return { colour: '#19bbec', opacity: 0.11 };
  return { colour: known < 4 === (direction === 1) ? bad : good, opacity: 0.3 };
}
