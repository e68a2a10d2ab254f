import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { color, corner, room, type } from '../../components/kit/theme';
import type { GetMoneyModel } from './GetMoneyModel';

/** Proves by a code that the member is at their own phone. */
export const CodeCard = observer(function CodeCard({ model: { sms, maskedMobile } }: { model: GetMoneyModel }) {
  return (
    <Card>
      <AppText size="body" bold>
        {'验证码 '}
        <AppText size="note" tone="hint" style={styles.where}>{`  短信发送至注册手机${maskedMobile}`}</AppText>
      </AppText>
      <View style={styles.field}>
        <AppInput
          placeholder="请输入验证码"
          keyboardType="number-pad"
          maxLength={11}
          value={sms.code}
          onChangeText={sms.setCode}
          style={styles.code}
        />
        {sms.isSendCodeEnable ? (
          <PrimaryButton small kind="second" title="发送验证码" style={styles.send} onPress={() => void sms.send()} />
        ) : (
          <AppText size="body" tone="hint" style={styles.seconds}>
            {sms.time}
          </AppText>
        )}
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  field: {
    height: 44,
    marginTop: room.m,
    paddingLeft: room.l,
    paddingRight: 6,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: corner.round,
    backgroundColor: color.page,
  },
  where: { fontWeight: '400' },
  code: { flex: 1, height: '100%', ...type.body },
  send: { borderWidth: 0 },
  seconds: { minWidth: 48, textAlign: 'center' },
});
