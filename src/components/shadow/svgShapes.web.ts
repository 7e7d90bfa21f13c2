import type * as Shapes from 'react-native-svg';

/**
 * The browser's own elements: the attributes that shadows use are the same there, and the library's wrappers
 * would cost a page of cards a tenth of a second.
 */
const shape = <Name extends keyof typeof Shapes>(name: string) => name as unknown as (typeof Shapes)[Name];

export const Svg = shape<'Svg'>('svg');
export const Defs = shape<'Defs'>('defs');
export const LinearGradient = shape<'LinearGradient'>('linearGradient');
export const RadialGradient = shape<'RadialGradient'>('radialGradient');
export const Stop = shape<'Stop'>('stop');
export const Path = shape<'Path'>('path');
export const Rect = shape<'Rect'>('rect');
