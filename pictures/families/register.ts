/*
 * Maps one picture name to a done sign drawn at 36, 36.
 */
import { resultSign } from '../parts/signs';
import { at, type Family } from '../parts/svg';

export const drawings: Family = { 'ic_register_done.png': () => at(36, 36, resultSign('done', 35)) };
