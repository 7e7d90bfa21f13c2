import { WebView as PlatformWebView } from 'react-native-webview';
import { isWebAddress } from './isWebAddress';
import type { WebView as WebViewType } from './types';

export const WebView: WebViewType = ({ address, label, onFail }) =>
  isWebAddress(address) && (
    <PlatformWebView
      source={{ uri: address }}
      accessibilityLabel={label}
      scalesPageToFit
      // Links that ask for a new window stay here, too
      setSupportMultipleWindows={false}
      onError={onFail}
    />
  );
