export { Defs, LinearGradient, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
