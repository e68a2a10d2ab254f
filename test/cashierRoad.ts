import type { OrderKind } from '../operator/pay/orders';
import type { TestApp } from './testApp';

/** A page that sells something, as its shopper uses it. */
export type OpenCashier = {
  /** What the page says that it costs. */
  shown: () => string;
  /** The button that buys, and whatever it takes from there to the payment. */
  buy: () => Promise<unknown>;
};

/** A way to buy something in the app. Each new one adds itself to cashiers.ts. */
export type CashierRoad = {
  name: string;
  /** Of its orders at the stand-in server. */
  kind: OrderKind<unknown>;
  /** A fragment of the path of each request between the tap and the payment. */
  requests: readonly string[];
  /** Opens the page, always for the same purchase. */
  open: (app: TestApp) => Promise<OpenCashier>;
};
