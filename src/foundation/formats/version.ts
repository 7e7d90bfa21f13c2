import { device } from '../../platform/device';
import { ConfigValue } from '../constants/environment';

/** Stands between the parts of a version, in the label on the screen as in logs. */
export const VERSION_SEPARATOR = ' - ';

/** Device and version in one text, for logs. */
export const getVersionApp = (): string =>
  [
    device.os + device.appVersion,
    device.buildNumber,
    ConfigValue.versionManagement,
    ConfigValue.versionForceUpdate,
  ].join(VERSION_SEPARATOR);

export async function getUniqueIdDevice(): Promise<string> {
  try {
    return await device.uniqueId();
  } catch {
    return 'XXXXXXXXX';
  }
}
