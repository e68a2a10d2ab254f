import type { Json } from '../../core/util/read';

/** An order that a cashier found or made. */
export type OrderToPay = {
  orderSn: string;
  /** Some creations prepare the payment at once; this is their reply. */
  prepared?: Json;
};
