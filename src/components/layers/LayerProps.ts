import type { ReactNode } from 'react';

export interface LayerProps {
  isCovered: boolean;
  /** What lies under it can't be used. */
  holdsUser?: boolean;
  /** What Back does there; on iPhones the gesture of the screen reader that stands for it. */
  onEscape?: () => void;
  children: ReactNode;
}
