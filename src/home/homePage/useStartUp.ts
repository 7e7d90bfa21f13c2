import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { usePushMessages } from '../../core/push/usePushMessages';
import { useWaitingActions } from '../../core/push/useWaitingActions';
import { trackLog, versionCheckUpdate } from '../../core/session/updatePrompt';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { actionGetAllNeed, actionHomeLoaded } from '../../core/store/sharedActions';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { isHomeReady, isUserKnown } from './conditions';
import { showOpeningOffer } from './openingOffer';
import { useLoadUntilKnown } from './useLoadUntilKnown';

function useUpdateCheck(): void {
  useEffect(() => {
    versionCheckUpdate();
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') versionCheckUpdate();
      else if (state === 'inactive' || state === 'background') logEvent(AnalyticTracking.GO_BACKGROUND_STATE);
    });
    return () => listener.remove();
  }, []);
}

/** Once a mount, however often effects run. */
function useOpeningOffer(announce: (isShown: boolean) => void): void {
  const isMounted = useRef(false);
  const isOpened = useRef(false);

  useEffect(() => {
    isMounted.current = true;
    if (!isOpened.current) {
      isOpened.current = true;
      showOpeningOffer(() => isMounted.current, announce);
    }
    return () => {
      isMounted.current = false;
    };
  }, [announce]);
}

/** All texts of the service come in the language of the client, so a change of it loads them anew. */
function useHomeLoad(): void {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ app }) => app.language);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the load reads the language by itself
  useEffect(() => {
    dispatch(actionGetAllNeed());
  }, [dispatch, language]);
}

const LONGEST_WAIT_MS = 3000;

/** Whatever is still missing by then comes when it comes. */
function useHomeInTime(): void {
  const dispatch = useAppDispatch();
  const isWaiting = useAppSelector((state) => isUserKnown(state) && !isHomeReady(state));
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => dispatch(actionHomeLoaded({ hasSessions: false })), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isWaiting]);
}

/**
 * What a signed-in customer's client does first, in this order; the answers come in any. Tells whether the free
 * sessions for questions are announced.
 */
export function useStartUp() {
  const [announcBook, setAnnouncBook] = useState(false);

  useUpdateCheck();
  useOpeningOffer(setAnnouncBook);
  usePushMessages();
  useEffect(() => {
    trackLog();
  }, []);
  useWaitingActions();
  useHomeLoad();
  useHomeInTime();
  useLoadUntilKnown();

  return { announcBook, setAnnouncBook };
}
