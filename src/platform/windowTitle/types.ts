export interface WindowTitle {
  /** What the window is called while a page is in front. */
  of: (page: string | undefined) => string;
  setHeading: (page: string, heading: string, isInFront: boolean) => void;
}
