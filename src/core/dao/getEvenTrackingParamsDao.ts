import { getVersionApp } from '../../foundation/formats/version';
import type { EventParams } from '../../foundation/logEvent';
import { device } from '../../platform/device';
import { getState } from '../store/storeAccess';

/** What every event of the wallet and of the DAO carries, with the event's own fields over it. */
export const getEvenTrackingParamsDao = (extra: EventParams = {}): EventParams => ({
  platform_version: device.systemVersion,
  platform: device.os,
  app_version: getVersionApp(),
  user_id: getState().userprofile.userprofile.id ?? '',
  ...extra,
});
