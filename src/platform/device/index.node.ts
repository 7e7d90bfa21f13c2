import type { Device } from './types';

/** The device that tests run on; they may change it. */
export const device: Device = {
  os: 'android',
  systemVersion: '14',
  appVersion: '2.10.9',
  buildNumber: '1',
  model: 'Test phone',
  name: 'Phone of a tester',
  timeZone: () => 'Asia/Ho_Chi_Minh',
  uniqueId: async () => 'test-device',
  userAgent: async () => 'test-browser',
};
