import type { ComponentType } from 'react';

export interface WebViewProps {
  /** On http or https; one that begins with "/" lies on the client's own server. */
  address: string;
  /** What screen readers call the page. */
  label?: string;
  /** The page did not load. Browsers tell of it only when the device is offline. */
  onFail: () => void;
}

/** Shows a page of the web inside the client, with its links. The page learns nothing of the client. */
export type WebView = ComponentType<WebViewProps>;
