import { WebView } from 'react-native-webview';

import { isWebAddress } from '../openUrl/addresses';
import { openExternal } from '../openUrl/openUrl';
import type { HtmlFrameProps } from './types';

/** A page with no address, no storage and no files, whose links open outside the app. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  return (
    <WebView
      source={{ html, baseUrl: 'about:blank' }}
      originWhitelist={['*']}
      scrollEnabled={false}
      allowFileAccess={false}
      domStorageEnabled={false}
      thirdPartyCookiesEnabled={false}
      incognito
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (url.startsWith('about:')) return true;
        // Pages inside the page, such as a film, stay where they are.
        if (isTopFrame === false) return isWebAddress(url);
        if (isWebAddress(url)) void openExternal(url);
        return false;
      }}
    />
  );
}
