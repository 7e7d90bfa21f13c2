/*
 * Opens the mail application by address on iPhones and by intent otherwise.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { OpenMailInbox } from './types';

const NEW_TASK = 0x10000000;

export const openMailInbox: OpenMailInbox = async () => {
  try {
    // Awaited inside the try, so that a rejection becomes false instead of reaching the caller.
    if (Platform.OS === 'ios') await Linking.openURL('message:');
    else {
      await startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
        flags: NEW_TASK,
      });
    }
    return true;
  } catch {
    return false;
  }
};
