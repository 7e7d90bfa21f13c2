/*
 * Maps three file names to round signs at fixed centres, each with a radius just short of its
 * centre's distance from the edge.
 */
import { resultSign } from '../parts/signs';
import { at, type Family } from '../parts/svg';
import { coin } from '../parts/things';

export const drawings: Family = {
  'ic_doru.png': () => at(12, 12, coin(11.5, 'D')),
  'ic_success.png': () => at(36, 36, resultSign('done', 35)),
  'ic_error.png': () => at(36, 36, resultSign('failed', 35)),
};
