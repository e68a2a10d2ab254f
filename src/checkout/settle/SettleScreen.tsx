import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { CouponSheet } from './CouponSheet';
import { mallPurchase, SettleEntryType } from './mallPurchase';
import { SettleContent } from './SettleContent';
import { AddressNeededDialog, LeaveDialog } from './SettleDialogs';
import { SettleFrame } from './SettleFrame';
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
    <SettleFrame
      model={model}
      onBackPress={() => model.openDialog('leave')}
      foot={({ freight }) => (
        <PageFoot label="总金额：" amount={model.payPrice} note={`(运费：￥${freight})`}>
          <PrimaryButton title="提交订单" onPress={model.submit} />
        </PageFoot>
      )}
      over={
        <>
          <CouponSheet model={model} />
          <LeaveDialog model={model} />
          <AddressNeededDialog model={model} />
        </>
      }
    >
      {(preview) => <SettleContent model={model} preview={preview} />}
    </SettleFrame>
  ),
});
