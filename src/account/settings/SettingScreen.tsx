import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { InfoBlock, InfoRow } from '../profile/InfoRow';
import { settingsModel } from './settingsModel';

/** Opened by links only; the personal centre has a settings page of its own. */
export const SettingScreen = defineScreen({
  model: (context) => settingsModel(context, 'top'),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="设置" />
      <InfoBlock>
        <InfoRow title="关于我们" onPress={() => model.open('aboutUs')} />
        <InfoRow title="退出" onPress={model.onLogoutTap} />
      </InfoBlock>
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page } });
