import { useEffect, useEffectEvent } from 'react';
import { isWebAddress } from './isWebAddress';
import type { WebView as WebViewType } from './types';

const MAY = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** Pages of other servers keep their own storage. One of the client's server gets none: it could reach the sign-in. */
const mayOf = (address: string): string =>
  new URL(address, window.location.href).origin === window.location.origin ? MAY : `${MAY} allow-same-origin`;

export const WebView: WebViewType = ({ address, label, onFail }) => {
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    if (!navigator.onLine) fail();
  }, []);

  if (!isWebAddress(address)) return null;
  return (
    <iframe
      src={address}
      title={label || address}
      sandbox={mayOf(address)}
      style={{ flex: 1, width: '100%', border: 'none' }}
    />
  );
};
