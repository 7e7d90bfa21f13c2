import { useEffect, useEffectEvent, useRef } from 'react';
import { isWebAddress } from './isWebAddress';
import type { WebView as WebViewType } from './types';
import { useReturn } from './useReturn';

const MAY = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** Pages of other servers keep their own storage. One of the client's server gets none: it could reach the sign-in. */
const mayOf = (address: string): string =>
  new URL(address, window.location.href).origin === window.location.origin ? MAY : `${MAY} allow-same-origin`;

export const WebView: WebViewType = (props) => {
  const { address, label, isFilm, onFail, onLoading } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const fail = useEffectEvent(onFail);
  const hear = useEffectEvent(useReturn(props));

  useEffect(() => {
    if (!navigator.onLine) fail();
    const listen = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) hear(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (!isWebAddress(address)) return null;
  return (
    <iframe
      ref={frame}
      src={address}
      title={label || address}
      sandbox={mayOf(address)}
      allow={isFilm ? 'fullscreen' : undefined}
      onLoad={() => onLoading?.(false)}
      style={{ flex: 1, width: '100%', border: 'none' }}
    />
  );
};
