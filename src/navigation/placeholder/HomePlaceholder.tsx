import { type ComponentProps, useEffect } from 'react';
import { usePushMessages } from '../../core/push/usePushMessages';
import { useWaitingActions } from '../../core/push/useWaitingActions';
import { useAppDispatch } from '../../core/store/hooks';
import { actionGetAllNeed } from '../../core/store/sharedActions';
import PlaceholderScreen from './PlaceholderScreen';

/** What the home tab does besides being drawn. */
export default function HomePlaceholder(props: ComponentProps<typeof PlaceholderScreen>) {
  const dispatch = useAppDispatch();
  usePushMessages();
  useWaitingActions();
  useEffect(() => {
    dispatch(actionGetAllNeed());
  }, [dispatch]);
  return <PlaceholderScreen {...props} />;
}
