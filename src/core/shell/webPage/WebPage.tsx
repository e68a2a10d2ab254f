import { makeAutoObservable } from 'mobx';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../../components/bars/NavBar';
import { LoadingView } from '../../../components/states/LoadingView';
import { NoDataView } from '../../../components/states/NoDataView';
import { WebPageView } from '../../../platform/webPage/WebPageView';
import { defineScreen } from '../../screen/defineScreen';
import { param } from '../../screen/params';
import { asWebAddress } from '../../util/read';

class WebPageModel {
  readonly url: string | undefined;
  isLoading: boolean;

  constructor(
    url: string,
    readonly name: string,
  ) {
    this.url = asWebAddress(url);
    this.isLoading = this.url !== undefined;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Later pages, reached from links in the first one, load without a cover. */
  loaded(): void {
    this.isLoading = false;
  }
}

export const WebPage = defineScreen({
  params: { url: param.text(), name: param.text() },
  model: (_context, { url, name }) => new WebPageModel(url, name),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title={model.name} />
      <View style={styles.content}>
        {model.url ? <WebPageView url={model.url} onLoadEnd={model.loaded} /> : <NoDataView />}
        <LoadingView isShow={model.isLoading} />
      </View>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { flex: 1 },
});
