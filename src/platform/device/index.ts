/*
 * Describes the phone by what Expo's modules report, with an empty string for most values that the
 * system withholds.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import { timeZone } from './timeZone';
import type { Device } from './types';

const os = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  os,
  systemVersion: ExpoDevice.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  model: ExpoDevice.modelName ?? '',
  name: ExpoDevice.deviceName ?? '',
  timeZone,
  uniqueId: async () =>
    (os === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? 'XXXXXXXXX',
  // Without a model the system's name takes its place: on version 14 that gives `Mozilla/5.0
  // (android; android 14)`.
  userAgent: async () => `Mozilla/5.0 (${ExpoDevice.modelName ?? os}; ${os} ${ExpoDevice.osVersion ?? ''})`,
};
