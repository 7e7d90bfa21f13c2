import type { ComponentType } from 'react';

export interface WebViewProps {
  /** On http or https; one that begins with "/" lies on the client's own server. */
  address: string;
  /** What screen readers call the page. */
  label?: string;
  /** A player that fills a box of the page: it may fill the screen, too, and its links open outside. */
  isFilm?: boolean;
  /** Of a payment: its links open other apps as well, such as a bank's. */
  opensApps?: boolean;
  /** The page did not load. Browsers tell of it only when the device is offline. */
  onFail: () => void;
  /** A page begins to load, or has ended. Browsers tell the end alone. */
  onLoading?: (isLoading: boolean) => void;
  /**
   * Where another service sends the user back to, as "https://example.com": scheme, host and port count. Phones don't
   * load what lies there. Browsers hide a frame's address: there the page itself must post it, by
   * `parent.postMessage(location.href, '*')`.
   */
  returnOrigins?: readonly string[];
  /** Gets the address of the first return, and that only. It proves nothing: ask the service what has happened. */
  onReturn?: (address: string) => void;
}

/**
 * Shows a page of the web inside the client, with its links. The page learns nothing of the client, and what it opens
 * outside the web goes through `openExternal`.
 */
export type WebView = ComponentType<WebViewProps>;
