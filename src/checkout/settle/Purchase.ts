import type { Cashier } from '../../components/pay/OrderKeeper';
import type { Json } from '../../core/util/read';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { CheckoutCoupon, SettleGoods, SettlePreview } from './settlePreview';

/** What differs between the settle pages: how the mall is asked, and where a launched payment leads. */
export type Purchase = {
  previewUrl: string;
  previewBody(address: DeliveryAddress): Json;
  readPreview(reply: Json): SettlePreview;
  createUrl: string;
  createBody(address: DeliveryAddress, couponId: CheckoutCoupon['id']): Json;
  cashier: Cashier;
  /** A line of goods, as the orders that the cashier finds name it. */
  lineOf(goods: SettleGoods): string;
  /** The size or colour, where the lines don't tell it. */
  variant?: string;
  /** The sale, group or bargain: the same goods from another one may be the same purchase, begun again. */
  details?: string;
  /** Without an address there is not even a way to pay to be chosen. */
  needsAddressFirst?: boolean;
  onLaunched(orderSn: string): void;
};
