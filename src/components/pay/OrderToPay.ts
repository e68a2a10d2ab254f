import type { Json } from '../../core/util/read';

/** An order that a cashier found or made. */
export type OrderToPay = {
  orderSn: string;
  /** It needs no payment any more: its result is to be shown. */
  isPaid?: boolean;
  /** Some creations prepare the payment at once; this is their reply. */
  prepared?: Json;
};
