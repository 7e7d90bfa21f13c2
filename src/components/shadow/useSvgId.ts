import { useId } from 'react';

/**
 * A name for a gradient. Each drawing has its own: browsers take the first one of a name, and draw nothing when that
 * stands on a screen that is covered.
 */
export const useSvgId = (): string => `g${useId().replace(/\W/g, '')}`;
