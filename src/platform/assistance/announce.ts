import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say something that nobody has moved to. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
