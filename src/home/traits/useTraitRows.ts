import { useEffect, useRef, useState } from 'react';
import { shuffledPhenotypes } from '../../core/reports/phenotypes';

const PAGE = 5;
const ADDING_MS = 200;

/** The traits under the cards: all of them in a random order, five more at a time. */
export function useTraitRows() {
  const [shuffled, setShuffled] = useState(shuffledPhenotypes);
  const [count, setCount] = useState(PAGE);
  const [isAdding, setAdding] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const addRows = () => {
    if (isAdding || count >= shuffled.length) return;
    setAdding(true);
    timer.current = setTimeout(() => {
      setCount((shown) => shown + PAGE);
      setAdding(false);
    }, ADDING_MS);
  };

  const startAnew = () => {
    clearTimeout(timer.current);
    setAdding(false);
    setShuffled(shuffledPhenotypes());
    setCount(PAGE);
  };

  return { traits: shuffled.slice(0, count), isAdding, addRows, startAnew };
}
