import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPageView } from '../../platform/webPage/WebPageView';
import { LoadingView } from '../states/LoadingView';

/** A page of the web. Only the first one is waited for, not those that its links lead to. */
export function LoadedPage({ url }: { url: string }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebPageView url={url} onLoadEnd={() => setLoading(false)} />
      <LoadingView isShow={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
