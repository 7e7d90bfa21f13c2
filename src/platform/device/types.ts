/** Facts about the phone or browser, the same for a whole run. */
export interface Device {
  os: 'android' | 'ios' | 'web';
  /** As "17.4"; empty in a browser. */
  systemVersion: string;
  appVersion: string;
  buildNumber: string;
  model: string;
  /** The name that the user gave the phone. */
  name: string;
  timeZone: () => string;
  /** A stable id of this installation. */
  uniqueId: () => Promise<string>;
  userAgent: () => Promise<string>;
}
