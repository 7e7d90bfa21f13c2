import { percentOfWidth } from '../../../foundation/theme/sizes';

/** What two tiles and the gap between them leave at each side. */
export const SIDE = percentOfWidth(4.3);
