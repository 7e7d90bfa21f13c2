import { useEffect, useRef } from 'react';
import { Vibration } from 'react-native';
import type { CodeScannerProps } from './types';

/** A camera reports the same code many times a second: hands on the first one of each time that it reads. */
export function useOneCode({ isReading, onCode }: CodeScannerProps): (text: string) => void {
  const isWaiting = useRef(false);
  useEffect(() => {
    isWaiting.current = isReading;
  }, [isReading]);

  return (text) => {
    const code = text.trim();
    if (!code || !isWaiting.current) return;
    isWaiting.current = false;
    Vibration.vibrate();
    onCode(code);
  };
}
