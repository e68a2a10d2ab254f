import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { FullIndicator } from '../../components/states/Indicators';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CopyButton } from '../../components/orders/CopyButton';
import { PayWaySelector } from '../shared/PayWaySelector';
import { PayStatusModel } from './PayStatusModel';

const views = {
  paid: { title: '支付成功', next: '返回首页', picture: () => require('../../resource/imgs/pay_succesed.png') as number },
  unpaid: { title: '支付失败', next: '重新支付', picture: () => require('../../resource/imgs/pay_failed.png') as number },
  unknown: { title: '支付结果待确认', next: '点击刷新', picture: () => require('../../resource/imgs/pay_unknown.png') as number },
};

export const PayStatusScreen = defineScreen({
  params: { orderSn: param.text(), openType: param.number(NaN), payStatus: param.number(NaN), isHotel: param.flag() },
  model: (context, params) => new PayStatusModel(context, params),
  view: ({ model }) => {
    const { title, next, picture } = views[model.result];
    return (
      <View style={styles.page}>
        <NavBar
          title={model.isRequesting ? '支付结果' : title}
          lineColor={color.clear}
          onBackPress={model.gotoHome}
        />
        {model.isRequesting ? (
          <View style={styles.rest}>
            <LoadingView isShow />
          </View>
        ) : (
          <>
            <View style={styles.result}>
              <Picture source={picture()} style={styles.picture} />
              <AppText style={styles.title}>{title}</AppText>
              <View style={styles.buttons}>
                <PrimaryButton small kind="quiet" title="查看详情" style={styles.button} onPress={model.onOrderDetail} />
                <PrimaryButton small kind="second" title={next} style={styles.button} onPress={model.onBackHome} />
              </View>
            </View>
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
  result: { alignItems: 'center', paddingTop: 32, paddingBottom: 32, backgroundColor: color.card },
  picture: { width: '16%', aspectRatio: 1 },
  title: { marginTop: 16, fontSize: 20, fontWeight: '700', color: color.text },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 28 },
  button: { width: 112, height: 36, paddingHorizontal: 0 },
  info: { marginTop: 10, padding: 16, backgroundColor: color.card },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  mark: { width: 4, height: 16, marginRight: 8, borderRadius: 2, backgroundColor: color.buy },
  heading: { fontSize: 16, fontWeight: '600', color: color.text },
  lines: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  line: { fontSize: 14, lineHeight: 28, color: color.soft },
});
