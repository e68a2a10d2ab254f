import { StyleSheet, View } from 'react-native';

import { LargeHeader } from '../../components/bars/LargeHeader';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';

/* Forms that the operator takes in its WeChat account. Here they show what is asked, and send nothing. */

const paperForm = ({ HUD }: ScreenContext) => ({ tellWhere: () => HUD.showOnTop('请在微信公众号内办理') });

export const WithdrawCashScreen = defineScreen({
  model: paperForm,
  view: ({ model: { tellWhere } }) => (
    <Page bar={<LargeHeader title="我要提现" />}>
      <KeyboardScroll>
        <Card>
          <Figures
            labelFirst
            figures={[
              ['可提现金额', '￥0'],
              ['冻结金额', '￥0'],
              ['总奖金', '￥0'],
            ]}
          />
        </Card>
        <Card flush>
          <FormRow placeholder="请输入提现金额" keyboardType="number-pad" maxLength={50} />
          <FormRow placeholder="与微信绑定的真实姓名" maxLength={50} />
          <FormRow placeholder="输入手机号" keyboardType="number-pad" maxLength={11} />
        </Card>
        <PrimaryButton title="确认提现" style={styles.button} onPress={tellWhere} />
        <View style={styles.rules}>
          <AppText size="note" tone="soft" bold>
            提现规则:
          </AppText>
          <AppText size="note" tone="accentText" style={styles.rule}>
            ·请在微信公众号内申请提现
          </AppText>
          <AppText size="note" tone="soft" style={styles.rule}>
            {
              '·会员每月最后一天可发起提现，奖金及时到账\n·每月只能提现一次，单笔限额2W\n·请确保填写信息是本人且真实有效，否则提现不成功'
            }
          </AppText>
        </View>
      </KeyboardScroll>
    </Page>
  ),
});

export const BindRelationScreen = defineScreen({
  model: paperForm,
  view: ({ model: { tellWhere } }) => (
    <Page title="关系绑定">
      <KeyboardScroll>
        <Card flush>
          <FormRow placeholder="请输入需要绑定的下级手机号" keyboardType="number-pad" maxLength={11} />
          <FormRow
            placeholder="请输入下级确认码"
            keyboardType="number-pad"
            maxLength={6}
            trailing={
              <Touch hitSlop={12} onPress={tellWhere}>
                <AppText size="note" tone="accentText">
                  发送确认码
                </AppText>
              </Touch>
            }
          />
        </Card>
        <PrimaryButton title="确认绑定" style={styles.button} onPress={tellWhere} />
      </KeyboardScroll>
    </Page>
  ),
});

const styles = StyleSheet.create({
  rules: { paddingHorizontal: room.l },
  rule: { lineHeight: 22 },
  button: { margin: room.m },
});
