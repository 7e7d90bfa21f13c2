import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { readPayment } from '../../core/payments/readPayment';
import type { PaymentRequest } from '../../core/payments/records';
import { PaymentStatus } from '../../foundation/constants/commerce';
import { logEvent } from '../../foundation/logEvent';
import { useReturnToFront } from './useReturnToFront';

/** Between two looks at a payment that is still on its way. */
const PAUSE = 5000;

/**
 * What the service says of a payment: read on opening if wanted, at each return to the client, and again and again as long
 * as it is on its way and the page is in front. What was read before stays when nothing comes.
 */
export function usePaymentStatus(uuid: string | undefined, { isReadAtOnce }: { isReadAtOnce: boolean }) {
  const [request, setRequest] = useState<PaymentRequest>();
  const [state, setState] = useState<'waiting' | 'reading' | 'read' | 'failed'>(isReadAtOnce ? 'reading' : 'waiting');
  const isFocused = useIsFocused();
  const run = useRef(0);
  const [look, setLook] = useState(0);

  const read = async (isQuiet = false): Promise<PaymentRequest | undefined> => {
    run.current += 1;
    const own = run.current;
    if (!isQuiet) setState('reading');
    const { is, body } = await readPayment(uuid, { tries: 1 });
    // A newer read, or the end of the screen
    if (own !== run.current || is === 'ended') return undefined;
    logEvent(body ? 'GET_CURRENT_STRANSACTION' : 'GET_CURRENT_STRANSACTION_FAIL', { data: body });
    if (body) setRequest(body);
    setState(body ? 'read' : 'failed');
    setLook((former) => former + 1);
    return body;
  };

  const begin = useEffectEvent(() => isReadAtOnce && void read());
  useEffect(() => {
    begin();
    return () => {
      run.current = -1;
    };
  }, []);
  useReturnToFront(() => void read());

  const readAgain = useEffectEvent(() => void read(true));
  const isPending = request?.status === PaymentStatus.NEW && state !== 'reading';
  // biome-ignore lint/correctness/useExhaustiveDependencies: each look that finds it pending leads to another one
  useEffect(() => {
    if (!isPending || !isFocused) return undefined;
    const timer = setTimeout(() => readAgain(), PAUSE);
    return () => clearTimeout(timer);
  }, [isPending, isFocused, look]);

  return {
    request,
    isReading: state === 'reading' || state === 'waiting',
    hasFailed: state === 'failed',
    read: () => read(),
  };
}
