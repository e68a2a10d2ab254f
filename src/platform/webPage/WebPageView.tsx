import { WebView } from 'react-native-webview';

import { openExternal } from '../openUrl/openUrl';
import { isWebAddress } from '../openUrl/addresses';

type Props = { url: string; onLoadEnd?: () => void; scripts?: boolean };

/** A page from outside: it reads no files of the phone, and only known apps open from it. */
export function WebPageView({ url, onLoadEnd, scripts = true }: Props) {
  return (
    <WebView
      source={{ uri: url }}
      style={{ flex: 1 }}
      originWhitelist={['*']}
      allowFileAccess={false}
      javaScriptEnabled={scripts}
      setSupportMultipleWindows={false}
      // Android's font setting would enlarge the words of a page, but not the room made for them.
      textZoom={100}
      onLoadEnd={onLoadEnd}
      onShouldStartLoadWithRequest={({ url: next }) => {
        if (isWebAddress(next) || next.startsWith('about:')) return true;
        void openExternal(next);
        return false;
      }}
    />
  );
}
