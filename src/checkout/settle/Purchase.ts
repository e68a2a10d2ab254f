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
  readOrderNumber(reply: Json): string;
  /** Whether an order like this one waits for its payment; undefined when the mall does not say. */
  isAlreadyOrdered(preview: SettlePreview, price: string): Promise<boolean | undefined>;
  showUnpaidOrders(): void;
  onLaunched(orderSn: string): void;
};
