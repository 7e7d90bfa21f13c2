import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { bookingCard } from '../consultation/bookingCard';

export interface HomePlace {
  page: RefObject<ScrollView | null>;
  /** Begins where the page does. */
  content: RefObject<View | null>;
}

/** How far below the top of the window the card stands, unless the page begins with it. */
export const CARD_TOP = scale(120);

/** Scrolls the home page to the card on which free sessions are booked, and tells how far from the top it is then. */
export function revealCard({ page, content }: HomePlace, onRevealed: (top: number) => void): void {
  content.current?.measureInWindow((_, contentTop) => {
    bookingCard.current?.measureInWindow((__, cardTop) => {
      const place = cardTop - contentTop;
      page.current?.scrollTo({ y: Math.max(place - CARD_TOP, 0), animated: false });
      onRevealed(Math.min(place, CARD_TOP));
    });
  });
}
