import { useEffect } from 'react';
import { useTexts } from '../../foundation/texts/useTexts';
import { announce } from '../../platform/assistance/announce';

/** What is there at once needs no words. */
const PATIENCE = 400;

/** However many parts of a page load, it is said once. */
let loading = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Tells those who can't see it that something loads. Returns the words. */
export function useSpokenLoading(isLoading = true): string {
  const { t } = useTexts();
  const words = t('loading');
  useEffect(() => {
    if (!isLoading) return;
    loading += 1;
    if (loading === 1) timer = setTimeout(() => announce(words), PATIENCE);
    return () => {
      loading -= 1;
      if (loading === 0) clearTimeout(timer);
    };
  }, [isLoading, words]);
  return words;
}
