import { OrderKeeper, type KeeperNeeds } from '../../../components/pay/OrderKeeper';
import { firstNight, type Stay } from '../../../components/stay/stayDays';
import { Latch } from '../../../core/screen/Latch';
import { isOk } from '../../../core/request/reply';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { bookingLine, hotelCashier } from './hotelCashier';

type Booking = {
  hotelName: string;
  roomName: string;
  /** The ids of what is booked in it: a breakfast more is another purchase. */
  plan: readonly unknown[];
  stay: Stay;
  /** The guests of all rooms. */
  guests: string;
  /** In yuan, as the form shows it. */
  amount: string;
  url: string;
  body: object;
  /** Opens the page where the order is paid. */
  pay: (orderSn: string) => void;
  /** Why no new order can be made; one that was made already may have taken the last room. */
  refusal?: () => string | undefined;
  /** After a refusal, asks what is offered now: a lost order may have used the coupon. */
  renew?: () => unknown;
};

/** From the button of an order form to the payment. An unpaid order for the same booking is opened again instead of made twice. */
export class RoomBooking {
  private readonly latch = new Latch();
  private readonly keeper: OrderKeeper;
  private room = { hotelName: '', roomName: '' };

  constructor(private readonly needs: KeeperNeeds & Pick<ScreenContext, 'api' | 'navigator'>) {
    makeModel(this);
    this.keeper = new OrderKeeper(
      needs,
      hotelCashier(needs, () => this.room),
    );
  }

  get busy(): boolean {
    return this.latch.busy;
  }

  get hasOrder(): boolean {
    return this.keeper.hasOrder;
  }

  book({ hotelName, roomName, plan, stay, guests, amount, url, body, pay, refusal, renew }: Booking): Promise<void> {
    return this.latch.run(async () => {
      const { api } = this.needs;
      this.room = { hotelName, roomName };
      const order = await this.keeper.order({
        goods: [bookingLine(this.room, stay.from, stay.to, guests)],
        variant: plan.join(' '),
        amount,
        // A new login is no other booking.
        details: JSON.stringify({ ...body, token: undefined }),
        create: async () => {
          // A form may lie open for days.
          const msg = stay.from < firstNight() ? '入住日期已过，请重新选择' : refusal?.();
          if (msg) return { kind: 'reply', reply: { code: 0, msg } };
          const outcome = await api.post(url, { ...body }, { as: 'member' });
          if (outcome.kind === 'reply' && !isOk(outcome)) void renew?.();
          return outcome;
        },
      });
      if (order) pay(order.orderSn);
    });
  }
}
