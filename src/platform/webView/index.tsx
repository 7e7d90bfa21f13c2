import { applicationId } from 'expo-application';
import { WebView as PlatformWebView } from 'react-native-webview';
import { openExternal } from '../openExternal';
import { openApp } from '../openExternal/openApp';
import { isWebAddress } from './isWebAddress';
import type { WebView as WebViewType } from './types';
import { useReturn } from './useReturn';

/** Players refuse a page that doesn't say where it is shown; browsers say it by themselves. */
const PLACE = { Referer: `https://${applicationId}` };

export const WebView: WebViewType = (props) => {
  const { address, label, isFilm = false, opensApps = false, onFail, onLoading } = props;
  const isReturn = useReturn(props);

  // Android doesn't tell which frame loads, and asks about those within a page only where they leave the web
  const mayLoad = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean => {
    if (isReturn(url)) return false;
    const isFrame = isTopFrame === false || /^(about|data):/i.test(url);
    if (isFrame || (isFilm ? url === address : isWebAddress(url))) return true;
    if (opensApps) openApp(url);
    else openExternal(url);
    return false;
  };

  return (
    isWebAddress(address) && (
      <PlatformWebView
        source={isFilm ? { uri: address, headers: PLACE } : { uri: address }}
        allowsInlineMediaPlayback={isFilm}
        allowsFullscreenVideo={isFilm}
        accessibilityLabel={label}
        scalesPageToFit
        // Links that ask for a new window stay here, too
        setSupportMultipleWindows={false}
        // What isn't listed the library would open itself, links into this client among it
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={mayLoad}
        // Android doesn't ask before it sends a form
        onNavigationStateChange={({ url }) => {
          isReturn(url);
        }}
        onLoadStart={() => onLoading?.(true)}
        onLoadEnd={() => onLoading?.(false)}
        onError={onFail}
      />
    )
  );
};
