import type { Cashier } from '../../components/pay/OrderKeeper';
import type { Json } from '../../core/util/read';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { CheckoutCoupon, SettlePreview } from './settlePreview';

/** What differs between the settle pages: how the mall is asked, and where a launched payment leads. */
export type Purchase = {
  previewUrl: string;
  previewBody(address: DeliveryAddress): Json;
  readPreview(reply: Json): SettlePreview;
  createUrl: string;
  createBody(address: DeliveryAddress, couponId: CheckoutCoupon['couponId']): Json;
  cashier: Cashier;
  onLaunched(orderSn: string): void;
};
