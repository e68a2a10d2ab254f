import { useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { backButton } from '../backButton/backButton';
import { isWebAddress } from '../openUrl/addresses';
import { openExternal } from '../openUrl/openUrl';
import { useRevival } from '../webPage/useRevival';
import type { HtmlFrameProps } from './types';

/** A link follows its touch within this time; what comes later is the page's own doing. */
const tapLasts = 1000;

const filmGrown = 'film grown';
const filmShrunk = 'film shrunk';
const tellOfFilms = `document.addEventListener('fullscreenchange', function () {
  ReactNativeWebView.postMessage(document.fullscreenElement ? '${filmGrown}' : '${filmShrunk}');
}); true`;

/** A page with no address, no storage and no files, whose links open outside the app when they are tapped. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  const touchedAt = useRef(-Infinity);
  const { life, ends } = useRevival();
  const page = useRef<WebView>(null);
  const [hasLargeFilm, setLargeFilm] = useState(false);
  useEffect(() => {
    if (!hasLargeFilm) return;
    return backButton.listen(() => {
      page.current?.injectJavaScript('document.exitFullscreen(); true');
      setLargeFilm(false);
      return true;
    });
  }, [hasLargeFilm]);
  const hear = (message: string) => {
    if (message === filmGrown || message === filmShrunk) setLargeFilm(message === filmGrown);
    else onMessage(message);
  };
  const touch = () => {
    touchedAt.current = Date.now();
  };
  return (
    <View style={{ flex: 1 }} onTouchStart={touch}>
      <WebView
        ref={page}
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
        // On Android a film covers the whole app, and the back key would close the page below it.
        allowsFullscreenVideo
        injectedJavaScript={tellOfFilms}
        onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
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
