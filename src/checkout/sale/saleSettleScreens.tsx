import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { SettleModel } from '../settle/SettleModel';
import { bargainPurchase, flashPurchase, groupPurchase } from './salePurchases';
import { SaleSettlePage } from './SaleSettlePage';

const address = param.record<Partial<DeliveryAddress>>();
const productNum = param.number(1);

export const GroupSettleScreen = defineScreen({
  params: {
    goodId: param.text(),
    skuId: param.text(),
    productNum,
    address,
    isTeamLeader: param.flag(),
    teamId: param.text(),
    foundId: param.text(),
  },
  model: (context, { address, ...params }) => new SettleModel(context, groupPurchase(context, params), address),
  view: ({ model }) => <SaleSettlePage model={model} />,
});

export const BargainSettleScreen = defineScreen({
  params: { bargainId: param.text(), foundId: param.text(), productNum, address },
  model: (context, { address, ...params }) => new SettleModel(context, bargainPurchase(context, params), address),
  view: ({ model }) => <SaleSettlePage model={model} />,
});

export const FlashSettleScreen = defineScreen({
  params: { shopType: param.number(), goodsId: param.text(), skuId: param.text(), activityId: param.text(), productNum, address },
  model: (context, { address, ...params }) => new SettleModel(context, flashPurchase(context, params), address),
  view: ({ model }) => <SaleSettlePage model={model} />,
});
