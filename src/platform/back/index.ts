import { BackHandler, type NativeEventSubscription, Platform } from 'react-native';
import { type BackListener, listenToBack, pressBack } from './listeners';

let subscription: NativeEventSubscription | undefined;

/** Listens to the hardware key of Android. iPhones have none: there a swipe closes the screen. */
export function onBack(listener: BackListener, level?: number): () => void {
  if (Platform.OS === 'android') {
    // The system asks its newest listener first, and libraries register theirs at any time
    subscription?.remove();
    subscription = BackHandler.addEventListener('hardwareBackPress', () => pressBack());
  }
  return listenToBack(listener, level);
}
