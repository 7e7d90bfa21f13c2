import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the theme's sizes follow. */
export interface Phone {
  os: string;
  /** What Android's own bars cover of the window, 0 elsewhere. */
  insets: { top: number; bottom: number };
  width: number;
  height: number;
}

const window = Dimensions.get('window');

/** The code may start before Android has a window to measure; then the usual bars, with three buttons, are kept free. */
const androidInsets = () => initialWindowMetrics?.insets ?? { top: StatusBar.currentHeight || 24, bottom: 48 };

/** Read once, before the first style is made: turning the phone or resizing the window changes no size. */
export const phone: Phone = {
  os: Platform.OS,
  insets: Platform.OS === 'android' ? androidInsets() : { top: 0, bottom: 0 },
  // A page that a browser opens in the background may have no size yet
  width: window.width || 375,
  height: window.height || 812,
};
