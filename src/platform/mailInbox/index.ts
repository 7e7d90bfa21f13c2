import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { OpenMailInbox } from './types';

const NEW_TASK = 0x10000000;

const open = (): Promise<unknown> =>
  Platform.OS === 'ios'
    ? Linking.openURL('message:')
    : startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
        flags: NEW_TASK,
      });

export const openMailInbox: OpenMailInbox = () =>
  open().then(
    () => true,
    () => false,
  );
