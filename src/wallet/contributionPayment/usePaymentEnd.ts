import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { closeOpenQuestion } from '../../foundation/popup';

/** The service hears of a payment a little later than the customer. */
const WAIT = 2000;

type Page = NativeStackScreenProps<RouteParams, 'PaymentWebView'>;

/** How a gateway's page ends: once, whatever happens first. */
export function usePaymentEnd({ route: { params }, navigation }: Page) {
  const hasEnded = useRef(false);
  /** What the page says in a moment: the customer may have paid. */
  const [held, setHeld] = useState<'paid' | 'unpaid'>();
  const isHeld = held !== undefined;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wasSwiped = useRef(false);

  const end = (answer: Parameters<typeof params.answer>[0]) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    clearTimeout(timer.current);
    closeOpenQuestion();
    params.answer(answer);
    if (navigation.isFocused()) NavigationHelper.goBack();
  };

  /** The payment stays open: the project's page goes on with it. */
  const leave = () => {
    if (hasEnded.current || isHeld) return;
    hasEnded.current = true;
    NavigationHelper.navigate('DaoDetailScreen');
  };

  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        wasSwiped.current = action.type === 'POP';
      }),
    [navigation],
  );
  const close = useEffectEvent(() => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    clearTimeout(timer.current);
    // Something else has closed the page: what the gateway has said still counts
    if (held) params.answer(held);
    else if (wasSwiped.current) NavigationHelper.navigate('DaoDetailScreen');
  });
  useEffect(() => () => close(), []);

  return {
    isHeld,
    leave,
    giveUp: () => end('givenUp'),
    /** `hasPaid`: as the gateway says, if it says anything. */
    returned: (hasPaid: boolean | undefined) => {
      if (hasEnded.current || isHeld) return;
      closeOpenQuestion();
      if (hasPaid === false) return end('unpaid');
      const said = hasPaid ? 'paid' : 'unpaid';
      setHeld(said);
      timer.current = setTimeout(() => end(said), WAIT);
    },
  };
}
