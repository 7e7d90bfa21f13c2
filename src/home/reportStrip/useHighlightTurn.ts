import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useHold } from '../../components/lists/useHold';
import { useReducedMotion, useScreenReader } from '../../platform/assistance/useAssistance';

const TURN_MS = 5000;

/**
 * Counts up as long as the page is looked at. What is in use or read aloud doesn't change under the reader, and nothing
 * changes for whoever wants less motion: the row that follows the count takes `holdProps`.
 */
export function useHighlightTurn() {
  const isFocused = useIsFocused();
  const isReducedMotion = useReducedMotion();
  const isReadAloud = useScreenReader();
  const [turn, setTurn] = useState(0);
  const { holdProps, isHeld } = useHold();
  const countUp = useEffectEvent(() => {
    if (!isHeld()) setTurn((last) => last + 1);
  });
  const turns = isFocused && !isReducedMotion && !isReadAloud;

  useEffect(() => {
    if (!turns) return;
    const timer = setInterval(() => countUp(), TURN_MS);
    return () => clearInterval(timer);
  }, [turns]);

  return { turn, holdProps };
}
