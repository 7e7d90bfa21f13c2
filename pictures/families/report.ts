/*
 * Merges five picture maps into one family; if two held the same name, the later spread would win.
 */
import type { Family } from '../parts/svg';
import { breastCancer } from './report/breastCancer';
import { fitnessTypes } from './report/fitness';
import { icons } from './report/icons';
import { pages } from './report/pages';
import { scoreCurve } from './report/scoreCurve';

export const drawings: Family = { ...icons, ...scoreCurve, ...pages, ...breastCancer, ...fitnessTypes };
