import type { Family } from '../parts/svg';
import { icons } from './report/icons';
import { scoreCurve } from './report/scoreCurve';

export const drawings: Family = { ...icons, ...scoreCurve };
