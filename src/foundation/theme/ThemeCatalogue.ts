export { Constant } from '../constants';
export { Colors } from './Colors';
export { Dimens } from './Dimens';
export { Fonts } from './Fonts';
export { GlobalStyles } from './GlobalStyles';
export { Images } from './Images';
export { Svgxmls } from './Svgxmls';
