import { useEffect, useState } from 'react';
import { usePagedList } from '../../core/request/usePagedList';
import { securityTrack } from '../../core/session/endpoints';
import type { SignedInDevice } from '../../core/session/records';
import { device } from '../../platform/device';

const SIGN_IN = 1;
const loadDevices = () => securityTrack({ action: SIGN_IN });

/** Where the user is signed in, and which of these is the device at hand. */
export function useSignedInDevices() {
  const list = usePagedList<SignedInDevice>(loadDevices);
  const [ownId, setOwnId] = useState('');

  useEffect(() => {
    // As the service was told with the one-time code
    device.uniqueId().then(
      (id) => setOwnId(`${id}${device.systemVersion}`),
      () => undefined,
    );
  }, []);

  // A device that has signed in more than once is marked once
  const ownIndex = ownId ? list.rows.findIndex(({ device_id }) => device_id === ownId) : -1;
  return { list, ownIndex };
}
