import { useRef } from 'react';
import { Platform, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { isWebAddress } from '../openUrl/addresses';
import { openExternal } from '../openUrl/openUrl';
import { useRevival } from '../webPage/useRevival';
import type { HtmlFrameProps } from './types';

/** A link follows its touch within this time; what comes later is the page's own doing. */
const tapLasts = 1000;

/** A page with no address, no storage and no files, whose links open outside the app when they are tapped. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  const touchedAt = useRef(-Infinity);
  const { life, ends } = useRevival();
  const touch = () => {
    touchedAt.current = Date.now();
  };
  return (
    <View style={{ flex: 1 }} onTouchStart={touch}>
      <WebView
        // The former page says that it is left, and must not say it for the next one.
        key={`${life} ${html}`}
        {...ends}
        source={{ html, baseUrl: 'about:blank' }}
        originWhitelist={['*']}
        scrollEnabled={false}
        allowFileAccess={false}
        domStorageEnabled={false}
        thirdPartyCookiesEnabled={false}
        // On Android this would wipe the cookies of all web pages.
        incognito={Platform.OS === 'ios'}
        setSupportMultipleWindows={false}
        // Like all texts of the app, whatever Android's font setting says.
        textZoom={100}
        onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (url.startsWith('about:')) return true;
          // Pages inside the page, such as a film, stay where they are.
          if (isTopFrame === false) return isWebAddress(url);
          if (isWebAddress(url) && Date.now() - touchedAt.current < tapLasts) void openExternal(url);
          return false;
        }}
      />
    </View>
  );
}
