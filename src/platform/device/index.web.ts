import { timeZone } from './timeZone';
import type { Device } from './types';

const ID_KEY = 'device-id';

/** A random id that this browser keeps: a fixed one would mark foreign devices as this one. */
function browserId(): string {
  try {
    const kept = localStorage.getItem(ID_KEY);
    if (kept) return kept;
    const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
      byte.toString(16).padStart(2, '0'),
    ).join('');
    localStorage.setItem(ID_KEY, made);
    return made;
  } catch {
    return 'XXXXXXXXX';
  }
}

const browser = /(Edg|Firefox|Chrome|Safari)\//.exec(navigator.userAgent)?.[1] ?? 'Browser';

export const device: Device = {
  os: 'web',
  systemVersion: '',
  appVersion: process.env.EXPO_PUBLIC_VERSION ?? '',
  buildNumber: '1',
  model: browser,
  name: browser,
  timeZone,
  uniqueId: async () => browserId(),
  userAgent: async () => navigator.userAgent,
};
