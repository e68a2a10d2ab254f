import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPageView } from '../../platform/webPage/WebPageView';
import { LoadingView } from '../states/LoadingView';
import { DisconnectEmpty } from '../states/NoDataView';

/** A page of the web. Only the first one is waited for, not those that its links lead to. */
export function LoadedPage({ url, scripts }: { url: string; scripts?: boolean }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebPageView
        url={url}
        scripts={scripts}
        onLoadEnd={() => setLoading(false)}
        renderFailure={(retry) => <DisconnectEmpty onPress={retry} />}
      />
      <LoadingView isShow={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
