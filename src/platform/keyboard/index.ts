import { Dimensions, Keyboard, type KeyboardEvent, Platform } from 'react-native';
import type { OnKeyboardHeight } from './types';

// iPhones tell it before the keyboard moves, Android once it has
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Android leaves the system's own bar out of the keyboard's height. */
const heightOf = ({ endCoordinates }: KeyboardEvent): number =>
  Platform.OS === 'ios' ? endCoordinates.height : Dimensions.get('screen').height - endCoordinates.screenY;

export const onKeyboardHeight: OnKeyboardHeight = (listener) => {
  const subscriptions = [
    Keyboard.addListener(SHOW, (event) => listener(heightOf(event))),
    Keyboard.addListener(HIDE, () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};
