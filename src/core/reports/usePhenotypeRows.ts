import { useEffect, useRef, useState } from 'react';
import { shuffledPhenotypes } from './phenotypes';

const PAGE = 5;

/** All traits in a random order, five more at a time; more of them come after a pause in which a spinner shows. */
export function usePhenotypeRows(pause: number) {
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
    }, pause);
  };

  /** With the same first rows in another order. */
  const shuffle = () => {
    clearTimeout(timer.current);
    setAdding(false);
    setShuffled(shuffledPhenotypes());
    setCount(PAGE);
  };

  return { rows: shuffled.slice(0, count), isAdding, addRows, shuffle };
}
