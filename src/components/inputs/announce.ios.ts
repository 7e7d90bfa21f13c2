import { AccessibilityInfo } from 'react-native';

/** iPhones know no live regions. */
export const announce = (message: string): void => AccessibilityInfo.announceForAccessibility(message);
