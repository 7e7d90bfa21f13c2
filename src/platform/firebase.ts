import Constants from 'expo-constants';

/** Whether this build has Firebase's key files. Without them nothing of Firebase may be loaded: it throws. */
export const hasFirebase = Boolean(Constants.expoConfig?.extra?.firebase);
