import type { ComponentType } from 'react';

interface FilmProps {
  address: string;
  /** A picture's address: it shows until the film does, and stays if that cannot be played. */
  poster?: string;
  /** What screen readers call the film. */
  label: string;
}

/**
 * Plays a film again and again, silent at first, as large as its parent and never cut. Where the user has asked for
 * less motion it waits for a press, which also pauses it.
 */
export type Film = ComponentType<FilmProps>;
