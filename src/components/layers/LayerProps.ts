import type { ReactNode } from 'react';

export interface LayerProps {
  isCovered: boolean;
  /** What lies under it can't be used. */
  holdsUser?: boolean;
  /**
   * What is uncovered takes no press at once: the second tap of a double tap was meant for what has closed. Not so for
   * what people turn to by themselves.
   */
  isReturnedTo?: boolean;
  /** It opens where somebody has just pressed: the second tap of a double tap would press its own button there. */
  isOpenedByPress?: boolean;
  /** It fills the client, and somebody has turned to it. */
  isPage?: boolean;
  /** What Back does there; on iPhones the gesture of the screen reader that stands for it. */
  onEscape?: () => void;
  children: ReactNode;
}
