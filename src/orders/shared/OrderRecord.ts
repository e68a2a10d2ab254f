/*
 * Holds one order for a page: the loader asks, `readOrderDetail` shapes the reply, and a refusal
 * leaves the server's message in `refusal`.
 */
import type { Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import { readOrderDetail, type OrderDetail } from './orderDetail';

/** The order of a page, and why the server would not show it. */
export class OrderRecord {
  readonly loader: Loader<OrderDetail>;
  refusal = '';

  constructor(life: ScreenLife, ask: () => Promise<Outcome>) {
    makeModel(this);
    this.loader = new Loader(life, {
      ask,
      read: readOrderDetail,
      onRefused: (message) => {
        this.refusal = message;
      },
    });
    // Another login may see another order, so the loader is reset before it asks again.
    life.on('setLogin', () => {
      this.loader.reset();
      void this.loader.load();
    });
  }

  /**
   * Undefined as long as the loader has no order.
   */
  get value(): OrderDetail | undefined {
    return this.loader.value;
  }
}
