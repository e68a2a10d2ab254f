import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { color, room, type } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { FailedPart } from '../../components/states/FailedPart';
import type { GetMoneyModel } from './GetMoneyModel';

/** How much, and what the tax leaves of it. */
export const AmountCard = observer(function AmountCard({ model }: { model: GetMoneyModel }) {
  const [explains, setExplains] = useState(false);
  const close = () => setExplains(false);
  return (
    <Card>
      <AppText size="body" bold>
        提现金额
      </AppText>
      <View style={styles.field}>
        <AppText size="figure">¥</AppText>
        <AppInput
          accessibilityLabel="提现金额"
          keyboardType="decimal-pad"
          maxLength={11}
          value={model.money}
          onChangeText={model.setMoney}
          style={styles.amount}
        />
      </View>
      {model.rate.state === 'failed' ? (
        <FailedPart part={model.rate} name="税费" />
      ) : (
        <Touch style={styles.tax} hitSlop={12} accessibilityLabel="税费说明" onPress={() => setExplains(true)}>
          <AppText size="note" tone="soft" style={styles.words}>
            {`需扣除税费${model.tax}元，实际提现金额`}
            <AppText size="note" tone="text" bold>
              {model.left}
            </AppText>
            元
          </AppText>
          <Icon name="circle-question-mark" size={16} tone="hint" />
        </Touch>
      )}
      <Dialog visible={explains} onClose={close}>
        <Question
          text={`说明：根据国家规定提现税费按照${model.rate.value?.all ?? '--'}%收取，个人需要承担${model.rate.value?.user ?? '--'}%`}
          answers={[{ title: '我知道了', onPress: close }]}
        />
      </Dialog>
    </Card>
  );
});

const styles = StyleSheet.create({
  field: {
    marginTop: room.s,
    paddingBottom: room.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  amount: { flex: 1, ...type.hero, lineHeight: undefined, height: 46 },
  tax: { marginTop: room.m, flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
