import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RaisedCardProps {
  width: number;
  /** Around the card. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
