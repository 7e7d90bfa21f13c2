import type { ViewStyle } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';

const side = Dimens.navBarHeight - Dimens.navBarPaddingTop;

/** A square as high as the bar below the system's own. */
export const itemBox: ViewStyle = { width: side, height: side, justifyContent: 'center' };
