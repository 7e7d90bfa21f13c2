import { useEffect } from 'react';
import { useIsInFront } from '../../core/request/useIsInFront';
import { useTexts } from '../../foundation/texts/useTexts';
import { announce } from '../../platform/assistance/announce';
import { useButtonsStill } from '../floating/freeScreens';

/** What is there at once needs no words. */
const PATIENCE = 400;

/** However many parts of a page load, it is said once. */
let loading = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Tells those who can't see it that something loads on the page in front. Returns the words. */
export function useSpokenLoading(isLoading = true): string {
  const { t } = useTexts();
  const isSpoken = useIsInFront() && isLoading;
  const words = t('loading');
  useButtonsStill(isLoading);
  useEffect(() => {
    if (!isSpoken) return;
    loading += 1;
    if (loading === 1) timer = setTimeout(() => announce(words), PATIENCE);
    return () => {
      loading -= 1;
      if (loading === 0) clearTimeout(timer);
    };
  }, [isSpoken, words]);
  return words;
}
