/*
 * Shows the web page at `settings.website` under a titled bar. The address comes from the
 * settings, so the screen takes no params and needs no model.
 */
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { LoadedPage } from '../../components/html/LoadedPage';
import { color } from '../../components/kit/theme';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';

/** The operator's site. */
export const AboutUsScreen = defineScreen({
  view: () => (
    <View style={styles.page}>
      <NavBar title="关于我们" />
      <LoadedPage url={settings.website} />
    </View>
  ),
});

/**
 * `flex: 1` gives the loaded page the height left under the bar.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
