import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { __APP_VERSION__ } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { InfoBlock, InfoRow } from '../profile/InfoRow';
import { settingsModel } from './settingsModel';

export const PersonalCenterSettingScreen = defineScreen({
  model: (context) => settingsModel(context, 'bottom'),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="设置" />
      <ScrollView>
        <InfoBlock>
          <InfoRow
            icon={require('../../resource/icons/setting_userInfo.png') as number}
            title="个人资料"
            onPress={() => model.open('memberInfo')}
          />
        </InfoBlock>
        <InfoBlock>
          <InfoRow
            icon={require('../../resource/icons/setting_sign.png') as number}
            title="实名认证"
            onPress={() => model.open('IdentificationConfirmPage')}
          />
          <InfoRow
            icon={require('../../resource/icons/setting_about.png') as number}
            title="关于Quilo"
            onPress={() => model.open('aboutUs')}
          />
        </InfoBlock>
        <InfoBlock>
          <InfoRow
            icon={require('../../resource/icons/setting_currentV.png') as number}
            title="当前版本"
            value={__APP_VERSION__}
          />
          <Touch style={styles.logout} onPress={model.onLogoutTap}>
            <AppText style={styles.logoutText}>退出登录</AppText>
          </Touch>
        </InfoBlock>
      </ScrollView>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  logout: { height: 54, alignItems: 'center', justifyContent: 'center' },
  logoutText: { fontSize: 16, fontWeight: '500', color: color.accentText },
});
