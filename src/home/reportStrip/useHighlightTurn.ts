import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const TURN_MS = 5000;

/** Counts up as long as the page is looked at. */
export function useHighlightTurn(): number {
  const isFocused = useIsFocused();
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => setTurn((last) => last + 1), TURN_MS);
    return () => clearInterval(timer);
  }, [isFocused]);

  return turn;
}
