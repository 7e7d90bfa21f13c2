import type { ReactNode } from 'react';

export interface SlideProps {
  width: number;
  /** It only fills the end of an endless row: neither a screen reader nor the keyboard meets it. */
  isCopy: boolean;
  children: ReactNode;
}
