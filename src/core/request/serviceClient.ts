import { buildKeys } from '../../foundation/config';
import { ServerFlag } from '../../foundation/constants/environment';
import { crashReporter } from '../../platform/crashReporter';
import { device } from '../../platform/device';
import { checkAffiliateMode } from '../session/access';
import { getState } from '../store/storeAccess';
import { modeHeader, standardHeaders, watchUser } from './headers';
import { Request } from './Request';
import type { RequestOptions } from './types';

/** The REST API's address now: a development build lets staff choose between two servers. */
export function serviceAddress(): string {
  if (buildKeys.ENV !== 'DEV') return buildKeys.BASE_URL;
  const chosen = getState().app.serverFlag === ServerFlag.PRODUCTION ? buildKeys.PRODUCTION_URL : buildKeys.NIGHTLY_URL;
  return chosen || buildKeys.BASE_URL;
}

function authorization({ access_token }: RequestOptions): string | undefined {
  const { login } = getState().auth;
  if (login.session_token) return `Bearer ${login.session_token}`;
  const token = login.access_token || access_token;
  return token ? `Token ${token}` : undefined;
}

function headersFor(options: RequestOptions): Record<string, string> | undefined {
  const state = getState();
  const pushToken = state.userprofile.notifications.device_token;
  const [advocateMode] = checkAffiliateMode();
  if (options.require_token && !state.auth.login.access_token) return undefined;
  if (options.require_fcm_token && !pushToken) return undefined;
  if (options.require_advocate_mode && !advocateMode) return undefined;

  const signedIn = authorization(options);
  return {
    ...standardHeaders(),
    'TESSARON-REQUEST-SOURCE': 'TESSARON',
    ...options.header,
    ...(signedIn && { Authorization: signedIn }),
    ...(pushToken && { 'fcm-device-id': pushToken }),
    ...(advocateMode && {
      'g-x': modeHeader(state.advocate.affiliate.geneLeadMode ? 'enable_support_mode' : 'enable_affiliate_mode'),
    }),
  };
}

let onRefused = (): void => undefined;

/** What follows when the service accepts the session no longer. It sends requests itself, and so stands above them. */
export function whenRefused(run: () => void): void {
  onRefused = run;
}

/** The client of the service's REST API. */
const service = new Request({
  baseUrl: serviceAddress,
  // What the service has always been sent by these systems
  queryEnd: () => (device.os === 'ios' && Number.parseInt(device.systemVersion, 10) >= 17 ? '&' : ''),
  headersFor,
  watchUser,
  onNotSent: (error) => crashReporter.capture(error),
  onHttpError: (response, { Authorization: _, ...headers }) => {
    crashReporter.capture(new Error(`HTTP ${response.status}`), { response, name: 'HttpError', headers });
    if (response.status !== 401) return false;
    onRefused();
    return true;
  },
});

export default service;
