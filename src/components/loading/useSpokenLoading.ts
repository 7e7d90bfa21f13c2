import { useEffect } from 'react';
import { useTexts } from '../../foundation/texts/useTexts';
import { announce } from '../../platform/assistance/announce';

/** What is there at once needs no words. */
const PATIENCE = 400;

/** Tells those who can't see it that something loads. Returns the words. */
export function useSpokenLoading(isLoading = true): string {
  const { t } = useTexts();
  const words = t('loading');
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => announce(words), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading, words]);
  return words;
}
