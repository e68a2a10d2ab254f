/*
 * Builds the settings page of the personal centre: profile, identity check, about page, version
 * and logout. The shared `settingsModel` supplies navigation and logout, and this model adds the
 * member record. Loading the record leaves its promise behind, and a tap on the identity row waits
 * for that promise before it decides where to go.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { __APP_VERSION__ } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord } from '../../core/session/memberRecord';
import { RowsPage } from './RowsPage';
import { settingsModel } from './settingsModel';

function model(context: ScreenContext) {
  const member = memberRecord(context);
  const verifying = new Latch();
  // The latest load. Before any load it is undefined, and awaiting that goes straight on.
  let asked: Promise<void> | undefined;
  // A record that has not come counts as unverified here, which is why `verify` must wait before
  // it trusts this.
  const isVerified = () => member.value?.isVerified ?? false;
  return {
    ...settingsModel(context, 'bottom'),
    // Keeps the promise as well as returning it, so `verify` waits for this request and sends none
    // of its own.
    load: () => (asked = member.load()),
    isVerified,
    verifying,
    // The wait runs inside the latch, whose `busy` puts the loading view over the page meanwhile.
    verify: () =>
      verifying.run(async () => {
        // Until the record has come, nobody knows which of the two is right.
        await asked;
        if (isVerified()) context.HUD.show('已实名，不可修改');
        else context.navigator.push('IdentificationConfirmPage');
      }),
  };
}

export const PersonalCenterSettingScreen = defineScreen({
  model,
  view: ({ model }) => (
    <RowsPage title="设置" busy={model.verifying.busy}>
      <Card flush>
        <Row icon="user" title="个人资料" onPress={() => model.open('memberInfo')} />
      </Card>
      <Card flush>
        <Rows>
          <Row icon="id-card" title="实名认证" value={model.isVerified() ? '已认证' : undefined} onPress={model.verify} />
          <Row icon="info" title="关于Quilo" onPress={() => model.open('aboutUs')} />
        </Rows>
      </Card>
      <Card flush>
        <Rows>
          <Row icon="smartphone" title="当前版本" value={__APP_VERSION__} />
          <Touch style={styles.logout} onPress={model.onLogoutTap}>
            <AppText size="body" tone="accentText">
              退出登录
            </AppText>
          </Touch>
        </Rows>
      </Card>
    </RowsPage>
  ),
});

const styles = StyleSheet.create({ logout: { height: 52, alignItems: 'center', justifyContent: 'center' } });
