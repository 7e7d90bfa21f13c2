/*
 * Gathers the eight shared families into one map.
 */
import type { Family } from '../parts/svg';
import { accountPages } from './common/accountPage';
import { badges } from './common/badges';
import { controls } from './common/controls';
import { emptyLists } from './common/emptyLists';
import { flags } from './common/flags';
import { grounds } from './common/grounds';
import { motions } from './common/motions';
import { scenes } from './common/scenes';

/**
 * Should two families use the same file name, the one spread later would win without any error.
 */
export const drawings: Family = {
  ...flags,
  ...badges,
  ...controls,
  ...grounds,
  ...motions,
  ...emptyLists,
  ...scenes,
  ...accountPages,
};
