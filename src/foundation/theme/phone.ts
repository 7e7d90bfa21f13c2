import { Dimensions, Platform, StatusBar } from 'react-native';

/** What the theme's sizes follow. */
export interface Phone {
  os: string;
  /** Android's API level, 0 elsewhere. */
  apiLevel: number;
  /** Height of Android's status bar, 0 elsewhere. */
  statusBarHeight: number;
  width: number;
  height: number;
}

const window = Dimensions.get('window');

/** Read once, before the first style is made: turning the phone or resizing the window changes no size. */
export const phone: Phone = {
  os: Platform.OS,
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  statusBarHeight: StatusBar.currentHeight ?? 0,
  // A page that a browser opens in the background may have no size yet
  width: window.width || 375,
  height: window.height || 812,
};
