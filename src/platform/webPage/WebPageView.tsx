import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { openExternal } from '../openUrl/openUrl';
import { isWebAddress } from '../openUrl/addresses';
import { useRevival } from './useRevival';

type Props = {
  url: string;
  onLoadEnd?: () => void;
  scripts?: boolean;
  /** In place of a page that did not come; phones would tell it in English, and offer no way on. */
  renderFailure: (retry: () => void) => ReactNode;
};

/** A page from outside: it reads no files of the phone, and only known apps open from it. */
export function WebPageView({ url, onLoadEnd, scripts = true, renderFailure }: Props) {
  const [attempt, setAttempt] = useState(0);
  const { life, ends } = useRevival();
  return (
    <WebView
      key={`${attempt} ${life}`}
      source={{ uri: url }}
      style={{ flex: 1 }}
      originWhitelist={['*']}
      allowFileAccess={false}
      javaScriptEnabled={scripts}
      setSupportMultipleWindows={false}
      allowsFullscreenVideo
      // Android's font setting would enlarge the words of a page, but not the room made for them.
      textZoom={100}
      {...ends}
      onLoadEnd={onLoadEnd}
      renderError={() => <View style={styles.failure}>{renderFailure(() => setAttempt(attempt + 1))}</View>}
      onShouldStartLoadWithRequest={({ url: next }) => {
        if (isWebAddress(next) || next.startsWith('about:')) return true;
        void openExternal(next);
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({
  failure: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, backgroundColor: '#FFFFFF' },
});
