/*
 * Joins six partial families into the one that is loaded for this folder; of two equal names the
 * later spread wins.
 */
import type { Family } from '../parts/svg';
import { advice } from './cancer_report/advice';
import { breast } from './cancer_report/breast';
import { doctorsQuestions } from './cancer_report/doctorsQuestions';
import { genetics } from './cancer_report/genetics';
import { icons } from './cancer_report/icons';
import { symptoms } from './cancer_report/symptoms';

export const drawings: Family = {
  ...icons,
  ...genetics,
  ...advice,
  ...symptoms,
  ...breast,
  ...doctorsQuestions,
};
