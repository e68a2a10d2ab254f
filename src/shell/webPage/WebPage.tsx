import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { LoadedPage } from '../../components/html/LoadedPage';
import { color } from '../../components/kit/theme';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asWebAddress } from '../../core/util/read';

export const WebPage = defineScreen({
  params: { url: asWebAddress, name: param.text() },
  model: (_context, page) => page,
  view: ({ model: { url, name } }) => (
    <View style={styles.page}>
      <NavBar title={name} />
      {url ? <LoadedPage url={url} /> : <NoDataView />}
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
