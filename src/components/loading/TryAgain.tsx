import { useEffect, useEffectEvent, useState } from 'react';
import { useTexts } from '../../foundation/texts/useTexts';
import { network } from '../../platform/network';
import LoadNotice, { type LoadNoticeProps } from './LoadNotice';
import NoConnection from './NoConnection';

const ARROWS = 'M20 11a8.1 8.1 0 0 0 -15.5 -2m-.5 -4v4h4M4 13a8.1 8.1 0 0 0 15.5 2m.5 4v-4h-4';

/**
 * Stands in the place of what could not be loaded. Without a connection it says so, and it tries again by itself as
 * soon as there is one.
 */
export default function TryAgain(props: LoadNoticeProps) {
  const { t } = useTexts();
  const [isConnected, setConnected] = useState(true);
  const tryAgain = useEffectEvent(props.onPress);
  useEffect(() => {
    let wasConnected = true;
    return network.subscribe((connected) => {
      setConnected(connected);
      if (connected && !wasConnected) tryAgain();
      wasConnected = connected;
    });
  }, []);

  if (!isConnected) return <NoConnection {...props} />;
  return <LoadNotice {...props} text={t('have_error')} sign={ARROWS} testID="try-again" />;
}
