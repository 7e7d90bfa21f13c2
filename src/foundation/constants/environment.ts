import { buildKeys } from '../config';

export const EnvironmentConfiguration = {
  ENV: buildKeys.ENV,
  BASE_URL: buildKeys.BASE_URL,
  WSS_URL: buildKeys.WSS_URL,
  /** Pictures that screens show by address: this, a folder and a file name. Ends with "/". */
  S3_URL: buildKeys.ASSET_URL,
} as const;

/** Which server a development build talks to. */
export const ServerFlag = {
  NIGHTLY: 1,
  PRODUCTION: 2,
} as const;

export const ConfigValue = {
  /** Ends the version label on the splash screen and the account page. */
  versionForceUpdate: '01',
  /** The version as the servers see it. */
  versionManagement: buildKeys.VERSION,
  /** The version segment of most endpoint paths. */
  versionAPI: 'v1',
} as const;

/** The consultation sockets stand beside the two servers of a development build. */
export const WSS_URL = {
  PRO: consultationSocket(buildKeys.PRODUCTION_URL),
  DEV: consultationSocket(buildKeys.NIGHTLY_URL),
} as const;

function consultationSocket(server: string): string {
  return `${server.replace(/^http/, 'ws').replace(/\/+$/, '')}/consultation-appointment/`;
}
