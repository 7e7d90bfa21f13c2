import { useEffect, useState } from 'react';
import { onKeyboardHeight } from '.';

/** How much of the window the keyboard covers, from the bottom. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboardHeight(setHeight), []);
  return height;
}
