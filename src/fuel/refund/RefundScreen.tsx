import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { color, corner, room, type } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { readFuelOrder, type FuelOrder } from '../orders/fuelOrder';
import { RefundModel } from './RefundModel';

export const RefundScreen = defineScreen({
  params: { item: param.record<FuelOrder>(), refresh: param.callback<() => unknown>() },
  model: (context, { item, refresh }) => new RefundModel(context, item && readFuelOrder(item), refresh),
  view: ({ model }) => {
    const { order, text, sending } = model;
    return (
      <Page title="申请退款">
        <KeyboardScroll>
          <Card>
            <SumLine label="支付金额：" value={<Price size="s" tone="accentText" amount={order?.amountGun} />} />
            <SumLine label="订单号：" value={order?.orderNo} />
            <SumLine label="支付时间：" value={order?.created_at} />
          </Card>
          <Card>
            <SumLine label="油站名称：" value={order?.gasName} />
            <SumLine label="油号：" value={order?.name} />
          </Card>
          <Card>
            <View style={styles.head}>
              <AppText size="body">退款原因：</AppText>
              <AppText size="note" tone="hint">
                选填
              </AppText>
            </View>
            <AppInput
              multiline
              accessibilityLabel="退款原因"
              placeholder="请输入退款原因"
              maxLength={200}
              submitBehavior="blurAndSubmit"
              returnKeyType="done"
              value={text}
              onChangeText={model.type}
              style={styles.input}
            />
          </Card>
        </KeyboardScroll>
        <PageFoot>
          <PrimaryButton title="提交" busy={sending.busy} onPress={() => model.ask(true)} />
        </PageFoot>
        <Dialog visible={model.isAsking} onClose={() => model.ask(false)}>
          <Question
            title="温馨提示"
            text="订单正在受理，请您耐心等待"
            answers={[{ title: '确定', onPress: () => void model.send() }]}
          />
        </Dialog>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'baseline', marginBottom: room.m },
  input: {
    ...type.body,
    height: 120,
    padding: room.m,
    borderRadius: corner.inner,
    backgroundColor: color.fill,
    textAlignVertical: 'top',
  },
});
