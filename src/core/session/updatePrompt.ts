import { getUniqueIdDevice, getVersionApp } from '../../foundation/formats/version';
import { operator } from '../../foundation/operator';
import { showConfirm, showStandingAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { device } from '../../platform/device';
import { openExternal } from '../../platform/openExternal';
import { askConfig } from '../content/config';
import { activityLog } from './endpoints';
import type { ActivityRecord } from './records';

/** `request_update` of the configuration. */
const UpdateLevel = { OFFERED: 1, REQUIRED: 2 } as const;

/** An offered update is asked about once in a run of the client, a required one at every check. */
let isOfferMade = false;

const openStore = () => openExternal(device.os === 'ios' ? operator.iosStoreLink : operator.androidStoreLink);

/** Asks the user to update when the service wants it. Called when a home page opens or the client comes back to it. */
export async function versionCheckUpdate(): Promise<void> {
  const level = (await askConfig())?.latest_version?.request_update;
  if (level === UpdateLevel.REQUIRED) {
    showStandingAlert(t('update'), t('update_version'), openStore);
  } else if (level === UpdateLevel.OFFERED && !isOfferMade) {
    isOfferMade = true;
    const yes = t('yes');
    showConfirm(t('update'), t('update_version'), yes, t('no'), (pressed) => {
      if (pressed === yes) openStore();
    });
  }
}

/** Tells the service's activity log who uses which release, and what the caller adds. */
export async function trackLog(extra?: Partial<ActivityRecord>): Promise<void> {
  const imei = await getUniqueIdDevice();
  const record = {
    activity: 1,
    datetime: new Date().toISOString(),
    metadata: { device: { imei, name: getVersionApp() } },
    ...extra,
  };
  await activityLog(record).catch(() => undefined);
}
