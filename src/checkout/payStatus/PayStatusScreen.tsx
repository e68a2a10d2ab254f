import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { payResultTitle, PayResultView } from '../../components/pay/PayResultView';
import { FullIndicator } from '../../components/states/Indicators';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CopyButton } from '../../components/orders/CopyButton';
import { PayWaySelector } from '../shared/PayWaySelector';
import { PayStatusModel } from './PayStatusModel';

const next = { paid: '返回首页', unpaid: '重新支付', unknown: '点击刷新' };

export const PayStatusScreen = defineScreen({
  params: { orderSn: param.text(), openType: param.number(NaN), payStatus: param.number(NaN), isHotel: param.flag() },
  model: (context, params) => new PayStatusModel(context, params),
  view: ({ model }) => {
    const { result } = model;
    return (
      <View style={styles.page}>
        <NavBar
          title={model.isRequesting ? '支付结果' : payResultTitle(result)}
          lineColor={color.clear}
          onBackPress={model.gotoHome}
        />
        {model.isRequesting ? (
          <View style={styles.rest}>
            <LoadingView isShow />
          </View>
        ) : (
          <>
            <PayResultView result={result}>
              <PrimaryButton small kind="quiet" title="查看详情" style={styles.button} onPress={model.onOrderDetail} />
              <PrimaryButton small kind="second" title={next[result]} style={styles.button} onPress={model.onBackHome} />
            </PayResultView>
            <OrderInfo model={model} />
          </>
        )}
        <FullIndicator isShow={model.payment.paying.busy} />
        <PayWaySelector payment={model.payment} />
      </View>
    );
  },
});

const OrderInfo = observer(function OrderInfo({ model }: { model: PayStatusModel }) {
  const { money, orderSn, orderTime } = model;
  return (
    <View style={styles.info}>
      <View style={styles.head}>
        <View style={styles.mark} />
        <AppText style={styles.heading}>订单信息</AppText>
      </View>
      <View style={styles.lines}>
        <View style={styles.texts}>
          {money ? <AppText style={styles.line}>支付金额：￥{money}</AppText> : null}
          <AppText style={styles.line}>订单编号：{orderSn}</AppText>
          {orderTime ? <AppText style={styles.line}>创建时间：{orderTime}</AppText> : null}
        </View>
        <CopyButton text={orderSn} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  rest: { flex: 1 },
  button: { width: 112, height: 36, paddingHorizontal: 0 },
  info: { marginTop: 10, padding: 16, backgroundColor: color.card },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  mark: { width: 4, height: 16, marginRight: 8, borderRadius: 2, backgroundColor: color.buy },
  heading: { fontSize: 16, fontWeight: '600', color: color.text },
  lines: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  line: { fontSize: 14, lineHeight: 28, color: color.soft },
});
