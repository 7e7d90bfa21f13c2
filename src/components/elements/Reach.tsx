import { View } from 'react-native';
import type { ReachProps } from './ReachProps';

/** What is drawn, and out of reach for keyboard and screen reader while it `isHidden`. */
export default function Reach({ isHidden, ...view }: ReachProps) {
  return (
    <View {...view} aria-hidden={isHidden} importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'} />
  );
}
