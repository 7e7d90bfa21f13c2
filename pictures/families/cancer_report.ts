import type { Family } from '../parts/svg';
import { genetics } from './cancer_report/genetics';
import { icons } from './cancer_report/icons';

export const drawings: Family = { ...icons, ...genetics };
