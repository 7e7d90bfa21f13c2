import type { TextKey } from './keys';

/** From January on. */
export const monthNames: readonly TextKey[] = [
  'moment.month1',
  'moment.month2',
  'moment.month3',
  'moment.month4',
  'moment.month5',
  'moment.month6',
  'moment.month7',
  'moment.month8',
  'moment.month9',
  'moment.month10',
  'moment.month11',
  'moment.month12',
];
