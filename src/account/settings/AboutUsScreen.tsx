import { makeAutoObservable } from 'mobx';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { colors } from '../../components/kit/colors';
import { LoadingView } from '../../components/states/LoadingView';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { WebPageView } from '../../platform/webPage/WebPageView';

/** The operator's site. Only its first page is waited for. */
export const AboutUsScreen = defineScreen({
  model: () =>
    makeAutoObservable(
      {
        isLoading: true,
        loaded(): void {
          this.isLoading = false;
        },
      },
      {},
      { autoBind: true },
    ),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="关于我们" />
      <View style={styles.page}>
        <WebPageView url={settings.website} onLoadEnd={model.loaded} />
        <LoadingView isShow={model.isLoading} />
      </View>
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
