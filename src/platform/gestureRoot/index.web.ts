/** Browsers need no root for gestures, and the library would double the first load. */
export { View as GestureRoot } from 'react-native';
