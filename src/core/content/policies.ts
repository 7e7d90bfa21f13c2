/** A step of a process. */
export interface ProcessStep {
  title: string;
  text: string;
  /** Makes it a question: what holds when the picture goes on below, and the step that follows otherwise. */
  question?: {
    next: string;
    other: string;
    /** Counted from 0. */
    to: number;
    /** The same for those who read. */
    inWords: string;
  };
}

/** A part of a document; each of its members may be missing. */
export interface PolicySection {
  title?: string;
  /** Follows the title in the same paragraph. */
  subtitle?: string;
  /** Markup. */
  content?: string;
  /** A picture of the asset server's folder "gene-policy", without its ending. */
  image?: string;
  /** What the picture shows. */
  steps?: readonly ProcessStep[];
}

/** Fetches a document when it is opened. */
export type LoadPolicy = () => Promise<{ default: readonly PolicySection[] }>;
