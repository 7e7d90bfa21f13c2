import { useRef } from 'react';
import { type Press, sendOnce } from './sendOnce';

/** `sendOnce` for one button of a page, which remembers a press without an answer as long as it is open. */
export function useSendOnce() {
  const memory = useRef<unknown>(undefined);
  return <T, Sent, Before = undefined>(press: Omit<Press<T, Sent, Before>, 'memory'>) =>
    sendOnce({ ...press, memory: memory as Press<T, Sent, Before>['memory'] });
}
