export interface WindowTitle {
  /** What the window is called while a page is in front; `otherwise` names a page without a heading. */
  of: (page: string | undefined, otherwise?: string) => string;
  setHeading: (page: string, heading: string, isInFront: boolean) => void;
}
