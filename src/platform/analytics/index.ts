/*
 * Passes counts on to Firebase, whose module is imported only when a call needs it.
 */
import { hasFirebase } from '../firebase';
import type { Analytics } from './types';

type Firebase = typeof import('@react-native-firebase/analytics');

/**
 * A failed import is caught as well as a failed call, so callers may drop the promise.
 */
async function withFirebase(use: (firebase: Firebase) => Promise<void>): Promise<void> {
  if (!hasFirebase) return;
  try {
    await use(await import('@react-native-firebase/analytics'));
  } catch {
    // Nobody waits for a count
  }
}

export const analytics: Analytics = {
  start: () => {
    withFirebase((firebase) => firebase.setAnalyticsCollectionEnabled(firebase.getAnalytics(), true));
  },
  log: (name, params) => {
    withFirebase(async (firebase) => firebase.logEvent(firebase.getAnalytics(), name, params));
  },
};
