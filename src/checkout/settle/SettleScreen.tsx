import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { FullIndicator } from '../../components/states/Indicators';
import { LoadingView } from '../../components/states/LoadingView';
import { DisconnectEmpty } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { PayWaySelector } from '../shared/PayWaySelector';
import { CouponSheet } from './CouponSheet';
import { mallPurchase, SettleEntryType } from './mallPurchase';
import { SettleBar } from './SettleBar';
import { SettleContent } from './SettleContent';
import { AddressNeededDialog, LeaveDialog } from './SettleDialogs';
import { SettleModel } from './SettleModel';

export const SettleScreen = defineScreen({
  params: {
    type: param.number(SettleEntryType.oneSku),
    goodId: param.text(),
    skuId: param.text(),
    productNum: param.number(1),
    channelId: param.number(),
    cartId: param.text(),
    address: param.record<Partial<DeliveryAddress>>(),
  },
  model: (context, { address, ...params }) => new SettleModel(context, mallPurchase(context, params), address),
  view: ({ model }) => (
    <View style={[styles.page, !model.preview && styles.loading]}>
      <NavBar title="订单确认" onBackPress={model.onBackPress} />
      {model.preview ? (
        <>
          <SettleContent model={model} preview={model.preview} />
          <SettleBar model={model} preview={model.preview} />
        </>
      ) : (
        <View style={styles.rest}>
          {model.isUnreachable ? <DisconnectEmpty onPress={() => void model.reload()} /> : <LoadingView isShow />}
        </View>
      )}
      <FullIndicator isShow={model.isBusy} />
      <CouponSheet model={model} />
      <PayWaySelector payment={model.payment} />
      <LeaveDialog model={model} />
      <AddressNeededDialog model={model} />
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  rest: { flex: 1 },
  loading: { backgroundColor: color.card },
});
