import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Screen readers go on from there. */
export const focusOn = (view: HostInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
