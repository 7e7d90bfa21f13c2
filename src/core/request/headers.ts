import { ConfigValue } from '../../foundation/constants/environment';
import { device } from '../../platform/device';
import { getState } from '../store/storeAccess';

/** The header that tells time zone and mode. Servers compare its text: one blank, after the last colon. */
export function modeHeader(modeFlag?: 'enable_affiliate_mode' | 'enable_support_mode'): string {
  const flag = modeFlag ? `"${modeFlag}":1,` : '';
  return `{${flag}"device_tz": ${JSON.stringify(device.timeZone())}}`;
}

/** What every request to one of the service's own servers carries. */
export function standardHeaders(): Record<string, string> {
  return {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'Accept-Language': getState().app.language,
    'Version-Management': `${ConfigValue.versionManagement}|${device.os}`,
    'g-x': modeHeader(),
    'device-type': 'mobile',
    // Health data must not stay behind in the phone's cache. Browsers are told by the request itself
    ...(device.os === 'ios' && { 'Cache-Control': 'no-store' }),
  };
}

/** A watch on the signed-in user: the returned function tells whether it is still the same one. */
export function watchUser(): () => boolean {
  const started = getState().auth.login.access_token;
  return () => getState().auth.login.access_token === started;
}
