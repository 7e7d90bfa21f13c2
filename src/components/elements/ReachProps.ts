import type { ViewProps } from 'react-native';

export interface ReachProps extends Omit<ViewProps, 'aria-hidden' | 'importantForAccessibility'> {
  isHidden: boolean;
}
