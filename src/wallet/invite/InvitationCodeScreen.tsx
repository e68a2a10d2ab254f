import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { LargeHeader } from '../../components/bars/LargeHeader';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { color, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { InvitationCodeModel } from './InvitationCodeModel';

export const InvitationCodeScreen = defineScreen({
  model: (context) => new InvitationCodeModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.quota} bar={<LargeHeader title="我的邀请码" />} backgroundColor={color.page}>
      {({ code, total, use }) => (
        <Scroll>
          <Card style={styles.code}>
            <Touch accessibilityLabel="复制邀请码" onPress={() => void model.copy()}>
              <AppText size="hero" tone="accent" selectable={false}>
                {code}
              </AppText>
            </Touch>
            <AppText size="body" tone="soft" style={styles.centred}>
              {'点击邀请码复制到剪切板，\n分享给好友，一起加入Quilo!'}
            </AppText>
            <View style={styles.chances}>
              <AppText size="body">
                您有<Figure>{total}</Figure>次邀请好友的机会
              </AppText>
              <AppText size="body">
                已邀请了<Figure>{use}</Figure>次
              </AppText>
            </View>
          </Card>
          <Card title="邀请码使用说明:">
            <Rule>1.邀请码是用于邀请好友注册的识别码</Rule>
            <Rule>2.好友使用邀请码注册后，即锁定了您与好友的上下级关系</Rule>
            <Rule>3.已注册的好友不可以再使用邀请码</Rule>
            <Rule>
              4.自注册起一个月内成功邀请<Figure>10</Figure>人次后，可解锁无上限邀请次数，并奖励<Figure>50</Figure>Dovi币
            </Rule>
          </Card>
        </Scroll>
      )}
    </LoadFrame>
  ),
});

const Figure = ({ children }: { children: string }) => (
  <AppText size="title" tone="accentText">
    {children}
  </AppText>
);

const Rule = ({ children }: { children: React.ReactNode }) => (
  <AppText size="body" tone="soft" style={styles.rule}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: room.m, paddingVertical: room.xl },
  centred: { textAlign: 'center' },
  /** On a narrow screen it breaks between the two. */
  chances: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  rule: { marginBottom: room.s },
});
