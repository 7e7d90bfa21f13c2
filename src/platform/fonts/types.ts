import type { Fonts } from '../../foundation/theme/Fonts';

/** The name of one of the theme's faces. */
export type Face = (typeof Fonts)[keyof typeof Fonts];
