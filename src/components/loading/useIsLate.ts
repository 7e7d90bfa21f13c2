import { useEffect, useState } from 'react';

/** Whether something has been waited for longer than `patience`, in milliseconds. */
export function useIsLate(patience: number, isWaiting = true): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [patience, isWaiting]);
  return isLate;
}
