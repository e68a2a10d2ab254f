import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { InfoBlock, InfoRow } from '../profile/InfoRow';

export const AccountSecurityScreen = defineScreen({
  view: () => (
    <View style={styles.page}>
      <NavBar title="账户安全" />
      <InfoBlock>
        <InfoRow title="修改手机号" />
        <InfoRow title="修改登录密码" />
      </InfoBlock>
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page } });
